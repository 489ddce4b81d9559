namespace Brivo.Weapons;

/// <summary>Takes from a shot what would bring it back to the shooter, when it bounces off somebody close to him. Off the ground it bounces as it likes.</summary>
public sealed class NeverTurnsBack : Component
{
    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Layer == Layer.Ground)
            return;
        var body = Object.Need<Body>();
        var home = (Object.Weapon().Owner.Chest.Position - body.Position).Unit();
        body.Velocity -= home * Math.Max(0, Vector2.Dot(body.Velocity, home));
    }
}
