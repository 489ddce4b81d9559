using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The first thing that players see: the name of the game, and somebody who runs to a flag until the menu opens.</summary>
public sealed class SplashPage : Component
{
    public const int Number = 0;

    private const float SecondsUntilMenu = 0.5f,
        SecondsUntilRun = 0.1f;

    /// <summary>How much larger the hills are in a high window, and so what stands on them.</summary>
    private const float TallHills = 5 / 3f;

    /// <summary>What the way leaves free on each side.</summary>
    private const float Aside = 120;

    /// <summary>How much of the way lies behind the runner after a second, in percent.</summary>
    private const float PercentPerSecond = 270;

    private readonly Place way = new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = new(0, 1),
        Size = new(-10),
    };
    private readonly Label percentLabel = new(Texts.Loading(0), Words(24));
    private SceneObject ground = null!,
        runner = null!,
        flag = null!;
    private bool isRunning;
    private float percent;

    public static IEnumerable<SceneObject> Build() => [new HomeScenery { Cast = [] }.Build(), new SplashPage().Page()];

    protected override void OnStart()
    {
        Later(SetOff, SecondsUntilRun);
        Later(() => World.Scenes.Load(MenuScene.Number), SecondsUntilMenu);
    }

    protected override void OnFrame()
    {
        var size = World.Pages.Tall ? TallHills : 1;
        ground.LocalScale = new(size);
        ground.Sized(World.Pages.Size.X / size, 0);
        if (!isRunning)
            return;
        percent = Math.Min(100, percent + PercentPerSecond * World.Time.Delta);
        way.AnchorMax = new(percent / 100, 1);
        runner.LocalPosition = new((World.Pages.Size.X / size - 2 * Aside) * percent / 100, 12 * MathF.Abs(MathF.Sin(percent * 0.3f)));
        percentLabel.Text = Texts.Loading((int)percent / 5 * 5);
        if (percent < 100)
            return;
        isRunning = false;
        flag.ScaleTo(1.4f, 0.1f).Ease(Ease.OutBack);
    }

    private SceneObject Page() =>
        new("Splash")
        {
            this,
            new Page(),
            Down(-14, Text("BRIVO", Words(150)), Text(Texts.Slogan, Words(42) with { Colour = Hue.Amber.Light }))
                .At(Anchor.Middle, 0, 80)
                .InTall(Anchor.Middle, 0, 300, 2, growth: 1.2f),
            new SceneObject("Ground")
            {
                new Place(),
                new SceneObject("Track")
                {
                    Place.Wide(Anchor.Bottom, 19, 22, Aside),
                    new Plate(Hue.Ink, 11),
                    new SceneObject("Way") { way, new Plate(Hue.Amber.Face, 6) },
                    Picture("splash-flag", 72, 120).At(Anchor.BottomRight, 66, 50).As(out flag),
                    Picture("splash-runner", 120, 138).At(Anchor.BottomLeft, -60, 44).As(out runner),
                },
                new SceneObject("Percent") { Place.Fixed(Anchor.Bottom, 0, 46, 400, 34), percentLabel },
            }
                .At(Anchor.Bottom)
                .As(out ground),
        };

    private void SetOff() => isRunning = true;
}
