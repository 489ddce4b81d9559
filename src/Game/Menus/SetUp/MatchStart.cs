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
    /// <summary>Seconds for which the curtain falls, and for which it then stays.</summary>
    private const float Falling = 0.5f,
        Dark = 0.4f;

    private readonly Menu menu;
    private readonly SceneObject heart;
    private bool going;

    public MatchStart(Menu menu)
    {
        this.menu = menu;
        var slab = new Slab(Hue.Green, 30);
        Button.Clicked.Add(Go);
        heart = new("Go")
        {
            Place.Fill(),
            Button,
            slab,
            slab.Content(new SceneObject("Text") { Place.Fill(10), new Label(Texts.Go, Words(64)) }),
        };
        _ = new SceneObject("Start")
        {
            this,
            new Place { Size = new(280, 130) },
            heart,
        };
    }

    public Button Button { get; } = new();

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>Comes last, and then beats like a heart.</summary>
    public void Enter()
    {
        heart.LocalScale = Vector2.Zero;
        heart
            .ScaleTo(1, 0.5f)
            .Ease(Ease.OutBack)
            .After(0.2f)
            .Then(() => heart.ScaleTo(1.05f, 0.6f).Ease(Ease.InOutCubic).Loop(backAndForth: true));
    }

    public void Go()
    {
        if (going || !CanStartMatch())
            return;
        going = true;
        menu.Play(MenuSounds.Go);
        menu.Curtain.Spread(Object, Falling);
        menu.Run(StartMatchRoutine());
    }

    private IEnumerator StartMatchRoutine()
    {
        yield return Wait.Seconds(Falling);
        if (menu.IsTurning || !CanStartMatch())
        {
            going = Own.TutorialIsNext = false;
            menu.Curtain.Clear(0.3f);
            yield break;
        }
        menu.Play(MenuSounds.Open);
        Own.SaveChoices();
        var game = Own.TutorialIsNext ? GamePlan.The<Tutorial>() : SetUpPage.Chosen;
        Own.TutorialIsNext = false;
        var match = game.Prepare(Own) with { Seed = World.Random.Seed() };
        yield return Wait.Seconds(Dark);
        MatchScene.Open(match);
    }

    /// <summary>Whether the line-up can play; if not, the player is told why.</summary>
    private bool CanStartMatch()
    {
        if (Own.TutorialIsNext)
            return true;
        var objection =
            !Own.Teams.Any() ? Texts.NobodyPlays
            : !menu.Unlocks.Has(Own.Mode, SetUpPage.Chosen.Number) ? Texts.StillLocked
            : SetUpPage.Chosen.Objection(Own)
                ?? (
                    SetUpPage.Chosen.PlayersChooseArena
                    && Own.ArenaNumber < 0
                    && !Arenas.All.Any(arena => menu.Unlocks.InDraw(arena.Number))
                        ? Texts.EmptyDraw
                        : null
                );
        if (objection != null)
            menu.Refuse(objection);
        return objection == null;
    }
}
