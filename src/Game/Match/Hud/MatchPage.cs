using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>What lies over a match: banners, the pause, and at the end the gains and the ways on.</summary>
public static class MatchPage
{
    public static SceneObject Build(MatchRecord match)
    {
        var game = match.Game;
        MatchButtons buttons = null!;
        List<SceneObject> ways = [SmallButton(Hue.Green, Texts.Resume, () => buttons.Resume()).Sized(320, 76)];
        if (game.Restart != "")
            ways.Add(SmallButton(Hue.Amber, game.Restart, () => buttons.Restart()).Sized(320, 76));
        if (MatchButtons.HasMenu)
            ways.Add(SmallButton(Hue.Red, Texts.LeaveMatch, () => buttons.GoHome()).Sized(320, 76));
        var height = 110 + 90 * ways.Count;
        if (
            match is { People: 1, Here: null }
            && game is { TeachesControls: false, HowToSteer: null }
            && GameServices.Instance.Settings.OffersButtons
        )
        {
            height += 74;
            ways.Add(Setting(Texts.StickAndButtons, Switch().As(out Toggle toggle)).Sized(380, 60));
            toggle.On = match.LineUp.Any(static entrant => entrant is { HasButtons: true });
            toggle.Changed.Add(has => buttons.GiveButtons(has));
        }
        if (game.LostByLeaving(match) is { } loss)
        {
            height += 80;
            ways.Add(new("Loss") { new Place(380, 66), new Label(loss, Words(22)) });
        }
        if (game.ShowsWins)
        {
            height += (int)Standings.Height;
            ways.Insert(0, new Standings().Build());
        }
        var pause = PopUp(Hue.Purple, Texts.Pause, 460, height, Down(14, ways).At(Anchor.Middle, 0, -14)).As(out PopUp panel);
        var cover = new Group { Solid = false };
        buttons = new MatchButtons { Cover = cover, PausePanel = panel };
        buttons.PauseButton = RoundButton("icon-pause", buttons.Pause)
            .At(Anchor.TopRight, -32, -20)
            .InTall(Anchor.TopRight, -32, -24, 1.5f)
            .Back();
        return new("Match page")
        {
            new Page { Walked = false },
            buttons,
            FrameRate(),
            game is { ShowsWins: true, WinsStandAside: true } ? [Standings.Aside()] : Array.Empty<SceneObject>(),
            buttons.PauseButton,
            new SceneObject("Banners")
            {
                Place.Fill(),
                new Group { Solid = false },
                new Banners(),
            },
            new EndScreen { Buttons = buttons }.Build(),
            pause,
            new SceneObject("Cover") { Place.Fill(), cover, new Plate(Hue.Ink, 0) },
        };
    }

    private static SceneObject FrameRate()
    {
        var label = Text("", Words(22)).At(Anchor.Top, 0, -8).InTall(Anchor.Top, 0, -12, 1.6f);
        label.Add(new FrameRate());
        return LocalProfile.Instance.ShowsFrameRate.Value ? label : label.Hidden();
    }
}
