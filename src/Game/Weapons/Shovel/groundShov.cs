namespace Brivo.Weapons;

/// <summary>Lets a lump of earth roll over the ground, and fall to pieces soon after it has touched anything else.</summary>
public sealed class groundShov : Component
{
    /// <summary>In seconds.</summary>
    private const float Last = 0.1f;

    private bool evapor;

    /// <summary>Hidden; they hide themselves when they are done.</summary>
    public required SceneObject Crumbs { get; init; }

    protected override void OnEnable()
    {
        evapor = false;
        Crumbs.SetParent(null);
    }

    protected override void OnDisable()
    {
        Cancel(removeObj);
        if (Crumbs.IsAlive())
            Crumbs.Show(Object.Position);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (evapor || contact.OtherObject.Layer == Layer.Ground)
            return;
        evapor = true;
        Later(removeObj, Last);
    }

    private void removeObj() => Object.Active = false;
}
