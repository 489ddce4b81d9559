using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Chooses among the games behind one door, each shown as it is played. One that the player hasn't got yet can be bought.</summary>
public sealed class GameChooser : Component
{
    private readonly SetUpPage page;
    private readonly WorldView picture = new();
    private readonly Label title = new("", Words(30) with { Align = Align.Left });
    private readonly Label about = new("", Plain(22) with { Align = Align.Left });
    private readonly SceneObject padlock,
        price;

    public GameChooser(SetUpPage page)
    {
        this.page = page;
        var card = PictureCard.Build(
            Hue.Pink,
            picture,
            [
                new SceneObject("Lock")
                {
                    Place.Fill(4),
                    new Plate(Hue.Ink.Fade(0.45f), 8),
                    Picture("icon-lock", 64, 64).At(Anchor.Middle, 0, 44),
                    Button(Hue.Amber, $"{Price.Game.Coins}", "coin", BuyGame).Sized(170, 76).At(Anchor.Middle, 0, -40).As(out price),
                }.As(out padlock),
            ],
            [
                new SceneObject("Name") { Place.Fixed(Anchor.BottomLeft, 14, 29, 460, 36), title },
                new SceneObject("About") { Place.Fixed(Anchor.BottomLeft, 14, 3, 460, 28), about },
            ]
        );
        card.Add(this);
        card.Add(RepeatingButton.Arrow(page.Menu, -1, () => Step(-1)));
        card.Add(RepeatingButton.Arrow(page.Menu, 1, () => Step(1)));
    }

    /// <summary>There is something to choose.</summary>
    public static bool IsNeeded(MatchChoices choices) => Behind(choices.Mode).Length > 1;

    /// <summary>It jumps at whoever wants to play without it.</summary>
    public void PointToPrice()
    {
        price.LocalScale = new(1.6f);
        price.ScaleTo(1, 0.8f).Ease(Ease.OutBack);
    }

    protected override void OnStart() => Show();

    /// <summary>The games behind a door.</summary>
    private static GamePlan[] Behind(int mode) => [.. GamePlan.All.Where(game => game.IsBehind(mode))];

    private void Show()
    {
        var game = page.Game;
        title.Text = game.Title;
        about.Text = game.About;
        padlock.Active = !page.Choices.HasGame(game.Number);
        var seed = World.EffectRandom.Seed();
        picture.Show(() => LiveMatch.Of(game, seed));
    }

    private void BuyGame()
    {
        if (page.Menu.Acquire(page.Choices.Unlocks!.Behind(page.Choices.Mode)!, page.Game.Number, Price.Game))
            padlock.Active = false;
    }

    private void Step(int way)
    {
        page.Choices.GameNumber = RepeatingButton.Beside(Behind(page.Choices.Mode), page.Game, way).Number;
        Show();
    }
}
