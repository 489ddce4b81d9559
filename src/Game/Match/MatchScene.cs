using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Sound;

namespace Brivo.Match;

/// <summary>Everything that is there when a match begins. The order counts: what comes first is ready for what follows.</summary>
public static class MatchScene
{
    public const int Number = 2;

    /// <summary>Opens a match in the next frame.</summary>
    public static void Open(MatchRecord match) => World.Current.Scenes.Load(Number, () => Build(match));

    /// <summary>The match that the player has chosen last.</summary>
    public static IEnumerable<SceneObject> Build()
    {
        var choices = LocalProfile.Instance.Choices;
        return Build(GamePlan.Of(choices).Prepare(choices).Sown(World.Current.Random));
    }

    private static IEnumerable<SceneObject> Build(MatchRecord match)
    {
        var chance = World.Current.Random;
        chance.Restart(match.Seed);
        var arena = match.Arena ?? chance.Pick(match.RandomArenas);
        var backdrop = Backdrop.Build();
        var shift = StartShift(match.LineUp, chance);
        // A source of its own: whatever somebody wears, the fight stays the same.
        var closet = new Random(match.Seed);
        SceneObject?[] players =
        [
            .. match.LineUp.Select(
                (entrant, slot) =>
                    entrant == null ? null : BuildFighter(match, slot, arena.Starts[((entrant.Start ?? slot) + shift) % 4], closet)
            ),
        ];
        foreach (var player in players)
            player?.Need<Fighter>().Chest.Object.Need<PullBack>().MiddleGround = arena.MiddleGround;

        var brawl = new SceneObject("Brawl") { new Brawl { Rules = Rules(match, arena) } };
        brawl.Elsewhere = match.IsElsewhere(0);
        yield return brawl;
        yield return new("Sounds") { new SoundSource(), new SoundEffects() };
        if (MusicPlayer.Source == null)
            yield return new("Music")
            {
                new SoundSource { IsMusic = true, Loop = true },
            };
        // It begins where the fighters do: those of a level may stand high over the usual ground.
        yield return new("Camera", at: (arena.Starts[0] + arena.Starts[1]) / 2)
        {
            new Camera(),
            new CameraShake(),
            match.Game.Camera(),
            new WinnerCamera(),
        };
        yield return backdrop;
        yield return new("Match") { match.Game.AppointReferee(match) };
        foreach (var player in players)
            if (player != null)
                yield return player;
        if (match.People > 0)
            yield return Sticks.Build();
        yield return new("Set-up")
        {
            new MatchOpening
            {
                Players = players,
                Arena = arena,
                Backdrop = backdrop.Need<Backdrop>(),
                Seed = match.Seed,
                StepsToGo = (int)MathF.Round(match.Game.SecondsToGo / World.Current.Time.Step),
            },
            new Armourer { Players = players, Match = match },
            new Captions(),
        };
        yield return MatchPage.Build(match);
        foreach (var extra in match.Game.Extras(match))
            yield return extra;
    }

    /// <summary>By how many places all starts are moved. In a brawl the first two lie between the others, which is a burden: everybody gets them half of the time.</summary>
    private static int StartShift(IReadOnlyList<Entrant?> lineUp, Random chance) =>
        lineUp.Count(static entrant => entrant != null) > 2 && lineUp.All(static entrant => entrant?.Start == null) && chance.Chance(0.5f)
            ? 2
            : 0;

    /// <summary>Where only a fall would decide, but nobody can fall, blows decide after all.</summary>
    private static FightRules Rules(MatchRecord match, ArenaPlan arena) =>
        (arena.Closed || !match.Rules.HasGravity) && match.Rules is { BlowsHurt: false, ShowsHealth: false }
            ? match.Rules with
            {
                BlowsHurt = true,
                ShowsHealth = true,
            }
            : match.Rules;

    /// <param name="start">The ground under its feet.</param>
    /// <param name="closet">What random clothes are drawn from.</param>
    private static SceneObject BuildFighter(MatchRecord match, int slot, Vector2 start, Random closet)
    {
        var entrant = match.LineUp[slot]!;
        var player = FighterTemplate.Build(slot);
        player.Elsewhere = match.IsElsewhere(slot);
        var fighter = player.Need<Fighter>();
        player.LocalScale = new(entrant.Size);
        player.LocalPosition = start + new Vector2(0, FighterTemplate.HipHeight * entrant.Size);
        fighter.Health.Toughen(entrant.DamageTaken);
        fighter.JoinTeam(
            entrant.Team,
            entrant.Kind,
            isSecondPerson: entrant.Kind == 0 && match.LineUp.Take(slot).Any(other => other?.Kind == 0 && other.Team == entrant.Team)
        );
        Dresser.Dress(
            fighter,
            entrant.Outfit with
            {
                Clothes = entrant.Outfit.Clothes.Drawn(closet),
            },
            match.Game.TeamsLookAlike && Dresser.HasTeams(match.LineUp.OfType<Entrant>().Select(static one => one.Team))
        );
        fighter.HasButtons = entrant.HasButtons;
        if (!player.Elsewhere)
            fighter.Drive(
                entrant.Kind > 0
                    ? match.Game.Bot(entrant.Kind - 1)
                    : new Person
                    {
                        IsSecond = slot == 1,
                        Alone = match.People == 1,
                        LeftHanded = entrant.LeftHanded,
                    }
            );
        return player;
    }
}
