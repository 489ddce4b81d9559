using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Sends whoever is struck flying, in games whose blows are so hard that the first clash would else decide a round before anybody has seen it.</summary>
public sealed class FlyingBlows : Referee
{
    private const float LeastDamage = 0.08f;

    private static readonly Vector2 ThrowVelocity = new(17, 9);

    protected override void OnStart()
    {
        base.OnStart();
        Brawl.Here.Struck.Add(Part);
    }

    private static void Part(Blow blow)
    {
        if (blow.By is not { } striker || blow.Victim.IsDead || blow.Damage < LeastDamage)
            return;
        var side = blow.Victim.Chest.Position.X < striker.Chest.Position.X ? -1 : 1;
        blow.Victim.Throw(ThrowVelocity * new Vector2(side, 1));
    }
}
