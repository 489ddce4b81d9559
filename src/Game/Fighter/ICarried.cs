namespace Brivo.Fighter;

/// <summary>What a fighter carries, as far as its body knows it.</summary>
public interface ICarried
{
    /// <summary>The fighter has died with it in his hand.</summary>
    void OwnerFell();
}
