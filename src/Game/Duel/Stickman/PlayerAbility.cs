namespace Brivo.Duel;

/// <summary>A fighter's jump and its energy shield.</summary>
public sealed class PlayerAbility : Component
{
    public PlayerDirection playDir = null!;

    /// <summary>The bubble; switched on while the shield is up.</summary>
    public SceneObject Shield = null!;

    /// <summary>Steps for which the stick must be held up.</summary>
    public float JUMP_TIME = 30;

    public float JUMP_FORCE = 175;

    /// <summary>Steps for which the body is held still.</summary>
    public int ShieldT;

    /// <summary>The buttons of the two-hand layout.</summary>
    public bool JumpPress, ShieldPress;

    public void JumpOn() => JumpPress = true;

    public void JumpOff() => JumpPress = false;

    public void ShieldOn() => ShieldPress = true;

    public void ShieldOff() => ShieldPress = false;
}
