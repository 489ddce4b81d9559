using System.Globalization;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>The score floats above the player and follows softly. For large words it makes room.</summary>
public sealed class FloatingScore : Component
{
    private const float Height = 4.2f,
        Speed = 6;

    /// <summary>By which it fades away and comes back, in a step.</summary>
    private const float Fading = 0.12f;

    /// <summary>Steps after which no more words follow.</summary>
    private const int PauseAfterWords = 40;

    private readonly WorldText score = new("")
    {
        Height = 1.7f,
        OutlineWidth = 0.14f,
        Order = 60,
        Alpha = 0,
    };
    private Fighter followed = null!;
    private int stepsSinceWords;

    public SceneObject Build(Fighter player)
    {
        followed = player;
        return new("Score", at: player.OverHead(Height)) { score, this };
    }

    public void Show(int points)
    {
        score.Text = points.ToString(CultureInfo.InvariantCulture);
        if (score.OrNone() == null || followed == null)
            return;
        Object.LocalScale = new(1.5f);
        Object.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }

    /// <summary>What was gained just now rises from where it was, and is gone.</summary>
    public static void Rise(string gain, Vector2 from)
    {
        var word = World.Current.Spawn(
            new SceneObject("Gain", at: from)
            {
                new WorldText(gain)
                {
                    Height = 1.5f,
                    OutlineWidth = 0.16f,
                    Order = 60,
                    Tint = Hue.Amber.Light,
                },
            }
        );
        word.MoveTo(from + new Vector2(0, 2.4f), 0.7f).Ease(Ease.OutCubic);
        word.ScaleTo(0, 0.2f).After(0.8f).Then(() => word.Destroy());
    }

    /// <summary>Then it stands among the figures of the run.</summary>
    protected override void OnStart() => Referee.Instance!.Decided.Add(() => Object.Active = false);

    protected override void OnStep()
    {
        stepsSinceWords = Banners.Instance is { HasWordsAbove: true } ? 0 : stepsSinceWords + 1;
        score.Alpha += stepsSinceWords > PauseAfterWords ? Fading : -Fading;
        if (followed.IsAlive())
            Object.Position += (followed.OverHead(Height * HealthBar.Scale) - Object.Position) * Speed * World.Time.Step;
    }
}
