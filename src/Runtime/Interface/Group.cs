namespace Brivo.Runtime;

/// <summary>Fades everything under its object together, or keeps hands from it.</summary>
public sealed class Group : Component
{
    /// <summary>Multiplies the alpha of all that is drawn under it.</summary>
    public float Alpha
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>Off, the controls under it take no presses, though they look as if they did.</summary>
    public bool Listens { get; set; } = true;

    /// <summary>Off, fingers reach what lies behind it.</summary>
    public bool Solid { get; set; } = true;

    /// <summary>While it is there, nothing drawn before it can be reached.</summary>
    public bool Modal { get; set; }
}
