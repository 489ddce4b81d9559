using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>Shows a new player what to push, step by step, and at the end lets him try the two ways to hold the controls.</summary>
public sealed class TutorialPage : Component
{
    private const int Steps = TutorialReferee.Fire + 1;

    private const float SecondsOfJoy = 1.5f;

    /// <summary>Of each step.</summary>
    private static readonly (Vector2 Push, string Picture)[] Lessons =
    [
        (Vector2.UnitX, "splash-runner"),
        (-Vector2.UnitX, "splash-runner"),
        (-Vector2.UnitY, "button-shield"),
        (Vector2.UnitY, "button-jump"),
        (Vector2.UnitX, "button-strike"),
    ];

    private readonly TutorialReferee tutorial;
    private readonly SceneObject keys,
        done,
        leave;
    private readonly StickLesson stick = new();
    private readonly Image deed = new("splash-runner") { KeepsShape = true };
    private readonly Label word = new("", Words(32));
    private readonly Plate[] marks = [.. Enumerable.Range(0, Steps).Select(static _ => new Plate(Hue.Slate.Lip, 11))];
    private readonly PopUp choice;

    /// <summary>The keys that are shown: in a lesson a letter, then an arrow.</summary>
    private IReadOnlyList<SceneObject> caps = [];

    /// <summary>The choice makes way for a try, and comes back after it.</summary>
    private bool isTrying;

    private readonly Slab[] ways = [new(Hue.Purple, 20), new(Hue.Purple, 20)];

    public TutorialPage(TutorialReferee tutorial)
    {
        this.tutorial = tutorial;
        _ = new SceneObject("Tutorial")
        {
            this,
            new Page { Walked = false, Order = Sticks.Order },
            new SceneObject("Lesson")
            {
                new Place(660, 190),
                new Plate(Hue.Ink.Fade(0.78f), 28),
                stick.Object.At(Anchor.Left, 26, 0),
                new SceneObject("Word") { Place.Fixed(Anchor.Top, 23, -22, 350, 44), word },
                Across(18).At(Anchor.Middle, 23, -8).As(out keys),
                Across(12, marks.Select(static mark => new SceneObject("Step") { new Place(22, 22), mark })).At(Anchor.Bottom, 23, 18),
                new SceneObject("Deed")
                {
                    new Place
                    {
                        AnchorMin = Anchor.Right,
                        AnchorMax = Anchor.Right,
                        At = new(-74, 0),
                        Size = new(96),
                    },
                    deed,
                },
                RoundButton("icon-close", Leave, Hue.Red).At(Anchor.TopRight, 20, 20).As(out leave),
                RoundButton("icon-check", Ask, Hue.Green).At(Anchor.TopRight, 20, 20).Back().Hidden().As(out done),
            }
                .At(Anchor.Bottom, 0, 16)
                .InTall(Anchor.Top, 0, -176, 1.6f, growth: 1.15f),
            stick.Hand,
            PopUp(
                    Hue.Green,
                    TutorialTexts.Controls,
                    820,
                    430,
                    Across(
                            24,
                            Way(false, TutorialTexts.OneStick, TutorialTexts.AboutOneStick, PlayerKeys.Arrows.All),
                            Way(true, Texts.StickAndButtons, TutorialTexts.AboutButtons, PlayerKeys.ForButtons())
                        )
                        .At(Anchor.Top, 0, -70),
                    SmallButton(Hue.Amber, TutorialTexts.ToTheFights, Fight).Sized(340, 80).At(Anchor.Bottom, 0, 26)
                )
                .As(out choice),
        };
        choice.Closed.Add(() =>
        {
            // Whoever only closes it keeps what is chosen.
            if (!isTrying)
                Fight();
        });
        tutorial.Passed.Add(() =>
        {
            SoundEffects.Play(CommonSounds.Coin, 0.6f);
            Praise();
            Show();
        });
    }

    private static LocalProfile Own => LocalProfile.Instance;

    protected override void OnStart() => Show();

    /// <summary>The step's mark turns green while the stick is held.</summary>
    protected override void OnFrame()
    {
        if (tutorial.Finished)
            return;
        marks[tutorial.Lesson].Colour = Colours.Blend(Hue.Amber.Face, Hue.Green.Face, tutorial.Share);
        // On a pad the letter names a button. The arrow beside it stands for a pad's stick, too.
        caps[0].Active = !World.Input.PrefersPad;
    }

    private void Show()
    {
        var step = tutorial.Lesson;
        for (var one = 0; one < Steps; one++)
            marks[one].Colour = one < step || tutorial.Finished ? Hue.Green.Face : Hue.Slate.Lip;
        var (push, picture) = Lessons[step];
        (stick.Push, stick.LetsGo, deed.Drawing) = (push, step == TutorialReferee.Fire, picture);
        deed.Object.LocalScale = new(push.X < 0 ? -1 : 1, 1);
        if (!tutorial.Finished)
        {
            Say(TutorialTexts.Lesson(step), PlayerKeys.Letters.Towards(push), PlayerKeys.Arrows.Towards(push));
            return;
        }
        stick.Push = Vector2.Zero;
        Say(TutorialTexts.WellDone);
        Later(GameServices.Instance.Settings.OffersButtons ? Ask : Fight, SecondsOfJoy);
    }

    /// <summary>A tick over the fighter, whatever language he speaks.</summary>
    private void Praise()
    {
        var tick = World.Spawn(
            new("Tick") { Place.Fixed(Anchor.Middle, 0, 60, 130, 130), new Plate(Hue.Green.Face, 65), Picture("icon-check", 100, 100) },
            Object
        );
        tick.LocalScale = Vector2.Zero;
        tick.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        tick.ScaleTo(0, 0.2f).Ease(Ease.InCubic).After(0.8f).Then(() => tick.Destroy());
    }

    private void Say(string text, params Key[] shown)
    {
        word.Text = text;
        caps = keys.Refill(shown.Select(static key => KeyCaps.Build(key)));
        keys.LocalScale = Vector2.Zero;
        keys.ScaleTo(1.5f, 0.4f).Ease(Ease.OutBack);
    }

    private void Ask()
    {
        // It would lie over the choice; from here, escape asks again.
        World.Find<MatchButtons>()?.PauseButton.Active = false;
        for (var way = 0; way < 2; way++)
            ways[way].Hue = Own.WantsButtons.Value == (way == 1) ? Hue.Green : Hue.Purple;
        isTrying = false;
        choice.Show();
    }

    private SceneObject Way(bool buttons, string title, string about, Key[] shown)
    {
        var slab = ways[buttons ? 1 : 0];
        return new(title)
        {
            new Place(360, 220),
            Click(() => Try(buttons, shown)),
            slab,
            slab.Content(
                Text(title, Words(27)).At(Anchor.Top, 0, -20),
                KeyCaps.Build(shown).At(Anchor.Middle, 0, 14),
                Text(about, Plain(21)).At(Anchor.Bottom, 0, 18)
            ),
        };
    }

    /// <summary>The fighter obeys at once, and so it stays.</summary>
    private void Try(bool buttons, Key[] shown)
    {
        Own.WantsButtons.Value = buttons;
        tutorial.Player?.HasButtons = buttons;
        stick.LetsGo = !buttons;
        Say(buttons ? TutorialTexts.WhatButtonsDo : TutorialTexts.OneStick, shown);
        (done.Active, leave.Active, isTrying) = (true, false, true);
        choice.Hide();
    }

    /// <summary>Whoever has learned it finds a first opponent waiting.</summary>
    private void Fight()
    {
        if (MatchButtons.HasMenu)
            World.Find<MatchButtons>()?.Visit(GamePlan.The<Duel>().Doors[0]);
    }

    private void Leave()
    {
        if (MatchButtons.HasMenu)
            World.Find<MatchButtons>()?.GoHome();
    }
}
