namespace Brivo.Runtime;

/// <summary>Keys or buttons as one frame sees them; even the shortest press is held for a frame.</summary>
internal sealed class Switches(int count)
{
    private readonly bool[] down = new bool[count];
    private readonly bool[] fresh = new bool[count];
    private readonly bool[] held = new bool[count];
    private readonly bool[] pressed = new bool[count];
    private readonly bool[] released = new bool[count];

    public bool Held(int which) => held[which];

    public bool Pressed(int which) => pressed[which];

    public bool Released(int which) => released[which];

    public void Set(int which, bool on)
    {
        if ((uint)which >= (uint)count)
            return;
        fresh[which] |= on && !down[which];
        down[which] = on;
    }

    public void Clear()
    {
        Array.Clear(down);
        Array.Clear(fresh);
    }

    /// <returns>One of them went down or came up.</returns>
    public bool BeginFrame()
    {
        var changes = false;
        for (var i = 0; i < count; i++)
        {
            var now = down[i] || fresh[i];
            pressed[i] = fresh[i];
            released[i] = held[i] && !now;
            held[i] = now;
            fresh[i] = false;
            changes |= pressed[i] || released[i];
        }
        return changes;
    }
}
