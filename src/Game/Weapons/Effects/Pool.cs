namespace Brivo.Weapons;

/// <summary>What an effect sends out itself, such as a turret its shots: made once for its owner's side, used again and again, and gone with it.</summary>
public sealed class Pool(Func<SceneObject> template, int size = 1) : Component
{
    private readonly SceneObject[] all = new SceneObject[size];
    private int next;

    /// <summary>Made when they are first asked for.</summary>
    public SceneObject[] All
    {
        get
        {
            if (all[0] == null)
                for (var i = 0; i < all.Length; i++)
                    all[i] = Make();
            return all;
        }
    }

    /// <summary>One after the other, also those still in play.</summary>
    public SceneObject Next() => All[next++ % all.Length];

    protected override void OnDestroy()
    {
        foreach (var one in all)
            one?.Destroy();
    }

    private SceneObject Make()
    {
        var sender = Object.GetAbove<Effect>()!;
        var made = World.Spawn(template().Hidden());
        (made.Get<Effect>() ?? made.With(new Effect())).Init(sender.rbLink, sender.Owner, sender.Team);
        return made;
    }
}
