using System.Diagnostics.CodeAnalysis;

namespace Brivo.Runtime;

/// <summary>Whether a reference still means something.</summary>
public static class Life
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? thing) => thing is { Destroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { Destroyed: false };

    /// <summary>The reference, or none if what it meant is gone.</summary>
    public static SceneObject? OrNone(this SceneObject? thing) => thing.IsAlive() ? thing : null;

    /// <summary>The reference, or none if what it meant is gone.</summary>
    public static T? OrNone<T>(this T? component)
        where T : Component => component.IsAlive() ? component : null;
}
