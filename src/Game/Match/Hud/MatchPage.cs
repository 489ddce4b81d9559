using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>What lies over a match: banners, the pause, and at the end the gains and the ways on.</summary>
public static class MatchPage
{
    public static SceneObject Build(GamePlan game)
    {
        inGameManag manager = null!;
        List<SceneObject> ways =
        [
            SmallButton(Hue.Green, Texts.Resume, () => manager.ResumeG()).Sized(280, 76),
            SmallButton(Hue.Amber, game.Restart, () => manager.Restart()).Sized(280, 76),
        ];
        if (inGameManag.HasMenu)
            ways.Add(SmallButton(Hue.Red, Texts.LeaveMatch, () => manager.HomeG()).Sized(280, 76));
        var height = 110 + 90 * ways.Count;
        if (game.ShowsWins)
        {
            height += (int)Standings.Height;
            ways.Insert(0, new Standings().Build());
        }
        var pause = PopUp(Hue.Purple, Texts.Pause, 420, height, Down(14, ways).At(Anchor.Middle, 0, -14)).As(out PopUp panel);
        var cover = new Group { Solid = false };
        manager = new inGameManag { Cover = cover, PausePanel = panel };
        manager.Pause = RoundButton("icon-pause", manager.PauseG).At(Anchor.TopRight, -32, -20).Back();
        var comfort = new S_RewardWeapon(manager);
        return new("Match page")
        {
            new Page { Walked = false }, manager, FrameRate(),
            manager.Pause,
            new SceneObject("Banners") { Place.Fill(), new Group { Solid = false }, new Banners() },
            new EndScreen { Manager = manager, Comfort = comfort }.Build(),
            comfort.Build(),
            pause,
            new SceneObject("Cover") { Place.Fill(), cover, new Plate(Hue.Ink, 0) },
        };
    }

    private static SceneObject FrameRate()
    {
        var label = Text("", Words(22)).At(Anchor.Top, 0, -8);
        label.Add(new framePers());
        return World.Current.Preferences.GetInt(StoreKey.ShowFrameRate) == 0 ? label.Hidden() : label;
    }
}
