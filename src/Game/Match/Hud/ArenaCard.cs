using Brivo.Arena;
using Brivo.Kit;

namespace Brivo.Match;

/// <summary>A button with an arena in it, small and alive.</summary>
public static class ArenaCard
{
    /// <param name="arena">None is a random one, or one that isn't built yet.</param>
    /// <param name="icon">What there is instead of it.</param>
    public static SceneObject Build(ArenaPlan? arena, string text, Hue hue, Action choose, string icon = "icon-dice") =>
        Build(
            arena == null ? Widgets.Picture(icon, 90, 90).At(Anchor.Middle, 0, 10) : Alive(() => ArenaPicture.Of(arena)),
            text,
            hue,
            choose
        );

    /// <summary>One where the game is played.</summary>
    public static SceneObject Build(GamePlan game, ArenaPlan arena, string text, Hue hue, Action choose)
    {
        var seed = World.Current.EffectRandom.Seed();
        return Build(Alive(() => LiveMatch.Of(game, seed, match => match with { Arena = arena })), text, hue, choose);
    }

    private static SceneObject Build(SceneObject picture, string text, Hue hue, Action choose)
    {
        var slab = new Slab(hue, 20, 0.7f);
        return new(text)
        {
            new Place(250, 172),
            Widgets.Click(choose),
            slab,
            slab.Content(
                picture,
                new("Name")
                {
                    Place.Wide(Anchor.Bottom, 2, 48, 8),
                    new Label(text, Widgets.Words(21)) { Wraps = true },
                }
            ),
        };
    }

    private static SceneObject Alive(Func<World> build)
    {
        var vista = new WorldView();
        vista.Show(build);
        return new("Picture") { Place.Fill(3), vista };
    }
}
