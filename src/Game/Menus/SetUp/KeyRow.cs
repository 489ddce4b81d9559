using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Menus;

/// <summary>The keys with which a player steers his fighter: side by side, and in a high window one row below the other.</summary>
public sealed class KeyRow : Component
{
    private readonly SceneObject letters,
        arrows,
        buttons,
        buttonsWithoutShield;

    public KeyRow() =>
        _ = new SceneObject("Keys")
        {
            this,
            new Place(),
            new Fold { Gap = 12 },
            KeyCaps.Build(PlayerKeys.Letters.All).As(out letters),
            KeyCaps.Build(PlayerKeys.Arrows.All).As(out arrows),
            KeyCaps.Build(PlayerKeys.ForButtons()).As(out buttons),
            KeyCaps.Build(PlayerKeys.ForButtons(hasShield: false)).As(out buttonsWithoutShield),
        };

    public void Show(MatchChoices choices, int slot)
    {
        // Whoever plays alone has all of them.
        var (isHere, alone) = (choices.IsHere(slot), choices.People == 1);
        var game = GamePlan.Of(choices);
        var (hasButtons, hasShield) = (game.HasButtons(choices, slot), game.RulesOf(choices).HasEnergyShield);
        buttons.Active = hasButtons && hasShield;
        buttonsWithoutShield.Active = hasButtons && !hasShield;
        // The arrows stand for a pad's stick, too, as its buttons have letters. Beside buttons there is room for one of them.
        var byPad = alone && World.Input.PrefersPad;
        letters.Active = isHere && (slot == 0 || alone) && !byPad;
        arrows.Active = isHere && (slot == 1 || alone) && (byPad || !hasButtons);
    }
}
