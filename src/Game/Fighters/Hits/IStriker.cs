namespace Brivo.Fighters;

/// <summary>What hurts by a touch, and rests after it.</summary>
public interface IStriker
{
    /// <summary>Steps from a blow to the next that can hurt the same fighter.</summary>
    int StepsToRest { get; }

    /// <summary>Steps until it can hurt the fighter of whom something is a part; from 0 on it has rested, and counts on.</summary>
    int RestLeft(SceneObject part);

    /// <summary>A touch of that part hurts now; asked only where it lives.</summary>
    /// <param name="speed">With which they meet.</param>
    bool CanHurt(SceneObject part, float speed);

    /// <summary>And throws whom it hurts.</summary>
    /// <inheritdoc cref="CanHurt"/>
    bool CanPush(SceneObject part, float speed);

    /// <summary>It lives on another device, where that was decided: the touch that comes next hurts and pushes, or it doesn't.</summary>
    void SetRested(SceneObject part, bool hurts, bool pushes);

    /// <summary>What strikes with a collider, if anything does.</summary>
    /// <param name="asTrigger">It only passes through.</param>
    public static IStriker? Of(Collider collider, bool asTrigger) =>
        asTrigger ? AreaDamage.Of(collider) : WeaponDamage.Of(collider) ?? (IStriker?)AreaDamage.Of(collider);
}
