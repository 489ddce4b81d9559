namespace Brivo.Fighters;

/// <summary>The sounds with which a weapon or a hazard hits; one of each list is drawn at every hit.</summary>
public sealed class HitSounds
{
    /// <summary>Against another weapon.</summary>
    public Clip[] Clash { get; init; } = [];

    /// <summary>Against a body.</summary>
    public Clip[] Hit { get; init; } = [];
}
