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
    private readonly Lazy<Mix> mix;
    private readonly Lazy<Task<Samples>> rendering;

    public Clip(string name, Action<Mix> recipe)
    {
        Name = name;
        mix = new(() =>
        {
            var made = new Mix();
            recipe(made);
            return made;
        });
        rendering = new(() => Task.Run(Render));
    }

    public string Name { get; }

    /// <summary>In seconds; of music, one round.</summary>
    public float Length => field > 0 ? field : field = mix.Value.Length;

    /// <summary>Made of notes, so it always keeps its pitch; other sounds vary a little from time to time.</summary>
    internal bool IsTuned => mix.Value.IsTuned;

    /// <summary>The samples once they are ready; the first call sets the rendering off.</summary>
    internal Samples? Ready => rendering.Value.IsCompletedSuccessfully ? rendering.Value.Result : null;

    /// <summary>Waits until the samples are there.</summary>
    internal Samples Finished => rendering.Value.GetAwaiter().GetResult();

    private Samples Render() => Mastering.Finish(mix.Value);

    public override string ToString() => Name;
}
