namespace Brivo.Fighter;

/// <summary>The eyes in the back of a bot's head: they warn it of places that are about to be struck, and of an enemy who swings at it.</summary>
public sealed class AiManaj : Component
{
    private const float First = 0.5f, Look = 0.1f;

    /// <summary>A hand swings that comes so far between two looks; and how much longer than his reach an enemy seems.</summary>
    private const float Swift = 0.6f, Awe = 1.5f;

    /// <summary>Seconds after a dodge in which the next blow finds it unprepared.</summary>
    private const float Breath = 2.6f;

    private readonly BotSenses senses = new();
    private PlayerDirection own = null!;
    private double ready;

    /// <summary>Where the enemy held his hand at the last look.</summary>
    private Vector2 hand;

    /// <summary>Whom it warns.</summary>
    public required AiDirection playerJaune { get; init; }

    protected override void OnStart()
    {
        own = Object.Need<PlayerDirection>();
        Repeat(Watch, First, Look);
    }

    private void Watch()
    {
        senses.ProbePlace(World.Physics, own);
        if (senses.WayOut != Vector2.Zero)
            playerJaune.Avoid(senses.WayOut);
        else if (Prey.Nearest(own.Team, own.Chest.Position) is { } enemy && SwingsAt(enemy) && World.Time.Now > ready)
        {
            ready = World.Time.Now + Breath;
            // Far enough up for a leap back.
            playerJaune.Avoid(new(enemy.Chest.Position.X < own.Chest.Position.X ? 0.68f : -0.68f, 0.73f));
        }
    }

    private bool SwingsAt(PlayerDirection enemy)
    {
        var way = own.Chest.Position - enemy.Chest.Position;
        var reach = enemy.Weapons is [{ Shoots: false, Range: var range }, ..] ? range : enemy.Reach;
        var (last, now) = (hand, hand = enemy.Hand.Position - enemy.Chest.Position);
        return way.Length() < reach + Awe && Vector2.Distance(last, now) > Swift;
    }
}
