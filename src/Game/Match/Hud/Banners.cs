using Brivo.Kit;

namespace Brivo.Match;

/// <summary>Large words that come and go over the fight.</summary>
public sealed class Banners : Component
{
    /// <summary>Up to there words belong into the middle of the picture.</summary>
    private const float Central = 100;

    /// <summary>Below there they keep away from the fighters: as far from the lower edge as in the lowest window.</summary>
    private const float Foot = -150;

    /// <summary>Longer words get smaller letters: they keep clear of the pause button, and of the edges.</summary>
    private const float Widest = 1060;

    /// <summary>How much larger they are in an upright window.</summary>
    private const float Tall = 1.4f;

    /// <summary>What stays free above them there.</summary>
    private const float PauseRow = 110;

    /// <summary>Words that may still be there, with their height over the middle.</summary>
    private readonly List<(SceneObject Words, float Height, float Size)> said = [];

    /// <summary>That of the running match.</summary>
    public static Banners? Instance => World.Current.Shared<Banners>();

    /// <summary>Words stand above the middle, where else something may float over a fighter.</summary>
    public bool HasWordsAbove => said.Exists(static one => one.Height > Central && one.Words.IsAlive());

    /// <summary>Says what somebody should know who has just pressed a button, or waits for something.</summary>
    /// <remarks>After a match it stands under the winner's feet, and above the ways on.</remarks>
    public static void Note(string words, float size = 40, Color? colour = null)
    {
        var (feet, down) = (new Vector2(0.5f, WinnerCamera.Feet), -0.6f * size);
        if (Instance is { } banners)
            banners.Show(
                banners.Words(words, size, colour ?? Color.White, (WinnerCamera.Feet - 0.5f) * Pages.Height + down),
                Widgets.ReadingTime(words),
                new SceneObject("Place") { new Place() }
                    .At(feet, 0, down)
                    .InTall(feet, 0, 1.6f * down, 1.6f)
            );
    }

    /// <summary>Lets words pop up, stay for some seconds and shrink away.</summary>
    public void Say(string words, float size, Color colour, float stay, float height = 90) =>
        Show(Words(words, size, colour, height), stay, height);

    /// <summary>Lets anything pop up, stay for some seconds and shrink away.</summary>
    /// <param name="height">Over the middle of a wide window. In a higher one it keeps its place in the picture, or at its foot; an upright one has more room over the fight and under it, and so it goes up to the top, or down, unless it belongs into the middle.</param>
    public void Show(SceneObject what, float stay, float height)
    {
        var place = new SceneObject("Place") { new Place() };
        if (height < Foot)
            place.At(Anchor.Bottom, 0, height + Pages.Height / 2);
        else
            place.At(new(0.5f, 0.5f + height / Pages.Height));
        if (height > Central)
            place.InTall(Anchor.Top, 0, Tall * (height - Pages.Height / 2) - PauseRow, Tall);
        else if (height < 0)
            place.InTall(Anchor.Bottom, 0, 2.5f * (height + Pages.Height / 2) - 50, Tall);
        else
            place.InTall(Anchor.Middle, 0, height, Tall);
        Show(what, stay, place);
    }

    /// <summary>Something else comes at the foot of the picture.</summary>
    public void ClearFoot()
    {
        foreach (var (words, height, _) in said)
            if (height < Foot)
                words.OrNone()?.Active = false;
    }

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        var match = Referee.Instance!.Record;
        Run(match.Game.Announce(this, match));
    }

    private void Show(SceneObject what, float stay, SceneObject place)
    {
        // Its width tells how far it may grow in an upright window.
        place.Need<Place>().Size = new(what.Need<Place>().Size.X, 0);
        var banner = new SceneObject("Banner") { new Place(), what };
        place.Add(banner);
        World.Spawn(place, Object);
        banner.LocalScale = Vector2.Zero;
        banner.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        banner.ScaleTo(0, 0.2f).Ease(Ease.InCubic).After(0.3f + stay).Then(() => place.Destroy());
    }

    /// <summary>They come in the place of older ones, and not over them.</summary>
    private SceneObject Words(string words, float size, Color colour, float height)
    {
        foreach (var old in said.FindAll(old => MathF.Abs(old.Height - height) < 0.45f * (old.Size + size)))
        {
            old.Words.OrNone()?.Active = false;
            said.Remove(old);
        }
        var lettering = Widgets.Words(size) with { Colour = colour };
        var fresh = new SceneObject("Words") { new Place(Math.Min(Widest, lettering.Measure(words).X)), new Label(words, lettering) };
        said.Add((fresh, height, size));
        return fresh;
    }
}
