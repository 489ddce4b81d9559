using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>The five bosses of a series side by side, with their weapons: the beaten ones lie in the dark, the next one stands forward.</summary>
internal sealed class BossRow : Component
{
    private const float Apart = 4.8f;

    /// <summary>Of the size in which they fight.</summary>
    private const float DrawnSize = 0.8f;

    /// <summary>How much larger the next one is.</summary>
    private const float Forward = 1.25f;

    /// <summary>How much smaller the others are.</summary>
    private const float Back = 0.85f;

    /// <summary>So large they fit into the picture, hats included.</summary>
    private const float Largest = 1.15f;

    /// <summary>From the middle of his column, so that his weapon has room before him.</summary>
    private const float Aside = 0.9f;

    private Fighter fighter = null!;

    /// <summary>Where he points.</summary>
    private Vector2 aim;

    /// <param name="next">The place of the next one, 0 to 4.</param>
    public static World Of(int series, int next)
    {
        var world = new World();
        Layer.Apply(world.Physics.Layers);
        using var visit = world.Enter();
        world.Spawn(
            new SceneObject("Camera", at: new(0, 2.9f))
            {
                new Camera { Size = 4.6f, Background = Colours.Hex(0x2a1d52) },
            }
        );
        world.Spawn(new SceneObject("Ground", Layer.Ground, new(0, -1), tag: Tags.Ground) { new Box(200, 2) });
        world.Spawn(
            new SceneObject("Floor", at: new(0, -4))
            {
                new Sprite("white")
                {
                    Size = new(60, 8),
                    Tint = Colours.Hex(0x1a1236),
                    SortLayer = -5,
                },
            }
        );
        for (var place = 0; place < BossSeries.FightCount; place++)
            Stand(world, new(series * BossSeries.FightCount + place), next);
        return world;
    }

    protected override void OnCreate() => fighter = Object.Need<Fighter>();

    protected override void OnStep()
    {
        fighter.Crouch = 0.5f;
        Truce.Point(fighter, (aim + new Vector2(0, 0.1f * MathF.Sin((float)World.Time.Now * 1.6f + fighter.Chest.Position.X))).Unit());
    }

    private static void Stand(World world, BossFight fight, int next)
    {
        var place = fight.Place;
        var size = Math.Min(Largest, DrawnSize * (place == next ? Forward : Back) * MathF.Sqrt(fight.Boss.Size / Boss.Usual));
        // All weapons stay in the picture: the larger he is, the lower he holds his, and the last one points back over those who are beaten.
        var aim = new Vector2(place == next && place == BossSeries.FightCount - 1 ? -1 : 1, 2.3f - 1.8f * size);
        var body = FighterTemplate.Build(place % 4);
        body.LocalScale = new(size);
        body.Add(new BossRow { aim = aim });
        world.Spawn(body, new Vector2((place - 2) * Apart - Aside * aim.X, FighterTemplate.HipHeight * size));
        var boss = body.Need<Fighter>();
        boss.JoinTeam(Bosses.BossSlot, kind: 1);
        Dresser.Dress(boss, fight.Outfit with { Outline = place == next ? 2 : 1 }, byTeam: false);
        for (var limb = 0; limb < fight.Boss.Weapons.Length; limb++)
            Weapon.Find((int)fight.Boss.Weapons[limb])?.GiveTo(boss, limb);
        Truce.Keep(boss);
        foreach (var drawing in body.GetAllBelow<Visual>(withInactive: true))
        {
            // No neighbour's weapon hides whoever is next.
            if (place != next)
                drawing.SortLayer--;
            if (place < next)
                drawing.Tint = Colours.Blend(drawing.Tint, Colours.Hex(0x2a1d52), 0.75f);
        }
    }
}
