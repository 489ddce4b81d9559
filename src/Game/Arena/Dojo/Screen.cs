namespace Brivo.Arena;

/// <summary>A wall of paper: one sees through it, strikes tear it, and after a while somebody has mended it.</summary>
public sealed class Screen : Component
{
    private const float Torn = 11;

    private static readonly Clip Rip = new("paper tears", s => s.Noise(0.35f).High(1800).Tremble(40, 0.8f).Drive(2).And.Noise(0.1f).Band(900));
    private static readonly Clip Rustle = new("paper rustles", s => s.Noise(0.14f).Band(2600, 1500).And.Triangle(0.05f, 300, 180).Volume(0.4f));

    private double whole;

    public required SceneObject Paper { get; init; }

    public required Particles Scraps { get; init; }

    public static SceneObject Build(float x)
    {
        var sheet = new Sprite("dojo-screen") { Order = 3 };
        var paper = new SceneObject("Paper", Layer.Loose, new(0, 3))
        {
            new Box(0.4f, 6),
            sheet,
            new BlockDes { AppBlock = sheet, MaxHp = 0.2f, Block = true, CoupArme1 = Rustle, CoupArme2 = Rustle, CoupArme3 = Rustle },
        };
        var scraps = new Particles("dojo-scrap") { Speed = (3, 12), Drag = 2, Gravity = 0.4f, Life = (0.8f, 1.8f), Size = (0.3f, 0.8f), Order = 6 };
        return new("Screen", at: new(x, 0))
        {
            new Screen { Paper = paper, Scraps = scraps },
            paper,
            new SceneObject("Scraps", at: new(0, 3)) { scraps },
        };
    }

    protected override void OnStep()
    {
        if (Paper.Active)
            return;
        if (whole == 0)
        {
            whole = World.Time.Now + Torn;
            Scraps.Emit(26);
            Object.Say(Rip, 0.4f);
        }
        else if (World.Time.Now > whole && World.Physics.InBox(Paper.Position, new(2, 6), mask: Layer.Everybody).Count == 0)
            (Paper.Active, whole) = (true, 0);
    }
}
