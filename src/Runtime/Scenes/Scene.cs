namespace Brivo.Runtime;

/// <summary>A loaded scene: the objects that come and go together.</summary>
public sealed class Scene(int number, string name)
{
    internal readonly List<SceneObject> RootList = [];

    public int Number { get; } = number;

    public string Name { get; } = name;

    internal void Add(SceneObject root)
    {
        root.SetScene(this);
        RootList.Add(root);
    }
}
