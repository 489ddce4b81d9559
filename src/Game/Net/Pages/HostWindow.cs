using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Names a game and opens it, and then waits for the other player.</summary>
public sealed class HostWindow : Component
{
    private readonly SceneObject question,
        waiting;
    private readonly TextField name;
    private readonly Button open;
    private readonly Label problem = new("", Plain(22) with { Colour = Hue.Amber.Light }) { Wraps = true },
        shownName = new("", Words(56)),
        advice = new("", Plain(24)) { Wraps = true };

    /// <summary>Seconds for which the game has been open.</summary>
    private float alone;

    /// <param name="close">Gives the game up, and leads back to where one hosts or joins.</param>
    public HostWindow(Action close) =>
        _ = new SceneObject("Host window")
        {
            this,
            Place.Fill(),
            new SceneObject("Question")
            {
                Place.Fill(),
                Text(NetTexts.NameOfGame, Words(28)).At(Anchor.Top, 0, -68),
                Across(14, Field(NetTexts.AnyName, _ => Open()).Sized(420, 66).As(out name), RoundButton("icon-dice", DrawName, Hue.Blue))
                    .At(Anchor.Top, 0, -130),
                Button(Hue.Green, NetTexts.OpenGame, null, Open).As(out open).At(Anchor.Bottom, 0, 90),
            }.As(out question),
            new SceneObject("Waiting")
            {
                Place.Fill(),
                new SceneObject("Name") { Place.Fixed(Anchor.Top, 0, -62, 540, 80), shownName },
                new SceneObject("Advice") { Place.Fixed(Anchor.Top, 0, -144, 690, 92), advice },
                Button(Hue.Red, NetTexts.CloseGame, null, close).At(Anchor.Bottom, 0, 60),
            }.As(out waiting),
            new SceneObject("Problem") { Place.Fixed(Anchor.Bottom, 0, 20, 640, 60), problem },
        };

    protected override void OnCreate()
    {
        name.Limit = HostNames.Longest;
        DrawName();
    }

    protected override void OnEnable()
    {
        problem.Text = "";
        ShowState();
    }

    protected override void OnFrame()
    {
        alone += World.Time.RealDelta;
        // Two on one device need no network.
        advice.Text = alone < JoinWindow.SecondsUntilAdvice || Session.Instance.IsLocal ? NetTexts.AboutWaiting : NetTexts.NobodyCame;
    }

    private void DrawName() => name.Text = HostNames.Draw(World.EffectRandom);

    private void Open()
    {
        var clean = HostNames.Clean(name.Text);
        if (clean == "")
            DrawName();
        else
            name.Text = clean;
        problem.Text = Session.Instance.Host(name.Text) is { } taken ? NetTexts.PortTaken(taken) : "";
        ShowState();
    }

    private void ShowState()
    {
        waiting.Active = Session.Instance.IsOpen;
        question.Active = !waiting.Active;
        shownName.Text = name.Text;
        alone = 0;
        if (question.Active)
            World.Pages.BeginAt(open);
    }
}
