using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Sends something over the ground through the picture, from the left, again and again.</summary>
public sealed class Visits : Component
{
    private const float SecondsToFirst = 24,
        SecondsBetween = 12,
        SecondsToStay = 6.5f;

    private const float StartDistance = 19;

    /// <summary>So far outside the picture nothing of it is seen.</summary>
    private const float Hidden = 3;

    /// <summary>Hidden; each sets out when it is switched on.</summary>
    public required SceneObject Visitor { get; init; }

    /// <summary>Sets out.</summary>
    public Action<SceneObject>? Begin { get; init; }

    public static SceneObject Of(SceneObject visitor, Action<SceneObject>? begin = null) =>
        new("Visits")
        {
            new StaysWithPlayers(),
            new Visits { Visitor = visitor, Begin = begin },
        };

    protected override void OnStart()
    {
        World.Spawn(Visitor);
        // Once it has struck a player it is done: nobody is driven before it.
        Brawl.Here.Struck.Add(blow =>
        {
            if (blow.With.Root == Visitor && blow.Victim.Team != ReturningEnemy.Team)
                Leave();
        });
        Repeat(Send, SecondsToFirst, SecondsBetween);
    }

    private void Send()
    {
        if (Brawl.Here.Decided)
            return;
        var from = new Vector2(Math.Min(Object.Position.X - StartDistance, World.Stage.Camera!.View.Left - Hidden), 40);
        if (from.X < Course.Start + 4 || World.Physics.GroundBelow(from, 60) is not { } ground)
            return;
        Visitor.Restart(ground + new Vector2(0, 2));
        Begin?.Invoke(Visitor);
        Later(Leave, SecondsToStay);
    }

    private void Leave() => Visitor.Active = false;
}
