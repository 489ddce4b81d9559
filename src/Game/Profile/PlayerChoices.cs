using Brivo.Fighters;

namespace Brivo.Profile;

/// <summary>Who fights in one slot of a match, and with what.</summary>
/// <param name="changed">Told of every change.</param>
public sealed class PlayerChoices(Signal changed)
{
    /// <summary>−1 absent, 0 a person, 1 to 3 a bot of growing strength.</summary>
    public int Kind
    {
        get;
        set => Put(ref field, value);
    } = -1;

    public int Team
    {
        get;
        set => Put(ref field, value);
    }

    /// <summary>By its number; 0 is random.</summary>
    public int Weapon
    {
        get;
        set => Put(ref field, value);
    }

    /// <summary>Colours, rim and look.</summary>
    public Outfit Outfit
    {
        get;
        set => Put(ref field, value);
    } = new(Outfit.Ink);

    public bool IsPresent => Kind >= 0;

    private void Put<T>(ref T place, T value)
    {
        if (EqualityComparer<T>.Default.Equals(place, value))
            return;
        place = value;
        changed.Tell();
    }
}
