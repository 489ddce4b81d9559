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
            Send(explose1, weapon.Rb!.Position);
            Send(explose2, weapon.Rb.Position);
            Changes.Hold(weapon.Rb, Holds.All);
        }
        if (Elapsed == Free)
            Changes.Hold(weapon.Rb!, Holds.None);
    }
}
