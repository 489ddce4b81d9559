using System.Collections;
using Brivo.Arena;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>The first match of a new player, who is alone in it and led through it step by step.</summary>
public sealed class Tutorial : GamePlan
{
    public override bool ShowsWins => false;

    public override bool TeachesControls => true;

    public override IEnumerable<MatchRule> OpenRules => [];

    public override MatchRecord Prepare(MatchChoices choices) =>
        base.Prepare(choices) with
        {
            Mode = Modes.OnePlayer,
            Arena = Arenas.Find(Arenas.Tutorial),
            LineUp =
            [
                new()
                {
                    LeftHanded = LocalProfile.Instance.LeftHanded.Value,
                    Outfit = choices.Players[0].Outfit,
                    Weapons = [(int)WeaponKind.Sword],
                },
                null,
                null,
                null,
            ],
        };

    /// <summary>Whoever leaves has answered, too: it isn't offered to him again.</summary>
    public override void GiveUp(MatchRecord match, LocalProfile own) => MarkDone();

    public override Referee AppointReferee(MatchRecord match) => new TutorialReferee { Record = match };

    public override Component Camera() => new TutorialCamera();

    /// <summary>The lessons say it all.</summary>
    public override IEnumerator Announce(Banners banners, MatchRecord match)
    {
        World.Current.Spawn(new TutorialPage((TutorialReferee)Referee.Instance!).Object);
        yield break;
    }

    /// <summary>It was played or declined, and is offered no more.</summary>
    public static void MarkDone()
    {
        World.Current.Preferences.Set(StoreKey.TutorialDone, 1);
        World.Current.Preferences.Flush();
    }
}
