namespace Brivo.Fighter;

/// <summary>The sounds with which a weapon or a hazard hits; one of each list is drawn at every hit.</summary>
public sealed class ArmeObject
{
    /// <summary>Against another weapon.</summary>
    public Clip[] soundClash { get; init; } = [];

    /// <summary>Against a body.</summary>
    public Clip[] soundHit { get; init; } = [];
}
