namespace Brivo.Weapons;

/// <summary>One gun shoots along the aim, the other one behind. Their owner hangs still between them, in the air as well.</summary>
public sealed class PlasmaVolleyBothWays : PlasmaVolley
{
    protected override Vector2 Way(int gun) => gun == 0 ? Aim : -Aim;

    protected override void Step()
    {
        base.Step();
        Owner.Brake(0.5f, Owner.Belly);
    }
}
