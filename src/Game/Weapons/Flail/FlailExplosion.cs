namespace Brivo.Weapons;

/// <summary>Throws the head along the aim on a longer chain, blows it up there and leaves it hanging in the air for a while.</summary>
public sealed class FlailExplosion : ABILITY_CLASS
{
    /// <summary>The step of the explosion, and the one that lets the head go again.</summary>
    private const int Blow = 5, Free = 50;

    /// <summary>How long the chain gets.</summary>
    private const float Reach = 6.5f;

    private SceneObject explose1 = null!;
    private SceneObject explose2 = null!;

    private FlailCont flail => (FlailCont)weapon;

    /// <summary>The force of the throw.</summary>
    public float SpeedBeforeExplose { get; init; } = 250;

    protected override void Make()
    {
        explose1 = Make(Flail.Nova(), weapon.Rb!);
        explose2 = Make(Flail.Thorns(), weapon.Rb!);
    }

    protected override void Begin()
    {
        Play(Flail.Throw);
        flail.dj.Length = Reach;
        PutInAction(weapon.Object);
    }

    protected override void Step()
    {
        if (Elapsed <= Blow)
            weapon.Rb!.Push(PowerHit * SpeedBeforeExplose);
        if (Elapsed == Blow)
        {
            explose1.Restart(weapon.Rb!.Position);
            explose2.Restart(weapon.Rb.Position);
            weapon.Rb.Hold(this, Holds.All);
        }
        if (Elapsed == Free)
            weapon.Rb!.Release(this);
    }

    protected override void End() => weapon.Rb!.Release(this);
}
