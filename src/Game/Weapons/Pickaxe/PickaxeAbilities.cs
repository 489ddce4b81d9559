using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>What the pickaxe calls: a piston before its owner, a row of spikes that runs away from him, or a rock on the nearest enemy.</summary>
public sealed class PickaxeAbilities : Ability
{
    /// <summary>The kinds.</summary>
    private const int Piston = 0,
        Spikes = 1,
        Rock = 2;

    private const float PistonAhead = 3.6f,
        FirstSpikeAhead = 2.4f,
        SpikesApart = 1.5f,
        EdgeStep = 0.5f;

    private const int StepsPerSpike = 6;

    private const float RockReach = 16,
        RockHeight = StunningRock.Height;

    private SceneObject piston = null!,
        rock = null!;
    private SceneObject[] spikes = [];

    protected override void Make()
    {
        (piston, rock) = (Make(Pickaxe.Piston(), Weapon.Body!), Make(StunningRock.Build(), Weapon.Body!));
        spikes = Weapon.Make(Pickaxe.Spike, 5);
    }

    protected override void Begin()
    {
        Play(Kind == Rock ? Pickaxe.Whistle : Pickaxe.Strike);
        if (Kind == Piston)
            ComeOut(piston, PistonAhead, nearest: 0);
        else if (Kind == Rock)
        {
            var prey = Enemies.Nearest(Team, Owner.Chest.Position, RockReach);
            Send(rock, (prey?.Chest.Position ?? Owner.Chest.Position + Aim * 6) + new Vector2(0, RockHeight));
        }
    }

    protected override void Step()
    {
        if (Kind != Spikes || Elapsed % StepsPerSpike != 1)
            return;
        var next = Elapsed / StepsPerSpike;
        var ahead = FirstSpikeAhead + next * SpikesApart;
        if (next < spikes.Length)
            ComeOut(spikes[next], ahead, nearest: next == 0 ? 0 : ahead);
    }

    /// <summary>Lets something come out of the ground that lies some way before its owner.</summary>
    /// <param name="nearest">So near to him it may come out where the ground ends before that, or a wall stands there.</param>
    private void ComeOut(SceneObject thing, float ahead, float nearest)
    {
        if (!Decides)
            return;
        var layers = Layer.Mask(Layer.Ground);
        for (; ahead >= nearest; ahead -= EdgeStep)
        {
            var above = Owner.Chest.Position + new Vector2(Side * ahead, 1);
            if (World.Physics.Point(above, layers) == null && World.Physics.Ray(above, -Vector2.UnitY, RockHeight, layers) is { } ground)
            {
                Send(thing, ground.Point, turn: ground.Normal.Angle() - 90);
                return;
            }
        }
    }
}
