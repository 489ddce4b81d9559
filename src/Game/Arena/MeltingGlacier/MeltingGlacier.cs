namespace Brivo.Arena;

/// <summary>A mountain of ice in the sea that melts away under the fight from its top down, until only floes are left.</summary>
public sealed class MeltingGlacier() : ArenaPlan(10, "Melting Glacier", "Sông băng tan")
{
    private const float Surface = -1,
        Terrace = 2.6f,
        Summit = 2.2f,
        Crest = 9;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-8.7f, Terrace), new(8.7f, Terrace), new(-22, Crest), new(22, Crest)];

    public override Sky Sky { get; } = new(new(0.066f, 0.294f, 1), Color.White);

    public override Limits Limits { get; } = new() { Ceiling = 65 };

    public override bool IsForTwoDevices => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Distant("glacier-sun", new(-5.5f, 6.5f), speed: 0.99f),
            Scenery.Ridge("glacier-far", foot: -2.4f, height: 5.2f, speed: 0.95f, Color.White),
            Scenery.Ridge("glacier-sea", foot: -14.3f, height: 12, speed: 0.95f, Color.White),
            Scenery.Ridge("glacier-bergs", foot: -3.6f, height: 4.6f, speed: 0.9f, Color.White),
            Mountain(),
            Ice.Floe(-6, 6, 0),
            Ice.Floe(-14.6f, -7.2f, 0),
            Ice.Floe(7.2f, 14.6f, 0),
            DriftIce.Build(-17.1f, -0.2f),
            DriftIce.Build(17.1f, -0.2f),
            IceSea.Build(Surface),
            Penguins.Build(1.4f),
            Scenery.Drift("glacier-flake", size: 0.35f, angle: -150, speed: 3),
        };

    private static SceneObject Mountain()
    {
        var melting = new VanishingPlatforms
        {
            Groups =
            [
                [Ice.Block(-7.6f, -4.2f, Terrace, 0.2f, Summit), Ice.Block(4.2f, 7.6f, Terrace, Summit, 0.2f)],
                [
                    Spired(Ice.Block(-4.2f, -1.8f, Terrace, Summit, Summit), -0.6f, 4.6f, 7),
                    Spired(Ice.Block(1.8f, 4.2f, Terrace, Summit, Summit), 0.8f, -4.4f, 6.4f),
                ],
                [Spired(Ice.Block(-1.8f, 1.8f, Terrace, Summit, Summit), 0, 6.6f, 10.4f)],
                [Ice.Block(-14.6f, -9.8f, 0, 0.2f, Terrace), Ice.Block(9.8f, 14.6f, 0, Terrace, 0.2f)],
                [
                    Spired(Ice.Block(-9.8f, -3.6f, 0, Terrace, Terrace), -1.4f, 5.8f, 8),
                    Spired(Ice.Block(3.6f, 9.8f, 0, Terrace, Terrace), 1.6f, -6.2f, 8.8f),
                ],
                [Ice.Block(-3.6f, 3.6f, 0, Terrace, Terrace)],
                [FrozenWave.Build(-22.7f, Crest, 1), FrozenWave.Build(22.7f, Crest, -1)],
            ],
            LastGroups =
            [
                [Ice.Floe(-27.4f, -19.6f, 0), Ice.Floe(19.6f, 27.4f, 0)],
                [IceCore.Build(-2.6f, 2.6f, 0, 1)],
            ],
        };
        return new("Mountain") { melting, melting.Groups.Concat(melting.LastGroups).SelectMany(static group => group) };
    }

    /// <summary>Puts spires behind a block, which melt with it.</summary>
    /// <param name="width">Below 0 mirrors them.</param>
    private static SceneObject Spired(SceneObject block, float x, float width, float height)
    {
        block.Add(
            new Sprite("ice-spires")
            {
                At = new(x, height / 2),
                Size = new(MathF.Abs(width), height),
                FlipX = width < 0,
                Order = -150,
            }
        );
        return block;
    }
}
