using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Kicks whom it hits along its way, and takes a moment to tighten again.</summary>
public sealed class springBullet : Component
{
    /// <summary>Steps from one kick to the next.</summary>
    private const int Tighten = 10;

    private int timeCollide;
    private Vector2 way;

    /// <summary>In units a second.</summary>
    public float Kick { get; init; } = 10;

    protected override void OnEnable() => timeCollide = 0;

    protected override void OnStep()
    {
        timeCollide--;
        way = Object.Need<Body>().Velocity.Unit();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (timeCollide > 0 || CharHP.Of(contact.OtherObject) is not { } fighter)
            return;
        timeCollide = Tighten;
        fighter.Throw(new Vector2(way.X, Math.Max(way.Y, 0.3f)) * Kick);
    }
}
