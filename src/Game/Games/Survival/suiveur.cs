using System.Globalization;
using Brivo.Fighter;

namespace Brivo.Games;

/// <summary>The score floats above the player and follows softly.</summary>
public sealed class suiveur : Component
{
    private const float delay = 4.2f, speed = 6;

    private readonly WorldText score = new("") { Height = 1.7f, OutlineWidth = 0.14f, Order = 60 };
    private PlayerDirection Joueur = null!;

    public SceneObject Build(PlayerDirection player)
    {
        Joueur = player;
        return new("Score", at: player.OverHead(delay)) { score, this };
    }

    public void Show(int points)
    {
        score.Text = points.ToString(CultureInfo.InvariantCulture);
        if (score.OrNone() == null || Joueur == null)
            return;
        Object.LocalScale = new(1.5f);
        Object.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }

    protected override void OnStep()
    {
        if (Joueur.IsAlive())
            Object.Position += (Joueur.OverHead(delay) - Object.Position) * speed * World.Time.Step;
    }
}
