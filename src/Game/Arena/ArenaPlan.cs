namespace Brivo.Arena;

/// <summary>A place to fight in. A class that derives from it is in the game: <see cref="Arenas"/> finds it by its number.</summary>
public abstract class ArenaPlan
{
    /// <summary>How menus, settings and coded fights know the arena: stated once, never changed.</summary>
    public abstract int Number { get; }

    public abstract string Name { get; }

    /// <summary>The ground under the feet of the fighters of slots 0 to 3.</summary>
    public virtual IReadOnlyList<Vector2> Starts { get; } = [new(-9, 0), new(9, 0), new(-3, 0), new(3, 0)];

    /// <summary>A fresh copy of everything that stands, moves and kills in it. The sky and the limits come from <see cref="Backdrop"/>.</summary>
    public abstract SceneObject Build();
}
