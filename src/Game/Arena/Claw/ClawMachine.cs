namespace Brivo.Arena;

/// <summary>Inside a machine full of toys. Its claw looks for somebody, comes down, and drops whom it has caught into the chute. Whoever feeds the chute with a toy chooses for whom it looks.</summary>
public sealed class ClawMachine() : ArenaPlan(39, "Claw Machine", "Máy gắp thú")
{
    private const float Chute = 17;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5, 0), new(5, 0), new(-15, 7.4f), new(10, 0)];

    public override Sky Sky { get; } = new(new(0.161f, 0.133f, 0.133f), new(0.784f, 0.588f, 0.588f));

    public override bool Closed => true;

    public override Clip? Music => Sound.Music.Games;

    public override SceneObject Build()
    {
        var place = Claw.Build(rail: 16.6f, reach: 17, Chute);
        var claw = place.GetBelow<Claw>()!;
        return new(Name)
        {
            Cabinet.Build(Chute),
            Toys.Bear(-10.5f),
            Toys.Shelf(-15, 7.4f),
            Toys.Shelf(12.4f, 8.4f),
            Toys.Duck(new(0.5f, 3), claw),
            Toys.Ball(new(7.5f, 2), claw),
            Toys.Ball(new(12, 2), claw),
            place,
        };
    }
}
