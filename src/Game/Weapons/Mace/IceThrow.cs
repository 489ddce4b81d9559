using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws up whom a spike meets. However many meet him, he gets no faster.</summary>
public sealed class IceThrow : Component
{
    private const float ThrowingSpeed = 14;

    protected override void OnTriggerBegin(Collider other)
    {
        if (Health.Of(other.Body?.Object ?? other.Object) is not { } fighter)
            return;
        fighter.Shove(Object.Up * Math.Max(0, ThrowingSpeed - Vector2.Dot(fighter.Chest.Velocity, Object.Up)));
    }
}
