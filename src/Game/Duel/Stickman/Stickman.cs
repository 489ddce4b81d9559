namespace Brivo.Duel;

/// <summary>The template of a fighter. Its parts are found through its <see cref="PlayerDirection"/>.</summary>
public static class Stickman
{
    /// <summary>From the soles up to the hip, where the fighter's own place is.</summary>
    public const float HipHeight = 2.18f;

    /// <summary>Draw orders of each fighter; all lie below 0, where weapons begin.</summary>
    private const int Orders = 20;

    /// <summary>A fighter for a player's slot, 0 to 3.</summary>
    public static SceneObject Build(int slot)
    {
        var body = new Ragdoll((slot - 4) * Orders);
        var control = new PlayerDirection();
        Name(body, control);
        Walk(body, control);
        Recover(body, control);

        var shield = Shield();
        var charge = new Sprite("charge") { SortLayer = 20 };
        var ability = new PlayerAbility { playDir = control, Shield = shield, skillBar = charge };
        var spin = new TournateState
        {
            Corps1 = body.Chest.Body, Corps2 = body.Belly.Body, Equil1 = control.corps[0], Equil2 = control.corps[1],
        };
        var ice = new congelation { Ice = new Sprite("ice") { At = new(0, -0.7f), SortLayer = 10, Enabled = false } };
        body.Chest.Object.Add(ice.Ice);
        var health = new CharHP
        {
            corps = body.Chest.Body,
            allRb = [.. body.All.Select(limb => limb.Body)],
            playerData = control,
            scriptRemove = [control, ability, .. control.corps, .. control.jambes, .. control.pieds],
            bout = shield,
            stunTurn = spin,
            congel = ice,
        };
        control.CharData = health;
        control.ImpactDedic = Burst.Build();
        foreach (var heavy in (ReadOnlySpan<Limb>)[body.Head, body.Chest, body.Belly])
            heavy.Object.Add(new Thud());
        return new SceneObject($"Player{slot + 1}")
        {
            new Human(),
            control.Controls,
            control,
            ability,
            health,
            spin,
            ice,
            new HurtFlash(),
            new humCont { playDir = control, PlayerOneOrTwo = slot == 1, Enabled = false },
            new BotAi { Enabled = false },
            body.All.Select(limb => limb.Object),
            new SceneObject("Jump charge") { charge },
            shield,
            control.ImpactDedic,
            barre.Build(health),
        };
    }

    private static void Name(Ragdoll body, PlayerDirection control)
    {
        control.tete = body.Head.Body;
        control.corpsR = control.rb2 = control.RelativeCorpsPoint = body.Chest.Body;
        control.AvanceCorps = body.Belly.Body;
        control.mainsR = Bodies(body.Hands);
        control.BrasR = Bodies(body.Arms);
        control.JambesR = Bodies(body.Legs);
        control.PiedsR = Bodies(body.Feet);
        control.rb = control.mainsR[0];
        (control.Shoulder, control.Reach) = (body.Shoulder, 1.42f);
        control.corp = body.Waist;
        (control.jambesJ1, control.jambesJ2) = (body.Hips[0], body.Hips[1]);
    }

    /// <summary>What keeps it upright and on its feet.</summary>
    private static void Walk(Ragdoll body, PlayerDirection control)
    {
        control.corps = [Balance(body.Chest, 12, 0), Balance(body.Belly, 8, 80)];
        control.jambes = [Leg(0), Leg(1)];
        control.pieds = [Foot(0), Foot(1)];
        (control.jambes[0].otherLeg, control.jambes[1].otherLeg) = (control.jambes[1], control.jambes[0]);

        body.Head.Object.Add(new Equilibre { rb2D = body.Head.Body, Base = control.corps[0] });
        foreach (var limb in body.Arms.Concat(body.Hands))
            limb.Body.AngularDrag = 7;

        Equilibre Balance(Limb torso, float lean, float dive) =>
            torso.Object.With(new Equilibre { rb2D = torso.Body, Leader = control, Lean = lean, DiveLean = dive });

        Jambe Leg(int side) => body.Legs[side].Object.With(new Jambe
        {
            rb = body.Legs[side].Body, Hip = body.Hips[side], Knee = body.Knees[side], BrasMove = control, state = 1 + side,
        });

        Pied Foot(int side) => body.Feet[side].Object.With(new Pied
        {
            rg = body.Chest.Body, rgPied = body.Feet[side].Body, DirectionJoueur = control, Rest = 2.64f, puissanceJump = -1,
        });
    }

    /// <summary>What gets it out of trouble, and what weapons do to its balance.</summary>
    private static void Recover(Ragdoll body, PlayerDirection control)
    {
        body.Belly.Object.Add(new securl { playdir = control });
        body.Chest.Object.Add(new Regroup { corps = body.Chest.Body });
        foreach (var limb in (ReadOnlySpan<Limb>)[body.Head, body.Chest, body.Belly])
            limb.Object.Add(new TraverseCol { equil1 = control.corps[0], equil2 = control.corps[1] });
    }

    /// <summary>Counts as a weapon, so that others clash with it.</summary>
    private static SceneObject Shield()
    {
        var bubble = new Sprite("shield") { SortLayer = 10 };
        return new SceneObject("Shield", Layer.Weapon0, tag: Tags.WeaponPart)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(0.62f),
            bubble,
            new BouclierAbility { Picture = bubble },
            new DestroyInTime { timeToDesactive = 140 },
        }.Hidden();
    }

    private static Body[] Bodies(Limb[] limbs) => [.. limbs.Select(limb => limb.Body)];
}
