using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>Whoever goes on losing is offered a weapon that he hasn't got yet. With it in his hand he begins the next round.</summary>
public sealed class S_RewardWeapon(inGameManag buttons) : Component
{
    /// <summary>It comes after so many lost rounds, and again after as many.</summary>
    private const int Patience = 2;

    private readonly Offer offer = new(Texts.NewWeapon);
    private Weapon? offeredWeapon;

    /// <summary>One is due after this round.</summary>
    public bool IsActive => offeredWeapon != null;

    private static GameManager Own => GameManager.instance;

    public SceneObject Build() => new("Comfort") { this, offer.Object };

    /// <summary>Counts a decided round, and finds a weapon if it is time for one.</summary>
    public void NextRound(MatchResult result)
    {
        var mode = result.Record.Mode;
        if (!result.Gains.HumanPresent || mode == Modes.MiniGame)
            return;
        Own.LostRounds = result.Gains.HumanWon ? 0 : Own.LostRounds + 1;
        if (Own.LostRounds == 0 || Own.LostRounds % Patience != 0 || mode == Modes.Battle || Own.Comforted)
            return;
        var open = Weapon.All.Where(static weapon => !Own.Unlocks.weapon[weapon.Number - 1] && IsWithinReach(Price.OfWeapon(weapon.Number))).ToArray();
        offeredWeapon = open is [] ? null : World.EffectRandom.Pick(open);
    }

    public void OpenOffer()
    {
        if (offeredWeapon is not { } weapon)
            return;
        var (owned, index, price) = (Own.Unlocks.weapon, weapon.Number - 1, Price.OfWeapon(weapon.Number));
        offer.Show(weapon.Picture, weapon.Title, price, weapon.Number, () =>
        {
            owned[index] = true;
            owned.Save();
            HandOver(weapon);
        }, () =>
        {
            if (buttons.Charge(price.Coins, owned, index))
                HandOver(weapon);
        });
    }

    private static bool IsWithinReach(Price price) => price.Level <= Own.level && (GameServices.Instance.Adverts.Available || price.Coins <= Own.coins);

    private void HandOver(Weapon weapon)
    {
        Own.Comforted = true;
        buttons.Arm(weapon);
        Banners.Instance?.Say(Texts.Gained(weapon.Title), 56, Hue.Amber.Light, 2.5f, 120);
        soundEffectManag.Play(CommonSounds.LevelUp, 0.7f);
    }
}
