namespace Brivo.Fighters;

/// <summary>Whom a danger has just harmed: it spares him for a moment, as all his limbs together are one touch.</summary>
public sealed class Mercy
{
    private readonly Dictionary<Health, double> until = [];

    public bool Spares(Health fighter) => World.Current.Time.Now < until.GetValueOrDefault(fighter);

    public void Spare(Health fighter, float seconds) => until[fighter] = World.Current.Time.Now + seconds;
}
