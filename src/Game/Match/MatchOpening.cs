using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>Sets a match up: brings the arena in and lets the fighters go when it stands.</summary>
public sealed class MatchOpening : Component
{
    /// <summary>Steps until the fighters stand on their own feet, at the earliest.</summary>
    private int stepsToStand = 6;
    private bool stands;

    /// <summary>That of the running match.</summary>
    public static MatchOpening? Instance => World.Current.Shared<MatchOpening>();

    /// <summary>The fighter of each slot; none where the slot is empty.</summary>
    public required SceneObject?[] Players { get; init; }

    public required ArenaPlan Arena { get; set; }

    public required Backdrop Backdrop { get; init; }

    /// <summary>That of the match: it sows the chance of everything in the arena.</summary>
    public required ulong Seed { get; init; }

    /// <summary>Steps until the fighters hear their players.</summary>
    public required int StepsToGo { get; set; }

    /// <summary>Somebody else isn't ready yet: nothing begins.</summary>
    public bool Waits { get; set; }

    /// <summary>The fighters hear their players.</summary>
    public bool HasBegun { get; private set; }

    public bool IsArenaReady { get; private set; }

    /// <summary>All that stands and moves in the arena, once that is there.</summary>
    public SceneObject? Ground { get; private set; }

    private IEnumerable<Fighter> Present =>
        Players.Where(static player => player.IsAlive()).Select(static player => player!.Need<Fighter>());

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        Brawl.Here.IsAhead = true;
        if (!Brawl.Here.Rules.HasGravity)
            World.Physics.Gravity = Vector2.Zero;
        foreach (var fighter in Present)
        {
            fighter.TakeStick(this);
            foreach (var part in fighter.Object.GetAllBelow<Body>())
                part.Hold(this, Holds.All);
        }
        LoadArena();
    }

    protected override void OnStep()
    {
        if (Waits)
            return;
        (stepsToStand, StepsToGo) = (stepsToStand - 1, StepsToGo - 1);
        if (!stands && stepsToStand <= 0 && IsArenaReady)
            Stand();
        if (!stands || StepsToGo > 0)
            return;
        foreach (var fighter in Present)
        {
            fighter.Nudge(Vector2.Zero);
            fighter.Controls.GiveBack(this);
        }
        HasBegun = true;
        Brawl.Here.IsAhead = false;
        Enabled = false;
    }

    private void LoadArena()
    {
        Backdrop.Show(Arena.Sky, Arena.Limits);
        World.Assets.Load(Arena.Name, BuildArena, OnArenaLoaded);
    }

    /// <summary>Lets the fighters go: they stand, and point their weapons at each other.</summary>
    private void Stand()
    {
        stands = true;
        var middle = Present.Average(static fighter => fighter.Chest.Position.X);
        foreach (var fighter in Present)
        {
            foreach (var part in fighter.Object.GetAllBelow<Body>())
                part.LetGo(this);
            fighter.Nudge(Fighter.OnGuard(middle - fighter.Chest.Position.X));
        }
    }

    private SceneObject BuildArena()
    {
        if (Arena.IsCrowded)
            throw new InvalidOperationException("Too much lies in one place.");
        var arena = Arena.Build();
        arena.Sow(Seed);
        // From −10 down it lies behind all fighters, who take up the orders between that and 0.
        foreach (var drawing in arena.GetAllBelow<Visual>(withInactive: true))
            if (drawing is { SortLayer: 0, Order: <= -10 })
                drawing.Order += FighterTemplate.Behind;
        return arena;
    }

    private void OnArenaLoaded(SceneObject? arena)
    {
        if (arena != null)
        {
            // What lies about lives where the fight is run.
            foreach (var piece in arena.Tree())
                piece.Elsewhere = Brawl.Here.Object.Elsewhere && piece.Get<Body>() is { Kind: BodyKind.Dynamic };
            Ground = Spawn(arena, arena.Position);
        }
        else if (Arena.Number != Arenas.Safe)
        {
            Banners.Note(Arena.IsCrowded ? Texts.Crowded : Texts.NoArena);
            Arena = Arenas.Find(Arenas.Safe)!;
            LoadArena();
            return;
        }
        IsArenaReady = true;
    }
}
