namespace Brivo.Duel;

/// <summary>Changes the scene's music by track number.</summary>
public sealed class musicManagAdress : Component
{
    /// <summary>That of the scene, if it has music.</summary>
    public static musicManagAdress? instance => World.Current.Shared<musicManagAdress>();

    /// <summary>References of the tracks, by number.</summary>
    public required string[] music { get; init; }

    public required SoundSource musicPlayer { get; init; }

    public int lastSelectMusic { get; private set; }

    protected override void OnCreate() => World.Share(this);

    public void LoadMusic(int track)
    {
    }
}
