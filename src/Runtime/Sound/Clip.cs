namespace Brivo.Runtime;

/// <summary>A sound or a piece of music: a recipe that is rendered when it is first heard.</summary>
/// <example><code>
/// static readonly Clip Slash = new("sword slash", s => s.Noise(0.2f).Band(2400, 900));
/// static readonly Clip Thud = new("thud", s => s.Sine(0.2f, 160, 50).Drive(2).And.Noise(0.05f).Low(800).Volume(0.4f));
/// </code>
/// All clips come out equally loud; how loud one plays is its caller's choice.
/// </example>
public sealed class Clip
{
    /// <summary>Bytes for which samples may lie ready. What was not heard for the longest time is rendered anew when it is needed.</summary>
    private const long Most = 12 << 20;

    /// <summary>Those whose samples are there or on their way, the last one heard at the end.</summary>
    private static readonly List<Clip> Heard = [];

    private readonly Action<Mix> recipe;
    private readonly Lazy<Mix> mix;
    private Task<Samples>? rendering;

    public Clip(string name, Action<Mix> recipe)
    {
        Name = name;
        this.recipe = recipe;
        mix = new(Write);
    }

    public string Name { get; }

    /// <summary>In seconds; of a tune, one round.</summary>
    public float Length => field > 0 ? field : field = mix.Value.Length;

    /// <summary>Its notes, if it has any. Then it is made while it plays, and always keeps its pitch; other sounds vary a little from time to time.</summary>
    internal Mix? Tune => mix.Value.Notes.Count > 0 ? mix.Value : null;

    /// <summary>The samples once they are ready; the first call sets the rendering off.</summary>
    internal Samples? Ready => Begin() is { IsCompletedSuccessfully: true } ready ? ready.Result : null;

    /// <summary>Waits until the samples are there.</summary>
    internal Samples Finished => Begin().GetAwaiter().GetResult();

    private long Size => rendering is { IsCompletedSuccessfully: true } ready ? ready.Result.Data.Length * sizeof(short) : 0;

    private Mix Write()
    {
        var made = new Mix();
        recipe(made);
        return made;
    }

    private Task<Samples> Begin()
    {
        lock (Heard)
        {
            Heard.Remove(this);
            Heard.Add(this);
            if (rendering == null)
            {
                var held = Heard.Sum(static clip => clip.Size);
                for (var i = 0; held > Most && i < Heard.Count - 1; i++)
                    if (Heard[i].Size is > 0 and var size)
                    {
                        held -= size;
                        Heard[i].rendering = null;
                    }
                Heard.RemoveAll(clip => clip.rendering == null && clip != this);
            }
            return rendering ??= Task.Run(() => Mastering.Finish(Write()));
        }
    }

    public override string ToString() => Name;
}
