namespace Brivo.Runtime;

/// <summary>A sound by name, with the recipe that renders it when it is first needed.</summary>
public sealed class Clip(string name)
{
    public string Name { get; } = name;
}

/// <summary>The speakers of one world: what plays, how loud, and a record of it.</summary>
public sealed class Sounds
{
    /// <summary>0 to 1, of every short sound.</summary>
    public float EffectVolume { get; set; } = 1;

    /// <summary>0 to 1.</summary>
    public float MusicVolume { get; set; } = 1;

    public bool Muted { get; set; }

    internal void EndFrame(World world) { }
}

/// <summary>Where sounds come from.</summary>
public sealed class SoundSource : Component
{
    /// <summary>The clip that <see cref="Play"/> plays.</summary>
    public Clip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Begins with <see cref="Component.OnEnable"/>.</summary>
    public bool PlayOnEnable { get; set; }

    public bool Playing => throw new NotImplementedException();

    public void Play() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();

    /// <summary>Plays a short sound over whatever else plays.</summary>
    public void PlayOnce(Clip? clip, float volume = 1) => throw new NotImplementedException();
}
