namespace Brivo.Runtime;

/// <summary>Those who want to hear of something. The same listener can be added twice and is then told twice.</summary>
public sealed class Signal
{
    private Action? listeners;

    public void Add(Action listener) => listeners += listener;

    public void Remove(Action listener) => listeners -= listener;

    public void Clear() => listeners = null;

    public void Tell() => listeners?.Invoke();
}

/// <summary>Those who want to hear of a new value.</summary>
public sealed class Signal<T>
{
    private Action<T>? listeners;

    public void Add(Action<T> listener) => listeners += listener;

    public void Remove(Action<T> listener) => listeners -= listener;

    public void Clear() => listeners = null;

    public void Tell(T value) => listeners?.Invoke(value);
}
