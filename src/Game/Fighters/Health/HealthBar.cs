namespace Brivo.Fighters;

/// <summary>The health bar above a fighter. A blow shows everybody's for a moment, so that one can compare them.</summary>
public sealed class HealthBar : Component
{
    private const float Length = 2.6f,
        Thickness = 0.48f,
        Frame = 0.14f;
    private const float Above = 1.5f;

    /// <summary>The share that is seen of it at least: whoever has an empty bar is dead.</summary>
    private const float Least = 0.05f;

    /// <summary>From the bar up to the caption.</summary>
    private const float CaptionHeight = 0.68f;

    /// <summary>How fast bars that would lie over each other move apart.</summary>
    private const float Swerve = 10;

    /// <summary>From the middle of a winner to the caption beside him.</summary>
    private const float Beside = 1;

    /// <summary>Half the height of a picture from which on it grows with the picture, so that it is read from any distance.</summary>
    private const float Near = 11;

    private readonly Sprite back = new("bar-back") { SortLayer = 20, Size = new(Length + Frame, Thickness + Frame) };
    private readonly Sprite fill = new("bar-fill") { SortLayer = 20, Order = 1 };
    private readonly WorldText caption = new("")
    {
        SortLayer = 20,
        Height = 0.6f,
        OutlineWidth = 0.2f,
    };

    /// <summary>The share that is seen, which follows the true one.</summary>
    private float shown = 1;

    /// <summary>What a full bar means: whoever starts with less has a full bar too.</summary>
    private float fullHealth = 1;

    /// <summary>The health at the last refresh.</summary>
    private float lastAmount;

    /// <summary>How far it stands beside the head, to leave room for another.</summary>
    private float aside;

    /// <summary>How much larger than life marks over fighters are, in the picture as it is now.</summary>
    public static float Scale => Math.Max(1, (World.Current.Stage.Camera?.Size ?? 0) / Near);

    public required Health Health { get; init; }

    /// <summary>He waves over his head whatever he holds, so the caption stands beside his hips.</summary>
    public bool IsWavedOver { get; set; }

    /// <summary>Of what is seen over the fighter now; 0: nothing is.</summary>
    private float Width => Math.Max(back.Enabled ? Length : 0, IsWavedOver ? 0 : caption.Size.X / Scale);

    /// <summary>All that is seen of it, to be put under its fighter.</summary>
    public SceneObject Build() =>
        new("Health bar")
        {
            this,
            back,
            fill,
            new SceneObject("Score", at: new(0, CaptionHeight)) { caption },
        };

    protected override void OnStart()
    {
        fullHealth = lastAmount = Health.Amount > 0 ? Health.Amount : 1;
        fill.Tint = caption.Tint = Health.Fighter.MarkColour;
        back.Enabled = fill.Enabled = false;
    }

    /// <summary>What stands over the fighter: the rounds that he has won, or who plays him, where his colour doesn't tell.</summary>
    public void Caption(string text) => caption.Text = text;

    /// <summary>Called when the fighter's health may have changed.</summary>
    public void Refresh()
    {
        if (Health.Amount != lastAmount)
            Brawl.Here.ShowHealth();
        lastAmount = Health.Amount;
    }

    protected override void OnStep()
    {
        if (Health.IsDead)
            Object.Active = false;
        back.Enabled = fill.Enabled = Brawl.Here.IsHealthShown;
    }

    protected override void OnLateFrame()
    {
        shown += (Math.Clamp(Health.Amount / fullHealth, Least, 1) - shown) * Math.Min(1, 12 * World.Time.Delta);
        var share = Math.Min(1, Swerve * World.Time.Delta);
        aside += (RoomForOthers() - aside) * share;
        Object.Position = Health.Fighter.OverHead(Above) + new Vector2(aside, 0);
        Object.LocalScale = new Vector2(Scale);
        if (IsWavedOver)
        {
            var (words, size) = (caption.Object, Health.Fighter.Object.Scale.Y);
            words.Position = Vector2.Lerp(
                words.Position,
                Health.Fighter.Belly.Position + new Vector2(Beside * size + caption.Size.X / 2, 0),
                share
            );
        }
        fill.At = new((shown - 1) * Length / 2, 0);
        fill.Size = new(Length * shown, Thickness);
    }

    /// <summary>How far it has to go aside so that nothing lies over it that others have over their heads.</summary>
    private float RoomForOthers()
    {
        var (own, room) = (Health.Fighter.OverHead(Above), 0f);
        if (Width == 0)
            return 0;
        foreach (var other in Brawl.Here.Living)
        {
            var (way, width) = (own - other.OverHead(Above), other.Health.Bar.Width);
            var overlap = ((Width + width) / 2 + 2 * Frame) * Scale - MathF.Abs(way.X);
            if (other != Health.Fighter && width > 0 && overlap > 0 && MathF.Abs(way.Y) < 2 * Thickness * Scale)
                room += (way.X < 0 ? -overlap : overlap) / 2;
        }
        return room;
    }
}
