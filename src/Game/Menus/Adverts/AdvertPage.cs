using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Covers everything with a fight while the seconds run down.</summary>
public sealed class AdvertPage : Component
{
    private const float Seconds = 10;

    private readonly int shown;
    private readonly Action<AdvertEnd> done;
    private readonly WorldView fight = new();
    private readonly Label name = new("", Words(64) with { Align = Align.Left }),
        rest = new("", Words(40));
    private readonly SceneObject offer;
    private double start;

    /// <param name="weapon">The number of the one that is shown; 0 is any that the player hasn't got.</param>
    public AdvertPage(int weapon, Action<AdvertEnd> done)
    {
        (shown, this.done) = (weapon, done);
        _ = new SceneObject("Advert")
        {
            this,
            new Page(),
            new Group { Modal = true },
            new SceneObject("Fight")
            {
                Place.Fill(),
                new Plate(Hue.Ink, 0) { Solid = true },
                fight,
            },
            Down(
                    -8,
                    new SceneObject("Weapon") { new Place(700, 80), name },
                    new SceneObject("Offer")
                    {
                        new Place(700, 40),
                        new Label(Texts.StillToWin, Words(28) with { Align = Align.Left, Colour = Hue.Amber.Light }),
                    }.As(out offer)
                )
                .At(Anchor.BottomLeft, 56, 40)
                .InTall(Anchor.BottomLeft, 70, 60, 1.8f),
            new SceneObject("Seconds") { new Place(72, 72), new Disc(Hue.Night), rest }
                .At(Anchor.TopLeft, 40, -36)
                .InTall(Anchor.TopLeft, 40, -36, 1.6f),
            RoundButton("icon-close", () => End(AdvertEnd.Closed), Hue.Red)
                .At(Anchor.TopRight, -40, -36)
                .InTall(Anchor.TopRight, -40, -36, 1.6f)
                .Back(),
        };
    }

    protected override void OnStart()
    {
        start = World.Time.Real;
        var wished = Weapon.All.Where(static weapon => !LocalProfile.Instance.Unlocks.Weapons[weapon.Number - 1]).ToArray();
        var weapon = Weapon.Find(shown) ?? World.EffectRandom.Pick(wished is [] ? [.. Weapon.All] : wished);
        (name.Text, offer.Active) = (weapon.Title, wished is not []);
        var (seed, draw) = (World.EffectRandom.Seed(), Weapon.All.Select(static one => one.Number).ToArray());
        fight.Show(() =>
            LiveMatch.Of(
                GamePlan.The<Games.Duel>(),
                seed,
                match =>
                    match.ForAll(one =>
                        one.Team == 0 ? one with { Kind = 3, Weapons = [weapon.Number] } : one with { Kind = 1, Weapons = [0] }
                    ) with
                    {
                        RandomWeapons = draw,
                    }
            )
        );
    }

    protected override void OnFrame()
    {
        var left = start + Seconds - World.Time.Real;
        rest.Text = $"{Math.Max(1, Math.Ceiling(left)):0}";
        if (left <= 0)
            End(AdvertEnd.Watched);
    }

    private void End(AdvertEnd end)
    {
        Object.Destroy();
        done(end);
    }
}
