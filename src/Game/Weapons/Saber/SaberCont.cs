namespace Brivo.Weapons;

/// <summary>Holds a saber in each hand, or both as one. Five seconds after a special the next one is charged, and the edges shine in its colour.</summary>
public sealed class SaberCont : WEAPON_CLASS
{
    /// <summary>Steps until a special is charged, at the start and after the last one.</summary>
    private const int AtStart = 10, Charging = 250;

    private int charge = AtStart;

    /// <summary>A hidden blade below the first grip, which takes the second one's place when they are joined.</summary>
    public required SceneObject OtherEnd { get; init; }

    /// <summary>They are joined; else there is one in each hand.</summary>
    public bool stance { get; private set; }

    private SceneObject Other => Second!.Object;

    protected override void Attach()
    {
        base.Attach();
        Lights = [.. Object.Tree().Where(part => part.Name == "Edge").Select(part => part.Need<Sprite>())];
    }

    protected override int NextAbility() => charge > 0 ? 0 : Luck.Range(1, Powers);

    protected override void OnStep()
    {
        if (!Waiting && --charge == 0 && TimeAbilityActive <= 0)
        {
            AbilityActive = NextAbility();
            ShowReady();
        }
        base.OnStep();
    }

    protected override void activePower(int ability)
    {
        if (ability > 0)
            charge = Charging;
        Stand(!stance);
        base.activePower(ability);
    }

    protected override void Steer()
    {
        base.Steer();
        if (!stance)
            Other.Need<Body>().Push(direction * (maniement * World.Time.Step));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stand(false);
    }

    private void Stand(bool joined)
    {
        if (joined == stance)
            return;
        stance = joined;
        OtherEnd.Active = joined;
        Other.Active = !joined;
        if (!joined)
            Grip(Second);
    }
}
