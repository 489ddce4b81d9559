namespace Brivo.Fighters;

/// <summary>The template of a fighter. Its parts are found through its <see cref="Fighter"/>.</summary>
public static class FighterTemplate
{
    /// <summary>From the soles up to the hip, where the fighter's own place is.</summary>
    public const float HipHeight = 2.18f;

    /// <summary>Draw orders of each fighter; all lie below 0, where weapons begin.</summary>
    private const int Orders = 20;

    /// <summary>A fighter for a player's slot, 0 to 3.</summary>
    public static SceneObject Build(int slot)
    {
        var body = new Ragdoll((slot - 4) * Orders);
        var control = new Fighter();
        NameLimbs(body, control);
        AddWalking(body, control);
        AddRecovery(body, control);

        var shield = BuildShield();
        var charge = new Sprite("charge") { SortLayer = 20 };
        var ability = new JumpAndShield
        {
            Fighter = control,
            Shield = shield,
            Bar = charge,
        };
        var spin = new SpinStun
        {
            Chest = body.Chest.Body,
            Belly = body.Belly.Body,
            ChestBalance = control.Balance[0],
            BellyBalance = control.Balance[1],
        };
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
            Fighter = control,
            AllControls = [control, ability, .. control.Balance, .. control.Strides, .. control.Footings],
            Shield = shield,
            SpinStun = spin,
            FrozenPose = ice,
        };
        (control.Health, control.JumpAndShield) = (health, ability);
        control.HitBurst = Burst.Build();
        foreach (var limb in body.Trunk)
            limb.Object.Add(new Thud());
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
            new Brace { Fighter = control },
            body.All.Select(limb => limb.Object),
            new SceneObject("Jump charge") { charge },
            shield,
            control.HitBurst,
            HealthBar.Build(health),
        };
    }

    private static void NameLimbs(Ragdoll body, Fighter control)
    {
        control.Head = body.Head.Body;
        control.Chest = body.Chest.Body;
        control.Belly = body.Belly.Body;
        control.Hands = Bodies(body.Hands);
        control.Arms = Bodies(body.Arms);
        control.Legs = Bodies(body.Legs);
        control.Feet = Bodies(body.Feet);
        control.Hand = control.Hands[0];
        (control.Shoulder, control.Reach) = (body.Shoulder, 1.42f);
        control.Waist = body.Waist;
        (control.FrontHip, control.BackHip) = (body.Hips[0], body.Hips[1]);
    }

    /// <summary>What keeps it upright and on its feet.</summary>
    private static void AddWalking(Ragdoll body, Fighter control)
    {
        control.Balance = [Balance(body.Chest, 12, 0), Balance(body.Belly, 8, 80)];
        control.Strides = [Leg(0), Leg(1)];
        control.Footings = [Foot(0), Foot(1)];
        (control.Strides[0].OtherStride, control.Strides[1].OtherStride) = (control.Strides[1], control.Strides[0]);

        body.Head.Object.Add(new BodyBalance { Part = body.Head.Body, Base = control.Balance[0] });
        foreach (var limb in body.Arms.Concat(body.Hands))
            limb.Body.AngularDrag = 7;

        BodyBalance Balance(Limb torso, float lean, float dive) =>
            torso.Object.With(
                new BodyBalance
                {
                    Part = torso.Body,
                    Leader = control,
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
                        Fighter = control,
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
                        Fighter = control,
                        RestHeight = 2.64f,
                        ExtraBound = -1,
                    }
                );
    }

    /// <summary>What gets it out of trouble, and what weapons do to its balance.</summary>
    private static void AddRecovery(Ragdoll body, Fighter control)
    {
        body.Belly.Object.Add(new GroundRescue { Fighter = control });
        body.Chest.Object.Add(new PullBack { Chest = body.Chest.Body });
        foreach (var limb in body.Trunk)
            limb.Object.Add(new SlipThrough { ChestBalance = control.Balance[0], BellyBalance = control.Balance[1] });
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
