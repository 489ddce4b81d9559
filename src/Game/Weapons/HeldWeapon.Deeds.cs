namespace Brivo.Weapons;

// What it decides, and what it sends out. Behind these doors the same code runs for a copy of the weapon on another device.
public partial class HeldWeapon
{
    private readonly List<SceneObject> things = [];

    /// <summary>The next ability has been drawn.</summary>
    private bool loaded;

    /// <summary>Its owner fights on another device: it decides nothing by itself, and <see cref="Do"/> what it is told.</summary>
    public bool Copied => Object.Elsewhere;

    /// <summary>Draws all that matters. It is sown anew by each firing, as the owner's device tells it.</summary>
    public Runtime.Random Luck { get; private set; } = new(0);

    /// <summary>What it has sent out or can, by number.</summary>
    public IReadOnlyList<SceneObject> Things => things;

    /// <summary>Each deed, before it is done.</summary>
    public Signal<Deed> Told { get; } = new();

    /// <summary>What a copy would send out by itself, and leaves to its owner.</summary>
    public Signal<Deed> Meant { get; } = new();

    /// <summary>Does what the owner of the weapon has decided.</summary>
    public void Do(in Deed deed)
    {
        switch (deed.What)
        {
            case DeedKind.Fire or DeedKind.Shoot:
                // A copy may hear of it a step before it is ready itself.
                if (!loaded && deed.What == DeedKind.Fire)
                    Load();
                (Luck, Owner.Aim) = (new(deed.Seed), deed.Way);
                if (deed.What == DeedKind.Fire)
                    FireAbility(deed.Number);
                else
                    ShootAgain();
                break;
            case DeedKind.Finish:
                abilities[deed.Number].Enabled = false;
                break;
            case DeedKind.Send when deed.Way == Vector2.Zero:
                things[deed.Number].Restart(deed.At, deed.Turn);
                break;
            case DeedKind.Send:
                things[deed.Number].Launch(deed.At, deed.Way);
                break;
        }
    }

    /// <summary>Brings to life what the weapon or something of it will send out: hidden, on the owner's side, and with a number.</summary>
    /// <param name="link">The body that it belongs to.</param>
    /// <param name="under">What it moves with; none leaves it free in the scene.</param>
    public SceneObject Make(SceneObject thing, Body link, SceneObject? under = null)
    {
        (thing.Active, thing.Elsewhere) = (false, Copied);
        things.Add(thing);
        var effect = thing.Get<Effect>() ?? thing.With(new Effect());
        effect.Weapon = this;
        // Portals take what flies.
        if (under == null && thing.Get<Body>() is { Continuous: true })
            thing.With(new Teleportable());
        World.Spawn(thing, under);
        effect.Init(link, Owner);
        if (under?.GetAbove<HeldWeapon>() == this)
            PutUnderGround(thing);
        return thing;
    }

    /// <summary>Brings several of a kind to life, to be sent out in turn or at once.</summary>
    public SceneObject[] Make(Func<SceneObject> thing, int number) => [.. Enumerable.Range(0, number).Select(_ => Make(thing(), Body!))];

    /// <summary>The one door by which a shot, a blast or an effect comes into the scene.</summary>
    /// <param name="velocity">In units a second; what has none only appears, turned as <paramref name="turn"/> says.</param>
    public void Send(SceneObject thing, Vector2 at, Vector2 velocity = default, float turn = 0)
    {
        var deed = new Deed(DeedKind.Send, things.IndexOf(thing), at, velocity, turn);
        if (Copied)
            Meant.Tell(deed);
        else
            Tell(deed);
    }

    internal void Finish(Ability ability)
    {
        if (Copied)
            return;
        Told.Tell(new(DeedKind.Finish, Array.IndexOf(abilities, ability)));
        ability.Enabled = false;
    }

    private void Tell(in Deed deed)
    {
        Told.Tell(deed);
        Do(deed);
    }

    private void Load()
    {
        loaded = true;
        AbilityNumber = NextAbility();
        ShowReady();
    }

    private uint Draw() => (uint)OwnRandom.Range(1, int.MaxValue);
}
