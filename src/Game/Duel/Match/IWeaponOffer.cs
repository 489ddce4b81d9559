namespace Brivo.Duel;

/// <summary>Offers a locked weapon to a player who keeps losing.</summary>
public interface IWeaponOffer
{
    void NextRound(bool won);
}
