using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>Whoever goes on losing is offered a weapon that he hasn't got yet. With it in his hand he begins the next round.</summary>
public sealed class S_RewardWeapon
{
    /// <summary>It comes after so many lost rounds, and again after as many.</summary>
    private const int Patience = 2;

    private readonly inGameManag buttons;
    private readonly Weapon? offeredWeapon;

    /// <summary>Counts a decided round, and finds a weapon if it is time for one.</summary>
    public S_RewardWeapon(inGameManag buttons, MatchResult result)
    {
        this.buttons = buttons;
        if (NextRound(result) && Weapon.All.Where(IsWithinReach).ToArray() is { Length: > 0 } open)
            offeredWeapon = World.Current.EffectRandom.Pick(open);
    }

    /// <summary>There is an offer after this round.</summary>
    public bool IsActive => offeredWeapon != null;

    private static GameManager Own => GameManager.instance;

    public void OpenOffer(SceneObject over)
    {
        if (offeredWeapon is not { } weapon)
            return;
        var (offer, owned, index, price) = (new Offer(Texts.NewWeapon), Own.Unlocks.weapon, weapon.Number - 1, Price.OfWeapon(weapon.Number));
        over.Add(offer.Object);
        offer.Show(weapon.Picture, weapon.Title, price, weapon.Number, () =>
        {
            owned.Put(index, true);
            HandOver(weapon);
        }, () =>
        {
            if (buttons.Charge(price.Coins, owned, index))
                HandOver(weapon);
        });
    }

    /// <returns>It is time for an offer.</returns>
    private static bool NextRound(MatchResult result)
    {
        var mode = result.Record.Mode;
        if (!result.Gains.HumanPresent || mode == Modes.MiniGame)
            return false;
        Own.LostRounds = result.Gains.HumanWon ? 0 : Own.LostRounds + 1;
        return Own.LostRounds > 0 && Own.LostRounds % Patience == 0 && mode != Modes.Battle && !Own.Comforted;
    }

    private static bool IsWithinReach(Weapon weapon) =>
        !Own.Unlocks.weapon[weapon.Number - 1] && Price.OfWeapon(weapon.Number) is var price && price.Level <= Own.level
        && (GameServices.Instance.Adverts.Available || price.Coins <= Own.coins);

    private void HandOver(Weapon weapon)
    {
        Own.Comforted = true;
        buttons.Arm(weapon);
        Banners.Note(Texts.Gained(weapon.Title), 56, Hue.Amber.Light);
        soundEffectManag.Play(CommonSounds.LevelUp, 0.7f);
    }
}
