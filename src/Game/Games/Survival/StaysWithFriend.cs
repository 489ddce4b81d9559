using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Pulls a player back who runs away from the other: a picture of both would show neither.</summary>
internal sealed class StaysWithFriend : Component
{
    /// <summary>How far apart both may be, and how many units a second away from the other count as running.</summary>
    private const float Farthest = 20,
        Haste = 3;

    /// <summary>The impulse with which it pulls in each step, and the units a second at which he comes back by himself.</summary>
    private const float Pull = 40,
        Homewards = 8;

    /// <summary>He ran off, and isn't back yet. Who was left behind stays where he is.</summary>
    private bool ranOff;

    public required Fighter Fighter { get; init; }

    public required Fighter Friend { get; init; }

    protected override void OnStep()
    {
        var back = Friend.Chest.Position.X - Fighter.Chest.Position.X;
        var speed = Fighter.Chest.Velocity.X * MathF.Sign(back);
        ranOff = MathF.Abs(back) > Farthest && (ranOff || speed < -Haste);
        if (ranOff && speed < Homewards)
            Fighter.Chest.Kick(new(MathF.Sign(back) * Pull, 0));
    }
}
