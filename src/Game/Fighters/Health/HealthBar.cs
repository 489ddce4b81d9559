namespace Brivo.Fighters;

/// <summary>The health bar above a fighter. A blow shows everybody's for a moment, so that one can compare them.</summary>
public sealed class HealthBar : Component
{
    private const float Length = 2.6f,
        Thickness = 0.48f,
        Frame = 0.14f;
    private const float Above = 1.5f;

    /// <summary>From the bar up to the caption.</summary>
    private const float CaptionHeight = 0.68f;

    /// <summary>How fast bars that would lie over each other move apart.</summary>
    private const float Swerve = 10;

    /// <summary>How fast the caption gives way to a weapon that is waved.</summary>
    private const float Dodge = 3;

    private const float FarthestAside = 3.8f,
        GapToWeapon = 0.2f;

    /// <summary>The share of the room that it keeps for a second after the weapon has left it: what is waved comes back.</summary>
    private const float Kept = 0.9f;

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

    /// <summary>What the fighter waves over his head.</summary>
    private IReadOnlyList<Sprite> waved = [];

    /// <summary>How far that has lately driven the caption to the left, and to the right.</summary>
    private (float Left, float Right) driven;

    /// <summary>How much larger than life marks over fighters are, in the picture as it is now.</summary>
    public static float Scale => Math.Max(1, (World.Current.Stage.Camera?.Size ?? 0) / Near);

    public required Health Health { get; init; }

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

    /// <summary>From now on the caption leaves room for what the fighter waves over his head.</summary>
    public void KeepClearOf(IReadOnlyList<Sprite> weapon) => waved = weapon;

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
        shown += (Math.Clamp(Health.Amount / fullHealth, 0, 1) - shown) * Math.Min(1, 12 * World.Time.Delta);
        var (room, speed) = waved.Count > 0 ? (RoomForWeapon(), Dodge) : (RoomForOthers(), Swerve);
        aside += (room - aside) * Math.Min(1, speed * World.Time.Delta);
        Object.Position = Health.Fighter.OverHead(Above) + new Vector2(aside, 0);
        Object.LocalScale = new Vector2(Scale);
        fill.At = new((shown - 1) * Length / 2, 0);
        fill.Size = new(Length * shown, Thickness);
    }

    /// <summary>The way to the nearer side on which the caption touches no part of the weapon.</summary>
    private float RoomForWeapon()
    {
        var words = Area.Around(Health.Fighter.OverHead(Above) + new Vector2(0, CaptionHeight * Scale), caption.Size).Grow(GapToWeapon);
        var kept = MathF.Pow(Kept, World.Time.Delta);
        driven = (Math.Min(driven.Left * kept, Way(-1)), Math.Max(driven.Right * kept, Way(1)));
        // It stays on its side while the other isn't much nearer.
        var isNearer = -driven.Left < driven.Right + (aside < 0 ? 1 : -1);
        return Math.Clamp(isNearer ? driven.Left : driven.Right, -FarthestAside, FarthestAside);

        float Way(int side)
        {
            var way = 0f;
            // Past one part it may come to another, of the other hand's.
            for (var look = 0; look < 3 * waved.Count; look++)
                if (waved[look % waved.Count] is var part && part.IsAlive() && part.Extent is var area && area.Touches(words.Move(way, 0)))
                    way = side < 0 ? area.Left - words.Right : area.Right - words.Left;
            return way;
        }
    }

    /// <summary>How far it has to go aside so that no other bar lies over it.</summary>
    private float RoomForOthers()
    {
        var (own, room) = (Health.Fighter.OverHead(Above), 0f);
        if (!back.Enabled)
            return 0;
        foreach (var other in Brawl.Here.Living)
        {
            var way = own - other.OverHead(Above);
            var overlap = (Length + 2 * Frame) * Scale - MathF.Abs(way.X);
            if (other != Health.Fighter && overlap > 0 && MathF.Abs(way.Y) < 2 * Thickness * Scale)
                room += (way.X < 0 ? -overlap : overlap) / 2;
        }
        return room;
    }
}
