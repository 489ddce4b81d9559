using System.Collections.Concurrent;
using System.Reflection;

namespace Brivo.Runtime;

/// <summary>Which callbacks a type of component overrides, so that the others cost nothing.</summary>
internal sealed class Hooks
{
    private static readonly ConcurrentDictionary<Type, Hooks> Known = new();

    private Hooks(Type type)
    {
        Step = Overrides(type, nameof(Component.OnStep));
        Frame = Overrides(type, nameof(Component.OnFrame));
        LateFrame = Overrides(type, nameof(Component.OnLateFrame));
        Contacts = Overrides(type, nameof(Component.OnContactBegin)) || Overrides(type, nameof(Component.OnContactStay)) || Overrides(type, nameof(Component.OnContactEnd));
        ContactStay = Overrides(type, nameof(Component.OnContactStay));
        Triggers = Overrides(type, nameof(Component.OnTriggerBegin)) || Overrides(type, nameof(Component.OnTriggerStay)) || Overrides(type, nameof(Component.OnTriggerEnd));
        TriggerStay = Overrides(type, nameof(Component.OnTriggerStay));
    }

    public bool Step { get; }

    public bool Frame { get; }

    public bool LateFrame { get; }

    public bool Contacts { get; }

    public bool ContactStay { get; }

    public bool Triggers { get; }

    public bool TriggerStay { get; }

    public static Hooks Of(Type type) => Known.GetOrAdd(type, static one => new Hooks(one));

    private static bool Overrides(Type type, string operation) =>
        type.GetMethod(operation, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
