using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Net;

/// <summary>Says whom one waits for while the fight rests because the other device isn't heard.</summary>
public sealed class CutOffSign : Component
{
    /// <summary>Seconds in which it comes and goes. Whoever was away himself hears the other one again before he can read it.</summary>
    private const float Fade = 0.3f;

    private readonly Group all = new() { Alpha = 0, Solid = false };
    private readonly SceneObject sign;
    private DuelLink link = null!;

    public CutOffSign() =>
        sign = new("Sign")
        {
            Place.Fill(),
            all,
            new Plate(Hue.Ink.Fade(0.5f), 0),
            Down(12, Text(NetTexts.Waiting, Words(40)), Text(NetTexts.NotHeard, Plain(24)))
                .At(Anchor.Middle, 0, 130)
                .InTall(Anchor.Middle, 0, 220, 1.6f),
        };

    /// <summary>It lies over the fight and all that is pressed there.</summary>
    public static SceneObject Build()
    {
        var cutOff = new CutOffSign();
        return new("Cut off")
        {
            new Page { Walked = false },
            cutOff,
            cutOff.sign,
        };
    }

    protected override void OnStart() => link = World.Find<DuelLink>()!;

    /// <summary>In a pause one reads whose that is.</summary>
    protected override void OnFrame()
    {
        all.Alpha += (link.IsCutOff && World.Time.Scale > 0 ? 1 : -1) * World.Time.RealDelta / Fade;
        sign.Active = all.Alpha > 0;
    }
}
