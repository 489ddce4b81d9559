namespace Brivo.Fighters;

/// <summary>The eyes in the back of a bot's head: they warn it of places that are about to be struck, and of an enemy who swings at it.</summary>
public sealed class BotLookout : Component
{
    private const float FirstLook = 0.5f,
        LookInterval = 0.1f;

    private const float ReachMargin = 1.5f;

    /// <summary>A hand that comes so far between two looks swings.</summary>
    private const float LeastSwing = 0.6f;

    /// <summary>After a dodge the next blow finds it so.</summary>
    private const float SecondsUnprepared = 2.6f;

    private readonly BotSenses senses = new();
    private Fighter own = null!;

    /// <summary>When it can dodge again.</summary>
    private double readyAt;

    /// <summary>Where the enemy held his hand at the last look.</summary>
    private Vector2 hand;

    /// <summary>Whom it warns.</summary>
    public required MoodyBot Warned { get; init; }

    protected override void OnStart()
    {
        own = Object.Need<Fighter>();
        Repeat(Watch, FirstLook, LookInterval);
    }

    private void Watch()
    {
        senses.ProbePlace(World.Physics, own);
        if (senses.WayOut != Vector2.Zero)
            Warned.Avoid(senses.WayOut);
        else if (Enemies.Nearest(own.Team, own.Chest.Position) is { } enemy && SwingsAt(enemy) && World.Time.Now > readyAt)
        {
            readyAt = World.Time.Now + SecondsUnprepared;
            // Far enough up for a leap back.
            Warned.Avoid(new(enemy.Chest.Position.X < own.Chest.Position.X ? 0.68f : -0.68f, 0.73f));
        }
    }

    private bool SwingsAt(Fighter enemy)
    {
        var way = own.Chest.Position - enemy.Chest.Position;
        var reach = enemy.Weapons is [{ Shoots: false, Range: var range }, ..] ? range : Fighter.Reach;
        var (last, now) = (hand, hand = enemy.Hand.Position - enemy.Chest.Position);
        return way.Length() < reach + ReachMargin && Vector2.Distance(last, now) > LeastSwing;
    }
}
