using System.Collections;
using Brivo.Arena;
using Brivo.Games;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The Go button: checks who plays, stores what was chosen, and opens the match.</summary>
public sealed class MatchStart : Component
{
    /// <summary>Seconds until the curtain is down.</summary>
    private const float Falling = 0.5f;

    /// <summary>Seconds for which it then stays.</summary>
    private const float Dark = 0.4f;

    private readonly SetUpPage page;
    private readonly SceneObject heart;
    private Tween? beat;

    /// <summary>Fills on the dark curtain, for as long as that stays anyway.</summary>
    private readonly Gauge loading = new(Hue.Amber.Face);
    private bool going;

    /// <summary>It opens the tutorial's match, whatever is set up here.</summary>
    private bool isForTutorial;

    public MatchStart(SetUpPage page)
    {
        this.page = page;
        var slab = new Slab(Hue.Green, 30);
        Button.Clicked.Add(Go);
        heart = new("Go")
        {
            Place.Fill(),
            Button,
            slab,
            slab.Content(new SceneObject("Text") { Place.Fill(10), new Label(Texts.Go, Words(58)) }),
        };
        _ = new SceneObject("Start") { this, new Place(290, 102), heart };
        page.Menu.Curtain.Object.Add(new SceneObject("Loading") { Place.Fixed(Anchor.Middle, 0, 0, 460, 26), loading }.Hidden());
    }

    public Button Button { get; } = new();

    private static LocalProfile Own => LocalProfile.Instance;

    private Menu Menu => page.Menu;

    /// <summary>Comes last, and then beats like a heart.</summary>
    public void Enter()
    {
        beat?.Stop();
        heart.LocalScale = Vector2.Zero;
        beat = heart
            .ScaleTo(1, 0.5f)
            .Ease(Ease.OutBack)
            .After(0.2f)
            .Then(() => beat = heart.ScaleTo(1.05f, 0.6f).Ease(Ease.InOutCubic).Loop(backAndForth: true));
    }

    public void StartTutorial()
    {
        isForTutorial = true;
        Go();
    }

    public void Go()
    {
        if (going || !CanStartMatch())
            return;
        // He fights in what he sees on himself.
        page.Wardrobe.Use();
        if (isForTutorial)
            Leave();
        else
            page.Choices.GetReady(Leave);
    }

    private void Leave()
    {
        if (going)
            return;
        going = true;
        Menu.Play(MenuSounds.Go);
        Menu.Curtain.Spread(Object, Falling);
        Menu.Run(StartMatchRoutine());
    }

    private IEnumerator StartMatchRoutine()
    {
        yield return Wait.Seconds(Falling);
        if (Menu.IsTurning || !CanStartMatch())
        {
            going = isForTutorial = false;
            Menu.Curtain.Clear(0.3f);
            yield break;
        }
        Menu.Play(MenuSounds.Open);
        loading.Object.Active = true;
        Later(() => loading.Share = 1, 0);
        var (game, choices) = isForTutorial ? (GamePlan.The<Tutorial>(), Own.Choices) : (page.Game, page.Choices);
        choices.Save();
        var match = game.Prepare(choices).Sown(World.Random);
        yield return Wait.Seconds(Dark);
        MatchScene.Open(match);
    }

    /// <summary>Whether the line-up can play; if not, the player is told why.</summary>
    private bool CanStartMatch()
    {
        if (isForTutorial)
            return true;
        var (game, choices) = (page.Game, page.Choices);
        var objection =
            !choices.Teams.Any() ? Texts.NobodyPlays
            : !choices.HasGame(game.Number) ? Texts.StillLocked(Price.Game.Coins)
            : game.Objection(choices)
                ?? (
                    !game.PlayersChooseArena ? null
                    : HasEmptyDraw(choices) ? Texts.EmptyDraw
                    : Arenas.Find(choices.ArenaNumber)?.IsCrowded == true ? Texts.Crowded
                    : null
                );
        if (objection == null)
            return true;
        Menu.Refuse(objection);
        page.PointToPrice();
        return false;
    }

    private static bool HasEmptyDraw(MatchChoices choices) =>
        choices is { MayChooseArena: true, ArenaNumber: MatchChoices.RandomArena }
        && !choices.AllArenas.Any(arena => choices.IsInDraw(arena.Number));
}
