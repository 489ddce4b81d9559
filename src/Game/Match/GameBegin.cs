using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Profile;

namespace Brivo.Match;

/// <summary>Sets a match up: brings the arena in and lets the fighters go when it stands.</summary>
public sealed class GameBegin : Component
{
    /// <summary>Taken where the chosen arena can't be loaded.</summary>
    public const int SafeArena = 21;

    /// <summary>Steps until the fighters stand on their own feet, at the earliest, and until they hear their players.</summary>
    private int count = 6, go = 40;

    private bool stands;

    /// <summary>That of the running match.</summary>
    public static GameBegin? Instance => World.Current.Shared<GameBegin>();

    /// <summary>The fighter of each slot; none where the slot is empty.</summary>
    public required SceneObject?[] Players { get; init; }

    /// <summary>The arena of this match.</summary>
    public required int RandomMap { get; set; }

    public required Backdrop Sky { get; init; }

    public bool mapReady { get; private set; }

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        World.Physics.Gravity = new(0, GameManager.instance.Gravity ? -9.81f : 0);
        foreach (var player in Players)
        {
            if (player == null)
                continue;
            player.Need<PlayerDirection>().Controls.Take(this, player.Need<humCont>(), player.Need<BotAi>());
            foreach (var part in player.GetAllBelow<Body>())
                part.Hold(this, Holds.All);
        }
        setBackGround();
        CreateMap(RandomMap);
    }

    /// <summary>Brings a built-in arena in.</summary>
    public void CreateMap(int arena) => World.Assets.Load<SceneObject>(Arenas.Reference(arena), template => OnArenaLoaded(arena, template));

    /// <summary>Gives sky and limits the look of the arena.</summary>
    public void setBackGround() => Sky.Show(RandomMap);

    protected override void OnStep()
    {
        (count, go) = (count - 1, go - 1);
        if (!stands && count <= 0 && mapReady)
            Stand();
        if (!stands || go > 0)
            return;
        foreach (var player in Players)
            player.OrNone()?.Need<PlayerDirection>().Controls.GiveBack(this);
        Enabled = false;
    }

    /// <summary>Lets the fighters go: they stand, and point their weapons at each other.</summary>
    private void Stand()
    {
        stands = true;
        var present = Players.Where(player => player.IsAlive()).Select(player => player!.Need<PlayerDirection>()).ToArray();
        var middle = present.Average(fighter => fighter.Chest.Position.X);
        foreach (var fighter in present)
        {
            foreach (var part in fighter.Object.GetAllBelow<Body>())
                part.Release(this);
            fighter.direction = PlayerDirection.OnGuard(middle - fighter.Chest.Position.X);
        }
    }

    private void OnArenaLoaded(int arena, SceneObject? template)
    {
        if (template != null)
            Spawn(template, template.Position);
        else if (arena != SafeArena)
        {
            Banners.Instance?.Say(Texts.NoArena, 40, Color.White, 2.5f, 230);
            RandomMap = SafeArena;
            setBackGround();
            CreateMap(SafeArena);
            return;
        }
        mapReady = true;
    }
}
