namespace Brivo.Fighters;

/// <summary>The one gate of a fighter's controls: what several causes switched off runs again when the last of them ends.</summary>
/// <remarks>A cause is any object, compared by reference; it lifts only its own hold. Whoever dies simply never gives back.</remarks>
public sealed class Controls : Component
{
    private readonly List<(Component Part, object Cause)> holds = [];

    /// <summary>Switches parts off for a cause. A part that was off already stays off afterwards.</summary>
    public void Take(object cause, params ReadOnlySpan<Component> parts)
    {
        foreach (var part in parts)
        {
            if (IsHeld(part))
            {
                if (!holds.Contains((part, cause)))
                    holds.Add((part, cause));
            }
            else if (part.Enabled)
            {
                holds.Add((part, cause));
                part.Enabled = false;
            }
        }
    }

    /// <summary>Lifts every hold of a cause.</summary>
    public void GiveBack(object cause)
    {
        for (var i = holds.Count - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(holds[i].Cause, cause))
                continue;
            var part = holds[i].Part;
            holds.RemoveAt(i);
            if (!IsHeld(part))
                part.Enabled = true;
        }
    }

    /// <summary>Lifts every hold on some parts, whatever its cause.</summary>
    public void Free(params ReadOnlySpan<Component> parts)
    {
        for (var i = holds.Count - 1; i >= 0; i--)
            if (parts.Contains(holds[i].Part))
            {
                holds[i].Part.Enabled = true;
                holds.RemoveAt(i);
            }
    }

    /// <summary>Whatever holds one part holds another in its place from now on.</summary>
    public void Pass(Component from, Component to)
    {
        for (var i = 0; i < holds.Count; i++)
            if (holds[i].Part == from)
                (holds[i], to.Enabled) = ((to, holds[i].Cause), false);
    }

    private bool IsHeld(Component part)
    {
        foreach (var hold in holds)
            if (hold.Part == part)
                return true;
        return false;
    }
}
