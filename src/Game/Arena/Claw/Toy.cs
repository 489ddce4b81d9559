namespace Brivo.Arena;

/// <summary>A toy that falls into the chute is put back into the machine.</summary>
public sealed class Toy : Component
{
    private Vector2 home;
    private bool won;

    protected override void OnStart() => home = Object.Position + new Vector2(0, 8);

    protected override void OnContactBegin(in Contact contact) => won |= contact.Other.Object.Layer == Layer.Lava;

    protected override void OnStep()
    {
        if (!won)
            return;
        won = false;
        var body = Object.Need<Body>();
        (body.Position, body.Velocity) = (home, Vector2.Zero);
    }
}
