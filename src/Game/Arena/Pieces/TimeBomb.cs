using System.Globalization;

namespace Brivo.Arena;

/// <summary>Counts down half a minute, then goes off once, unless somebody has put its safety catch on.</summary>
public sealed class TimeBomb : Component
{
    /// <summary>The name of the catch; it is on while its sprite is.</summary>
    public const string Catch = "Safety catch";

    private bool hasGoneOff;

    /// <summary>The blast; switched off until then.</summary>
    public required SceneObject Explosion { get; init; }

    public required WorldText Countdown { get; init; }

    public int SecondsLeft { get; private set; }

    public Clip? BlastSound { get; init; }

    protected override void OnStart()
    {
        SecondsLeft = OwnRandom.Range(25, 30);
        Repeat(CountDown, 0.1f, 1);
    }

    private void CountDown()
    {
        if (hasGoneOff)
            return;
        if (SecondsLeft != 0)
        {
            SecondsLeft--;
            Countdown.Text = SecondsLeft.ToString(CultureInfo.InvariantCulture);
            return;
        }
        if (World.Find(Catch)?.Get<Sprite>() is not { Enabled: true })
        {
            Explosion.Active = true;
            Object.PlaySound(BlastSound, 1);
        }
        Object.Need<Body>().Hold(this, Holds.All);
        Countdown.Text = "";
        Object.Need<Sprite>().Enabled = false;
        foreach (var shape in Object.GetAll<Collider>())
            shape.Enabled = false;
        hasGoneOff = true;
    }
}
