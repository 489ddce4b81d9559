using Brivo.Profile;

namespace Brivo.Match;

/// <summary>Bots who fight in a small world of their own, round after round, for a <see cref="WorldView"/>.</summary>
public sealed class LiveMatch : Component
{
    /// <summary>Seconds for which a winner is celebrated.</summary>
    private const float Applause = 3;

    private readonly MatchRecord match;
    private float decided;

    private LiveMatch(MatchRecord match) => this.match = match;

    /// <summary>A game as it is played, with a bot in every person's place.</summary>
    /// <param name="change">What else is different.</param>
    public static World Of(GamePlan game, ulong seed, Func<MatchRecord, MatchRecord>? change = null)
    {
        var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        var choices = LocalProfile.Instance.Choices;
        if (game.Doors is [var door, ..])
            door.LineUp(choices);
        var match = game.Prepare(choices).ForAll(static one => one.Kind == 0 ? one with { Kind = 2 } : one) with { Seed = seed };
        world.Spawn(new SceneObject("Live match") { new LiveMatch(change?.Invoke(match) ?? match) });
        return world;
    }

    protected override void OnCreate()
    {
        Object.KeepAcrossScenes();
        MatchScene.Open(match);
    }

    protected override void OnFrame()
    {
        decided = Referee.Instance?.Result == null ? 0 : decided + World.Time.RealDelta;
        if (decided < Applause)
            return;
        decided = 0;
        MatchScene.Open(match with { Seed = World.Random.Seed() });
    }
}
