using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Match;

/// <summary>Whoever goes on losing is offered a weapon that he hasn't got yet, on his way to the next round. With it in his hand he begins that.</summary>
public sealed class ConsolationOffer
{
    private const int LostRoundsPerOffer = 2;

    /// <summary>He reads what he has got.</summary>
    private const float SecondsOfJoy = 0.9f;

    private readonly MatchButtons buttons;
    private readonly Weapon? offered;

    /// <summary>Counts a decided round, and finds a weapon if it is time for one.</summary>
    public ConsolationOffer(MatchButtons buttons, MatchResult result)
    {
        this.buttons = buttons;
        if (CountRound(result) && Weapon.All.Where(IsWithinReach).ToArray() is { Length: > 0 } open)
            offered = World.Current.EffectRandom.Pick(open);
    }

    /// <summary>There is an offer after this round.</summary>
    public bool IsDue => offered != null;

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>Lets it come when he wants another round: until then he sees how this one ended.</summary>
    /// <param name="over">What it will lie over.</param>
    public void Await(SceneObject over)
    {
        if (offered is { } weapon)
            buttons.Interlude = goOn => Open(weapon, over, goOn);
    }

    private void Open(Weapon weapon, SceneObject over, Action goOn)
    {
        var (offer, owned, index, price) = (
            new Offer(Texts.NewWeapon),
            Own.Unlocks.Weapons,
            weapon.Number - 1,
            Price.OfWeapon(weapon.Number)
        );
        over.Add(offer.Object);
        offer.Declined.Add(goOn);
        offer.Show(
            new WeaponPicture(weapon),
            weapon.Title,
            price,
            weapon,
            () =>
            {
                owned.Put(index, true);
                HandOver(weapon, goOn);
            },
            () =>
            {
                if (buttons.Charge(price.Coins, owned, index))
                    HandOver(weapon, goOn);
                else
                    goOn();
            }
        );
        // Whoever presses on and on wants to fight, and neither to pay nor to watch: by enter, or where the way on still shines through.
        var cross = offer.Object.GetAllBelow<Button>().First(static button => button.IsBack);
        World.Current.Pages.Lead(cross);
        var beside = new Button { Skipped = true };
        beside.Clicked.Add(cross.Click);
        offer.Object.Find("Shade")!.Add(beside);
    }

    /// <returns>It is time for an offer.</returns>
    private static bool CountRound(MatchResult result)
    {
        if (!result.Gains.HumanPresent || !result.Record.Game.ComfortsLosers)
            return false;
        Own.LostRounds = result.Gains.HumanWon ? 0 : Own.LostRounds + 1;
        return Own.LostRounds > 0 && Own.LostRounds % LostRoundsPerOffer == 0 && !Own.Comforted;
    }

    private static bool IsWithinReach(Weapon weapon) =>
        !Own.Unlocks.Weapons[weapon.Number - 1]
        && Price.OfWeapon(weapon.Number) is var price
        && price.Level <= Own.Level
        && (GameServices.Instance.Adverts.Available || price.Coins <= Own.Coins);

    private void HandOver(Weapon weapon, Action goOn)
    {
        Own.Comforted = true;
        buttons.Arm(weapon);
        Banners.Note(Texts.Gained(weapon.Title), 56, Hue.Amber.Light);
        SoundEffects.Play(CommonSounds.LevelUp, 0.7f);
        buttons.TakeNoMore();
        buttons.Later(goOn, SecondsOfJoy);
    }
}
