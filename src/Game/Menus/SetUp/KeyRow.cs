using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The keys with which a player steers his fighter.</summary>
public sealed class KeyRow : Component
{
    private readonly SceneObject letters,
        arrows,
        buttons,
        buttonsWithoutShield;

    /// <param name="upright">One below the other.</param>
    public KeyRow(bool upright = false)
    {
        SceneObject[] keys =
        [
            KeyCaps.Build(PlayerKeys.Letters.All).As(out letters),
            KeyCaps.Build(PlayerKeys.Arrows.All).As(out arrows),
            KeyCaps.Build(PlayerKeys.ForButtons()).As(out buttons),
            KeyCaps.Build(PlayerKeys.ForButtons(hasShield: false)).As(out buttonsWithoutShield),
        ];
        (upright ? Down(6, keys) : Across(16, keys)).Add(this);
    }

    /// <param name="isNeeded">They stand here, and not elsewhere.</param>
    public void Show(MatchChoices choices, int slot, bool isNeeded = true)
    {
        // Whoever plays alone has all of them.
        var (isHere, alone) = (isNeeded && choices.IsHere(slot), choices.People == 1);
        letters.Active = isHere && (slot == 0 || alone);
        var (hasButtons, hasShield) = (
            isNeeded && LocalProfile.Instance.HasButtons(choices, slot),
            GamePlan.Of(choices).RulesOf(choices).HasEnergyShield
        );
        buttons.Active = hasButtons && hasShield;
        buttonsWithoutShield.Active = hasButtons && !hasShield;
        arrows.Active = isHere && (slot == 1 || alone) && !hasButtons;
    }
}
