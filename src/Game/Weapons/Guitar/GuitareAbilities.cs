using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>What the guitar plays: a chord that blasts, a tone that lifts, and a note that holds while the guitar hangs in the air.</summary>
public sealed class GuitareAbilities : ABILITY_CLASS
{
    /// <summary>The kinds.</summary>
    public const int Attack = 0, Rise = 1, Stay = 2;

    /// <summary>How far before its owner a chord goes off.</summary>
    private const float Ahead = 2;

    /// <summary>Steps in which the guitar flies, and that are left when it comes home.</summary>
    private const int Flight = 18, Homeward = 25;

    private SceneObject[] bullets = [];

    /// <summary>Where the sound comes from.</summary>
    public required SceneObject SpawnPoint { get; init; }

    protected override void Make() => bullets = [Make(Guitar.Blow(), weapon.Rb!), Make(Guitar.Lift(), weapon.Rb!), Make(Guitar.Spell(), weapon.Rb!)];

    protected override void Begin()
    {
        switch (numAb)
        {
            case Attack:
                Changes.Set(Trait.AngularDrag, weapon.Rb!, 5);
                Send(bullets[Attack], Owner.Chest.Position + PowerHit * Ahead);
                break;
            case Rise:
                Play(Guitar.Riff);
                Send(bullets[Rise], SpawnPoint.Position);
                break;
            case Stay:
                Play(Guitar.Wail);
                Throw(PowerHit * 26, spin: -900 * Side);
                Changes.Set(Trait.Gravity, weapon.Rb!, 0);
                Changes.Scale(Trait.Damage, weapon.colWeap[0], 1.6f);
                break;
        }
    }

    protected override void Step()
    {
        if (numAb == Rise)
            bullets[Rise].Position = SpawnPoint.Position;
        if (numAb != Stay)
            return;
        if (Elapsed == Flight)
        {
            Changes.Hold(weapon.Rb!, Holds.Position);
            Send(bullets[Stay], weapon.Rb!.Position);
        }
        if (time > Homeward)
            return;
        Changes.Hold(weapon.Rb!, Holds.None);
        bullets[Stay].Active = false;
        ComeHome(40);
    }

    /// <summary>The chord fades by itself.</summary>
    protected override void End() => bullets[Rise].Active = bullets[Stay].Active = false;
}
