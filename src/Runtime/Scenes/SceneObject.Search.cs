namespace Brivo.Runtime;

// What is on it, above it and below it.
public sealed partial class SceneObject
{
    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
            if (component is T wanted && !component.Destroyed)
                return wanted;
        return null;
    }

    /// <summary>The component that a template is known to have; an error names what is missing.</summary>
    public T Need<T>()
        where T : class => Get<T>() ?? throw new InvalidOperationException($"'{Name}' has no {typeof(T).Name}.");

    public IEnumerable<T> GetAll<T>()
        where T : class => components.Where(static component => !component.Destroyed).OfType<T>();

    /// <summary>The first on the object itself or on its nearest ancestor that has one.</summary>
    public T? GetAbove<T>()
        where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>The first in the tree, the object itself included, parents before children.</summary>
    public T? GetBelow<T>(bool withInactive = false)
        where T : class
    {
        if (!withInactive && !IsOn)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetBelow<T>(withInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All in the tree, the object itself included, in the order of the tree.</summary>
    public List<T> GetAllBelow<T>(bool withInactive = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, withInactive);
        return found;
    }

    /// <summary>A child by name, at any depth; none if there is none.</summary>
    public SceneObject? Find(string name) => Tree().Skip(1).FirstOrDefault(part => part.Name == name);

    private void Collect<T>(List<T> found, bool withInactive)
        where T : class
    {
        if (!withInactive && !IsOn)
            return;
        foreach (var component in components)
            if (component is T wanted && !component.Destroyed)
                found.Add(wanted);
        foreach (var child in children)
            child.Collect(found, withInactive);
    }
}
