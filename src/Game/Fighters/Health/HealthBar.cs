using System.Globalization;

namespace Brivo.Fighters;

/// <summary>The small health bar above a fighter, shown as long as his health isn't full.</summary>
public sealed class HealthBar : Component
{
    private const float Length = 2.2f;
    private const float Above = 1.35f;

    /// <summary>Half the height of a picture from which on it grows with the picture, so that it is read from any distance.</summary>
    private const float Near = 11;

    private readonly Sprite back = new("bar-back") { SortLayer = 20 };
    private readonly Sprite fill = new("bar-fill") { SortLayer = 20, Order = 1 };
    private readonly WorldText caption = new("")
    {
        SortLayer = 20,
        Height = 0.95f,
        OutlineWidth = 0.2f,
    };

    private float shown = 1;

    /// <summary>How much larger than life marks over fighters are, in the picture as it is now.</summary>
    public static float Scale => Math.Max(1, (World.Current.Stage.Camera?.Size ?? 0) / Near);

    public required Health Health { get; init; }

    /// <summary>What a full bar means: whoever starts with less has a full bar too.</summary>
    public float FullHealth { get; private set; } = 1;

    /// <summary>The share of the bar that is full.</summary>
    public float FilledShare => Math.Clamp(Health.Amount / FullHealth, 0, 1);

    /// <summary>The bar of a fighter, to be put under it.</summary>
    public static SceneObject Build(Health fighter)
    {
        var bar = new HealthBar { Health = fighter };
        fighter.Bar = bar;
        return new("Health bar")
        {
            bar,
            bar.back,
            bar.fill,
            new SceneObject("Score", at: new(0, 0.62f)) { bar.caption },
        };
    }

    protected override void OnStart()
    {
        Show(false);
        FullHealth = Health.Amount > 0 ? Health.Amount : 1;
        fill.Tint = caption.Tint = Health.Fighter.MarkColour;
    }

    /// <summary>What stands over the fighter: the rounds that he has won, or who plays him, where his colour doesn't tell.</summary>
    public void Caption(string text, float height = 0.95f) => (caption.Text, caption.Height) = (text, height);

    /// <summary>Called when the fighter's health has changed.</summary>
    public void Refresh()
    {
        Show(Brawl.Here.Rules.ShowsHealth && FilledShare < 1);
    }

    protected override void OnStep()
    {
        if (Health.IsDead)
            Object.Active = false;
    }

    protected override void OnLateFrame()
    {
        shown += (FilledShare - shown) * Math.Min(1, 12 * World.Time.Delta);
        Object.Position = Health.Fighter.OverHead(Above);
        Object.LocalScale = new Vector2(Scale);
        fill.At = new((shown - 1) * Length / 2, 0);
        fill.Size = new(Length * shown, 0.24f);
    }

    private void Show(bool visible) => back.Enabled = fill.Enabled = visible;
}
