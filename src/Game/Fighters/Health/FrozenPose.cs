namespace Brivo.Fighters;

/// <summary>Keeps a frozen fighter stiff in its pose; switched on only while it does.</summary>
public sealed class FrozenPose : Component
{
    /// <summary>Of each part of the body against the first.</summary>
    private float[] relativeRotations = [];

    public FrozenPose() => Enabled = false;

    /// <summary>The block around the fighter, seen while it is frozen.</summary>
    public Sprite Ice { get; } =
        new("ice")
        {
            At = new(0, -0.7f),
            SortLayer = 10,
            Enabled = false,
        };

    /// <summary>Steps until it thaws.</summary>
    public int StepsLeft { get; private set; }

    private Health Health => Object.Need<Health>();

    public void Freeze(int steps)
    {
        var parts = Health.Parts;
        relativeRotations = [.. parts.Select(part => part.Rotation - parts[0].Rotation)];
        StepsLeft = steps;
        Enabled = true;
        Ice.Enabled = true;
        Health.Fighter.Controls.Take(this, Health.AllControls);
    }

    protected override void OnStep()
    {
        var parts = Health.Parts;
        for (var i = 0; i < parts.Length; i++)
            parts[i].TurnTo(parts[0].Rotation + relativeRotations[i]);
        if (--StepsLeft <= 0)
            Thaw();
    }

    private void Thaw()
    {
        Enabled = Ice.Enabled = false;
        Health.Fighter.Controls.GiveBack(this);
    }
}
