using System.Globalization;

namespace Brivo.Arena;

/// <summary>Counts down half a minute, then goes off once, unless somebody has put its safety catch on.</summary>
public sealed class TimeBomb : Component
{
    /// <summary>The name of the catch; it is on while its sprite is.</summary>
    public const string Catch = "Safety catch";

    private bool explosion;

    /// <summary>The blast; switched off until then.</summary>
    public required SceneObject Explosion { get; init; }

    public required WorldText TimeBombe { get; init; }

    /// <summary>Seconds left.</summary>
    public int timeToActivate { get; private set; }

    public Clip? PowerAbility { get; init; }

    protected override void OnStart()
    {
        timeToActivate = World.Random.Range(25, 30);
        Repeat(Bommbedelay, 0.1f, 1);
    }

    private void Bommbedelay()
    {
        if (explosion)
            return;
        if (timeToActivate != 0)
        {
            timeToActivate--;
            TimeBombe.Text = timeToActivate.ToString(CultureInfo.InvariantCulture);
            return;
        }
        if (World.Find(Catch)?.Get<Sprite>() is not { Enabled: true })
        {
            Explosion.Active = true;
            Object.Say(PowerAbility, 1);
        }
        Object.Need<Body>().Hold(this, Holds.All);
        TimeBombe.Text = "";
        Object.Need<Sprite>().Enabled = false;
        foreach (var shape in Object.GetAll<Collider>())
            shape.Enabled = false;
        explosion = true;
    }
}
