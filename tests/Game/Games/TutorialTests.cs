using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Games;

public class TutorialTests
{
    [Fact]
    public void On_the_first_visit_five_steps_lead_to_a_choice_of_controls_that_lasts()
    {
        using var visitor = new MenuUser(
            scene: SplashPage.Number,
            before: static game =>
            {
                World.Current.Preferences.Set(StoreKey.Language, 1);
                (game.Choices.Rules, game.Choices.SlotKinds) = (new() { DamageFactor = 2, HasEnergyShield = false }, [1, 1, -1, -1]);
            }
        );
        for (var time = 0; time < 20 && !visitor.Buttons.Contains(Texts.PlayIt); time++)
            visitor.World.Play(0.5f);
        visitor.World.Play(1);
        visitor.Click(Texts.PlayIt);
        visitor.World.Play(2);
        Assert.Single(Brawl.Here.Living);
        var tutorial = Assert.IsType<TutorialReferee>(Referee.Instance);
        Assert.Equal(0, tutorial.Share);

        Key[] lessons = [Key.D, Key.A, Key.S, Key.W, Key.D];
        for (var step = 0; step < lessons.Length; step++)
        {
            Assert.Equal(step, tutorial.Lesson);
            Assert.Contains(TutorialTexts.Lesson(step), visitor.Words);
            visitor.World.Play(1);
            visitor.World.Input.Set(lessons[step], true);
            for (var time = 0; time < 20 && tutorial.Lesson == step && step < TutorialReferee.Fire; time++)
                visitor.World.Play(0.2f);
            if (step == TutorialReferee.Fire)
                visitor.World.Play(3);
            visitor.World.Input.Set(lessons[step], false);
            visitor.World.Play(0.2f);
        }
        Assert.True(tutorial.Finished);

        visitor.World.Play(2.5f);
        visitor.Click(Texts.StickAndButtons);
        var jumps = 0;
        Brawl.Here.Jumped.Add(_ => jumps++);
        visitor.World.Play(1);
        visitor.Press(Key.K);
        Assert.Equal(1, jumps);
        visitor.Press(Key.Escape);
        visitor.Click(TutorialTexts.ToTheFights);
        visitor.World.Play(1);

        Assert.Equal(MenuScene.Number, visitor.World.Scenes.Current.Number);
        Assert.DoesNotContain(Texts.PlayIt, visitor.Buttons);
        Assert.Equal([1, 1, -1, -1], visitor.Game.Choices.SlotKinds);
        visitor.Game.Choices.SlotKinds = [0, 1, -1, -1];
        Assert.True(GamePlan.The<Duel>().Prepare(visitor.Game.Choices).LineUp[0]!.HasButtons);
        visitor.Game.Choices.SlotKinds = [0, 0, -1, -1];
        Assert.False(GamePlan.The<Duel>().Prepare(visitor.Game.Choices).LineUp[0]!.HasButtons);
    }

    [Fact]
    public void A_push_from_the_lesson_before_is_no_strike_and_closing_the_choice_goes_on()
    {
        using var visitor = new MenuUser();
        visitor.Menu.StartTutorial();
        visitor.World.Play(2);
        var tutorial = Assert.IsType<TutorialReferee>(Referee.Instance);
        while (tutorial.Lesson < TutorialReferee.Jump)
            tutorial.PassLesson();
        visitor.World.Input.Set(Key.W, true);
        visitor.World.Play(4);
        visitor.World.Input.Set(Key.W, false);
        visitor.World.Play(3);
        Assert.Equal((TutorialReferee.Fire, false), (tutorial.Lesson, tutorial.Finished));
        visitor.World.Input.Set(Key.D, true);
        visitor.World.Play(1);
        visitor.World.Input.Set(Key.D, false);
        visitor.World.Play(0.2f);
        Assert.True(tutorial.Finished);

        visitor.World.Play(2.5f);
        visitor.Press(Key.Escape);
        visitor.World.Play(2);
        Assert.Equal(MenuScene.Number, visitor.World.Scenes.Current.Number);
    }

    [Fact]
    public void To_leave_it_by_its_cross_is_an_answer_after_which_the_prizes_come()
    {
        using var visitor = new MenuUser();
        visitor.Menu.StartTutorial();
        visitor.World.Play(2);
        visitor.Click("icon-close");
        visitor.World.Play(1);
        Assert.True(visitor.Menu.Shop.Object.Active);
        Assert.NotEqual(0, visitor.World.Preferences.GetInt(StoreKey.TutorialDone));
    }

    /// <summary>He read "A" where he should run to the left.</summary>
    [Fact]
    public void Whoever_has_a_pad_in_his_hands_reads_no_letters_of_the_keyboard()
    {
        using var visitor = new MenuUser();
        visitor.Menu.StartTutorial();
        visitor.World.Play(2);
        Assert.Equal(2, visitor.World.FindAll<KeyCaps>().Count);
        visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, PadButton.Y);
        visitor.World.Play(0.1f);
        Assert.Single(visitor.World.FindAll<KeyCaps>());
        visitor.World.Input.Pads[0].Set(Vector2.Zero, Vector2.Zero, default);
        visitor.World.Play(0.1f);
        visitor.Press(Key.A);
        Assert.Equal(2, visitor.World.FindAll<KeyCaps>().Count);
    }

    [Fact]
    public void The_pause_lies_over_the_lesson()
    {
        using var visitor = new MenuUser();
        visitor.Menu.StartTutorial();
        visitor.World.Play(2);
        Assert.Contains("icon-close", visitor.Buttons);
        visitor.Click("icon-pause");
        Assert.Equal(["QUIT", "RESTART", "RESUME", "icon-close"], visitor.Buttons.Order(StringComparer.Ordinal));
    }

    [Fact]
    public void Whoever_only_does_what_the_drawn_stick_does_gets_through()
    {
        using var visitor = new MenuUser();
        visitor.Menu.StartTutorial();
        visitor.World.Play(2);
        var tutorial = Assert.IsType<TutorialReferee>(Referee.Instance);
        for (var beat = 0; beat < 15 && !tutorial.Finished; beat++)
        {
            var (shown, stick) = (visitor.World.Find<StickLesson>()!, Place.On(visitor.World.Find<Joystick>()!.Object));
            visitor.World.Input.PutDown(1, stick.Centre + shown.Push * stick.Size / 4);
            visitor.World.Play(1.4f);
            visitor.World.Input.Lift(1);
            visitor.World.Play(0.6f);
        }
        Assert.True(tutorial.Finished, $"He is stuck at step {tutorial.Lesson}.");

        visitor.World.Play(2.5f);
        visitor.Click(TutorialTexts.ToTheFights);
        visitor.World.Play(1);
        Assert.Equal(MenuScene.Number, visitor.World.Scenes.Current.Number);
        Assert.True(visitor.Menu.SetUp.Object.Active);
    }
}
