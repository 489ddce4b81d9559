using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A player's place on the hills of the menu. Whoever stands there always shows what the player has chosen.</summary>
public sealed class PreviewFigure(int slot, HomeScenery scenery) : Component
{
    /// <summary>Newcomers fall from so high, and so fast.</summary>
    private const float Drop = 7,
        Fall = 14;

    private (int Team, Outfit Outfit, bool ByTeam)? look;
    private Fighter? fighter;
    private SceneObject? weapon;
    private int carried;

    private MatchChoices Choices => scenery.Choices;

    private bool TeamsLookAlike => GamePlan.Of(Choices).TeamsLookAlike && Dresser.HasTeams(Choices.Teams);

    /// <summary>His weapon; a random choice shows one after the other.</summary>
    private int Chosen => scenery.WeaponOf(slot) is > 0 and var own ? own : Weapon.All[(slot + scenery.Round) % Weapon.All.Count].Number;

    protected override void OnFrame()
    {
        (int, Outfit, bool)? wanted = scenery.Shows(slot)
            ? (Choices.Players[slot].Team, Choices.Players[slot].Outfit, TeamsLookAlike)
            : null;
        if (wanted != look)
        {
            look = wanted;
            Change();
        }
        if (fighter != null && carried != Chosen)
            Arm(fighter);
    }

    /// <summary>A swing or a new width of the window takes the fighter from its place: it slides back there.</summary>
    protected override void OnStep()
    {
        if (fighter != null && scenery.Feet(slot).X - fighter.Belly.Position.X is var way && MathF.Abs(way) > 0.1f)
            fighter.Object.Carry(new(0.04f * way, 0));
    }

    private void Change()
    {
        fighter?.Object.Destroy();
        (fighter, carried) = (null, 0);
        if (look is var (team, dress, byTeam))
        {
            var body = FighterTemplate.Build(slot);
            body.Add(new HomeFighter(slot) { Alone = () => scenery.Cast.Length == 1, HasKeys = () => Choices.IsHere(slot) });
            Spawn(body, scenery.Feet(slot) + new Vector2(0, FighterTemplate.HipHeight + Drop));
            body.Need<Health>().JoinTeam(team, type: 0);
            fighter = body.Need<Fighter>();
            Truce.Keep(fighter);
            foreach (var part in body.GetAllBelow<Body>())
                part.Velocity = new(0, -Fall);
            Dresser.Dress(fighter, dress, byTeam);
        }
    }

    private void Arm(Fighter owner)
    {
        weapon?.Destroy();
        owner.HandTaken = owner.OtherHandTaken = owner.FootTaken = false;
        carried = Chosen;
        weapon = Weapon.Find(carried)?.GiveTo(owner).Object;
        Truce.Keep(owner);
    }
}
