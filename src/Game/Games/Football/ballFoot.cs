using Brivo.Fighter;

namespace Brivo.Games;

/// <summary>The ball flies as it is kicked, and takes the colour of whoever kicked it last.</summary>
public sealed class ballFoot(bool gravity) : GameBall("stadium-ball")
{
    /// <summary>Steps after a kick before the next one counts.</summary>
    private const int timeAfterShoot = 5;

    /// <summary>What the ball takes of a kick's speed, how much every kick lifts it, and the kick of the weightless.</summary>
    private const float Power = 0.9f, Lift = 4, Shove = 13;

    private int timeShoot;

    protected override float MaxVelocity => 32;

    public static SceneObject Build(Vector2 spot, bool gravity) => new ballFoot(gravity).Build(spot, gravity ? 1.3f : 0, gravity ? 0.15f : 0.25f);

    /// <summary>Nobody's again.</summary>
    public void Forget() => setBallColor(null);

    protected override void OnStep()
    {
        timeShoot--;
        base.OnStep();
    }

    protected override void Touched(PlayerDirection player, in Contact contact)
    {
        if (timeShoot > 0)
            return;
        timeShoot = timeAfterShoot;
        setBallColor(player.Team);
        SoundKick(contact);
        var foot = contact.OtherBody?.Velocity ?? Vector2.Zero;
        Body.Velocity += gravity ? Power * foot + new Vector2(0, Lift * Math.Min(1, foot.Length() / 10)) : Shove * (Object.Position - contact.Point).Unit() + foot / 2;
    }
}
