using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Lanterns that take the colour of the team whose weapon touched them last. When all have the same, they go out, and the phoenix comes for that team.</summary>
public sealed class Lanterns : Component
{
    private const float SecondsDark = 6,
        LeastSecondsInColour = 0.4f;

    private static readonly Clip[] Lit =
    [
        new("lantern low", s => s.Metal(0.9f, 392).Volume(0.7f).And.Noise(0.2f).Band(900, 2400).Rise(0.05f).Volume(0.4f)),
        new("lantern", s => s.Metal(0.9f, 523).Volume(0.7f).And.Noise(0.2f).Band(900, 2400).Rise(0.05f).Volume(0.4f)),
        new("lantern high", s => s.Metal(0.9f, 659).Volume(0.7f).And.Noise(0.2f).Band(900, 2400).Rise(0.05f).Volume(0.4f)),
    ];

    private readonly int?[] teams = new int?[Lit.Length];
    private readonly double[] since = new double[Lit.Length];
    private double rested;

    public required SceneObject[] Lights { get; init; }

    public required Phoenix Phoenix { get; init; }

    public static SceneObject Build(params Vector2[] places)
    {
        var phoenix = Phoenix.Build();
        SceneObject[] lights =
        [
            .. places.Select(
                (place, i) =>
                    new SceneObject("Light", Layer.Loose, place)
                    {
                        new Circle(1.7f) { IsTrigger = true },
                        new Sprite("gate-glow") { Order = -1, Alpha = 0 },
                        new Lantern(i),
                    }
            ),
        ];
        return new("Lanterns")
        {
            new Lanterns { Lights = lights, Phoenix = phoenix.Need<Phoenix>() },
            lights,
            phoenix,
        };
    }

    private void Light(int number, int team)
    {
        var now = World.Time.Now;
        if (now < rested || teams[number] == team || now < since[number] + LeastSecondsInColour)
            return;
        (teams[number], since[number]) = (team, now);
        var glow = Lights[number].Need<Sprite>();
        glow.Tint = TeamColour.Bright[team];
        Lights[number].LocalScale = new(1.8f);
        Lights[number].ScaleTo(1, 0.4f);
        Lights[number].PlaySound(Lit[Array.FindAll(teams, one => one == team).Length - 1], 0.5f);
        if (!Array.TrueForAll(teams, one => one == team))
            return;
        rested = now + SecondsDark;
        Array.Clear(teams);
        foreach (var light in Lights)
            light.Need<Sprite>().FadeTo(0, SecondsDark / 2);
        Phoenix.Come(team);
    }

    /// <summary>Feels the weapons at one of them.</summary>
    private sealed class Lantern(int number) : Component
    {
        protected override void OnTriggerBegin(Collider other)
        {
            if (other.Object.Tag == Tags.WeaponPart && Layer.TeamOf(other.Object.Layer) is >= 0 and var team)
                Object.GetAbove<Lanterns>()!.Light(number, team);
        }
    }
}
