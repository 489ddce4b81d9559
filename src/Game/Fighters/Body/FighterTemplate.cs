namespace Brivo.Fighters;

/// <summary>The template of a fighter. Its parts are found through its <see cref="Fighter"/>.</summary>
public static class FighterTemplate
{
    /// <summary>From the soles up to the hip, where the fighter's own place is.</summary>
    public const float HipHeight = 2.18f;

    /// <summary>From the middle to either side.</summary>
    public const float ShoulderReach = 0.9f;

    /// <summary>The draw order of what lies behind all fighters. Theirs go from here up to 0, where weapons begin.</summary>
    public const int Behind = -4 * OrdersPerFighter - 1;

    private const int OrdersPerFighter = 20;

    /// <summary>A fighter for a player's slot, 0 to 3.</summary>
    public static SceneObject Build(int slot)
    {
        var body = new Ragdoll((slot - 4) * OrdersPerFighter);
        var fighter = new Fighter();
        NameLimbs(body, fighter);
        AddWalking(body, fighter);
        AddRecovery(body, fighter);

        var shield = BuildShield();
        var charge = new Sprite("charge") { SortLayer = 20 };
        var ability = new JumpAndShield
        {
            Fighter = fighter,
            Shield = shield,
            Bar = charge,
        };
        var spin = new SpinStun();
        var ice = new FrozenPose
        {
            Ice = new Sprite("ice")
            {
                At = new(0, -0.7f),
                SortLayer = 10,
                Enabled = false,
            },
        };
        body.Chest.Object.Add(ice.Ice);
        var health = new Health
        {
            Chest = body.Chest.Body,
            Parts = [.. body.All.Select(limb => limb.Body)],
            Fighter = fighter,
            AllControls = [fighter, ability, .. fighter.Balance, .. fighter.Strides, .. fighter.Footings],
            Shield = shield,
            SpinStun = spin,
            FrozenPose = ice,
        };
        (fighter.Health, fighter.JumpAndShield) = (health, ability);
        fighter.HitBurst = Burst.Build();
        foreach (var limb in body.Trunk)
            limb.Object.Add(new Thud());
        return new SceneObject($"Player{slot + 1}")
        {
            new Human(),
            fighter.Controls,
            fighter,
            ability,
            health,
            spin,
            ice,
            new HurtFlash(),
            new Brace { Fighter = fighter },
            body.All.Select(limb => limb.Object),
            new SceneObject("Jump charge") { charge },
            shield,
            fighter.HitBurst,
            HealthBar.Build(health),
        };
    }

    private static void NameLimbs(Ragdoll body, Fighter fighter)
    {
        fighter.Head = body.Head.Body;
        fighter.Chest = body.Chest.Body;
        fighter.Belly = body.Belly.Body;
        fighter.Hands = Bodies(body.Hands);
        fighter.Arms = Bodies(body.Arms);
        fighter.Legs = Bodies(body.Legs);
        fighter.Feet = Bodies(body.Feet);
        fighter.Hand = fighter.Hands[0];
        (fighter.Shoulder, fighter.Reach) = (body.Shoulder, 1.42f);
        fighter.Waist = body.Waist;
        (fighter.FrontHip, fighter.BackHip) = (body.Hips[0], body.Hips[1]);
    }

    /// <summary>What keeps it upright and on its feet.</summary>
    private static void AddWalking(Ragdoll body, Fighter fighter)
    {
        fighter.Balance = [Balance(body.Chest, 12, 0), Balance(body.Belly, 8, 80)];
        fighter.Strides = [Leg(0), Leg(1)];
        fighter.Footings = [Foot(0), Foot(1)];
        (fighter.Strides[0].OtherStride, fighter.Strides[1].OtherStride) = (fighter.Strides[1], fighter.Strides[0]);

        body.Head.Object.Add(new BodyBalance { Part = body.Head.Body, Base = fighter.Balance[0] });
        foreach (var limb in body.Arms.Concat(body.Hands))
            limb.Body.AngularDrag = 7;

        BodyBalance Balance(Limb torso, float lean, float dive) =>
            torso.Object.With(
                new BodyBalance
                {
                    Part = torso.Body,
                    Leader = fighter,
                    Lean = lean,
                    DiveLean = dive,
                }
            );

        Stride Leg(int side) =>
            body.Legs[side]
                .Object.With(
                    new Stride
                    {
                        Leg = body.Legs[side].Body,
                        Hip = body.Hips[side],
                        Knee = body.Knees[side],
                        Fighter = fighter,
                        State = 1 + side,
                    }
                );

        Footing Foot(int side) =>
            body.Feet[side]
                .Object.With(
                    new Footing
                    {
                        Chest = body.Chest.Body,
                        Foot = body.Feet[side].Body,
                        Fighter = fighter,
                        RestHeight = 2.64f,
                        ExtraBound = -1,
                    }
                );
    }

    /// <summary>What gets it out of trouble, and what weapons do to its balance.</summary>
    private static void AddRecovery(Ragdoll body, Fighter fighter)
    {
        body.Belly.Object.Add(new GroundRescue { Fighter = fighter });
        body.Chest.Object.Add(new PullBack { Chest = body.Chest.Body });
        foreach (var limb in body.Trunk)
            limb.Object.Add(new SlipThrough { Fighter = fighter });
    }

    /// <summary>Counts as a weapon, so that others clash with it.</summary>
    private static SceneObject BuildShield()
    {
        var bubble = new Sprite("shield") { SortLayer = 10 };
        return new SceneObject("Shield", Layer.Weapon0, tag: Tags.WeaponPart)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(0.62f),
            bubble,
            new ShieldBubble { Picture = bubble },
            new Lifetime { Steps = 140 },
        }.Hidden();
    }

    private static Body[] Bodies(Limb[] limbs) => [.. limbs.Select(limb => limb.Body)];
}
