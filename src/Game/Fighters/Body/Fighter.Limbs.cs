namespace Brivo.Fighters;

/// <summary>A fighter's limbs, and what keeps him upright and on his feet.</summary>
public sealed partial class Fighter
{
    /// <summary>From the shoulder to the middle of the hand, with the arm stretched.</summary>
    public const float Reach = 1.42f;

    private readonly Hinge waist;

    internal Fighter(Ragdoll body)
    {
        (Head, Chest, Belly) = (body.Head.Body, body.Chest.Body, body.Belly.Body);
        (Hands, Arms, Feet, Legs) = (Bodies(body.Hands), Bodies(body.Arms), Bodies(body.Feet), Bodies(body.Legs));
        (Hand, Shoulder, waist) = (Hands[0], body.Shoulder, body.Waist);
        Balance = [Upright(body.Chest, 12, 0), Upright(body.Belly, 8, 80)];
        Strides = [Leg(0), Leg(1)];
        Strides[0].SwingAgainst(Strides[1]);
        Footings = [Foot(0), Foot(1)];
        body.Head.Object.Add(new BodyBalance { Part = Head, Base = Balance[0] });
        foreach (var limb in (Body[])[.. Arms, .. Hands])
            limb.AngularDrag = 7;
        JumpAndShield = new() { Fighter = this };
        Health = new()
        {
            Fighter = this,
            Parts = Bodies(body.All),
            AllControls = [this, JumpAndShield, .. Balance, .. Strides, .. Footings],
        };

        BodyBalance Upright(Limb torso, float lean, float dive) =>
            torso.Object.With(
                new BodyBalance
                {
                    Part = torso.Body,
                    Leader = this,
                    Lean = lean,
                    DiveLean = dive,
                }
            );

        Stride Leg(int side) =>
            body.Legs[side]
                .Object.With(
                    new Stride(swingsForth: side == 1)
                    {
                        Leg = Legs[side],
                        Hip = body.Hips[side],
                        Knee = body.Knees[side],
                        Fighter = this,
                    }
                );

        Footing Foot(int side) => body.Feet[side].Object.With(new Footing { Foot = Feet[side], Fighter = this });
    }

    public Health Health { get; }

    /// <summary>What he can do without a weapon: jump, dive and raise his shield.</summary>
    public JumpAndShield JumpAndShield { get; }

    public BodyBalance[] Balance { get; }

    public Stride[] Strides { get; }

    public Footing[] Footings { get; }

    public LastGround LastGround { get; } = new();

    /// <summary>The hand that the stick drives.</summary>
    public Body Hand { get; }

    public Body Head { get; }

    /// <summary>Stands for the fighter's place, and takes the jumps and the recoil.</summary>
    public Body Chest { get; }

    /// <summary>Takes the extra pull down; the hand follows its motion.</summary>
    public Body Belly { get; }

    /// <summary>The front one first, as of all pairs.</summary>
    public Body[] Hands { get; }

    public Body[] Arms { get; }

    public Body[] Feet { get; }

    public Body[] Legs { get; }

    /// <summary>The middle between both feet.</summary>
    public Vector2 AtFeet => (Feet[0].Position + Feet[1].Position) / 2;

    /// <summary>Of the steered arm.</summary>
    public Hinge Shoulder { get; }

    /// <summary>Its feet carry it no more, until they touch ground anew.</summary>
    public void LoseFooting()
    {
        foreach (var foot in Footings)
            foot.IsLifting = false;
    }

    /// <summary>It is in his chest, or so thin that it holds him by his neck, his waist, an arm or a leg. Limbs that pass through it, such as a winner's arms, aren't caught.</summary>
    public bool IsCaughtIn(SceneObject thing)
    {
        var layer = Layer.Mask(thing.Layer);
        var caught = IsBetween(Chest, Head) || IsBetween(Chest, Belly);
        for (var side = 0; side < 2 && !caught; side++)
            caught =
                IsBetween(Chest, Arms[side])
                || IsBetween(Arms[side], Hands[side])
                || IsBetween(Belly, Legs[side])
                || IsBetween(Legs[side], Feet[side]);
        return caught;

        bool IsBetween(Body from, Body to) =>
            (World.Physics.Layers.Mask(to.Object.Layer) & layer) != 0
            && World.Physics.Line(from.Position, to.Position, layer)?.Collider.Object == thing;
    }

    /// <summary>Nothing of him, nor of what he holds and wears, touches these shapes, or does so again.</summary>
    public void GoThrough(ReadOnlySpan<Collider> shapes, bool through = true)
    {
        foreach (var part in Object.GetAllBelow<Collider>(withInactive: true))
        foreach (var shape in shapes)
            World.Physics.Ignore(shape, part, through);
    }

    private static Body[] Bodies(Limb[] limbs) => [.. limbs.Select(static limb => limb.Body)];
}
