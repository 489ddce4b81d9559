using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Pulls a player back who runs away from the other: a picture of both would show neither.</summary>
internal sealed class StaysWithFriend : Component
{
    private const float FarthestApart = 20,
        RunningSpeed = 3;

    private const float PullPerStep = 40,
        ReturningSpeed = 8;

    /// <summary>He ran off, and isn't back yet. Who was left behind stays where he is.</summary>
    private bool ranOff;

    public required Fighter Fighter { get; init; }

    public required Fighter Friend { get; init; }

    protected override void OnStep()
    {
        var back = Friend.Chest.Position.X - Fighter.Chest.Position.X;
        var speed = Fighter.Chest.Velocity.X * MathF.Sign(back);
        ranOff = MathF.Abs(back) > FarthestApart && (ranOff || speed < -RunningSpeed);
        if (ranOff && speed < ReturningSpeed)
            Fighter.Chest.Kick(new(MathF.Sign(back) * PullPerStep, 0));
    }
}
