using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A player's place on the hills of the menu. Whoever stands there always shows what the player has chosen.</summary>
public sealed class PreviewFigure(int slot, HomeScenery scenery) : Component
{
    /// <summary>Newcomers fall from so high.</summary>
    private const float DropHeight = 7;

    private const float FallSpeed = 14;

    /// <summary>Of whoever is glad of new clothes.</summary>
    private const float HopSpeed = 5;

    /// <summary>So much higher he may stand than others: boots and wheels lift him.</summary>
    private const float Heels = 0.3f;

    /// <summary>Of whoever stands there; none: nobody does.</summary>
    private int? team;

    /// <summary>What he wears, and since which round where that is random.</summary>
    private (Outfit Outfit, bool ByTeam, int Round)? dress;
    private Fighter? fighter;
    private SceneObject? weapon;
    private int carried;

    private MatchChoices Choices => scenery.Choices;

    private bool TeamsLookAlike => Dresser.HasTeams(Choices.Teams) && GamePlan.Of(Choices).TeamsLookAlike;

    /// <summary>His weapon; a random choice shows one after the other of those that can come.</summary>
    private int Chosen => scenery.WeaponOf(slot) is > 0 and var own ? own : scenery.DrawnFor(slot);

    protected override void OnFrame()
    {
        int? wanted = scenery.Shows(slot) ? Choices.Players[slot].Team : null;
        if (wanted != team)
            Change(wanted);
        if (fighter == null)
            return;
        if (carried != Chosen)
            Arm(fighter);
        Dress(fighter);
    }

    /// <summary>A swing or a new width of the window takes the fighter from its place: it slides back there.</summary>
    protected override void OnStep()
    {
        if (fighter != null && scenery.Feet(slot).X - fighter.Belly.Position.X is var way && MathF.Abs(way) > 0.1f)
            fighter.Object.Carry(new(0.04f * way, 0));
    }

    private void Change(int? wanted)
    {
        fighter?.Object.Destroy();
        (team, fighter, dress, carried) = (wanted, null, null, 0);
        if (wanted is not { } colour)
            return;
        var body = FighterTemplate.Build(slot);
        body.Add(new HomeFighter(slot, scenery));
        Spawn(body, scenery.Feet(slot) + new Vector2(0, FighterTemplate.HipHeight + DropHeight));
        fighter = body.Need<Fighter>();
        fighter.JoinTeam(colour, kind: 0);
        Truce.Keep(fighter);
        foreach (var part in body.GetAllBelow<Body>())
            part.Velocity = new(0, -FallSpeed);
    }

    /// <summary>Lets him change before one's eyes.</summary>
    private void Dress(Fighter wearer)
    {
        var outfit = scenery.OutfitOf(slot);
        var wanted = (outfit, TeamsLookAlike, outfit.Clothes.HasRandom ? scenery.Round : 0);
        if (wanted == dress)
            return;
        var isNew = dress != null;
        dress = wanted;
        Dresser.Dress(wearer, outfit with { Clothes = outfit.Clothes.Drawn(World.EffectRandom) }, TeamsLookAlike);
        if (isNew)
            Hop(wearer);
    }

    /// <summary>He likes something new.</summary>
    private void Hop(Fighter wearer)
    {
        wearer.Object.Need<HurtFlash>().Show();
        // From the air he would rise higher with each piece, and out of the picture.
        if (wearer.Belly.Position.Y > scenery.Feet(slot).Y + FighterTemplate.HipHeight + Heels)
            return;
        // The feet stay where they are.
        foreach (var part in (Body[])[wearer.Head, wearer.Chest, wearer.Belly])
            part.Velocity = new(part.Velocity.X, HopSpeed);
    }

    private void Arm(Fighter owner)
    {
        weapon?.Destroy();
        owner.FreeLimbs();
        carried = Chosen;
        weapon = Weapon.Find(carried)?.GiveTo(owner).Object;
        Truce.Keep(owner);
    }
}
