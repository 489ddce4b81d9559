using System.Collections.Concurrent;
using System.Reflection;

namespace Brivo.Runtime;

/// <summary>What a component, or any component of an object, wants to hear about touches.</summary>
[Flags]
internal enum Ears
{
    None = 0,
    Contact = 1,
    ContactStay = 2,
    Trigger = 4,
    TriggerStay = 8,
}

/// <summary>Which callbacks a type of component overrides, so that the others cost nothing.</summary>
internal sealed class Hooks
{
    private static readonly ConcurrentDictionary<Type, Hooks> Known = new();

    private Hooks(Type type)
    {
        Step = Overrides(type, nameof(Component.OnStep));
        Frame = Overrides(type, nameof(Component.OnFrame));
        LateFrame = Overrides(type, nameof(Component.OnLateFrame));
        if (Overrides(type, nameof(Component.OnContactBegin)) || Overrides(type, nameof(Component.OnContactEnd)))
            Ears |= Ears.Contact;
        if (Overrides(type, nameof(Component.OnContactStay)))
            Ears |= Ears.ContactStay;
        if (Overrides(type, nameof(Component.OnTriggerBegin)) || Overrides(type, nameof(Component.OnTriggerEnd)))
            Ears |= Ears.Trigger;
        if (Overrides(type, nameof(Component.OnTriggerStay)))
            Ears |= Ears.TriggerStay;
    }

    public bool Step { get; }

    public bool Frame { get; }

    public bool LateFrame { get; }

    public Ears Ears { get; }

    public static Hooks Of(Type type) => Known.GetOrAdd(type, static one => new Hooks(one));

    private static bool Overrides(Type type, string operation) =>
        type.GetMethod(operation, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
