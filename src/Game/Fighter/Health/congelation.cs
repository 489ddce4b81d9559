namespace Brivo.Fighter;

/// <summary>Keeps a frozen fighter stiff in its pose; switched on only while it does.</summary>
public sealed class congelation : Component
{
    /// <summary>Of each part of the body against the first.</summary>
    private float[] relativeRot = [];

    public congelation() => Enabled = false;

    /// <summary>The block around the fighter, seen while it is frozen.</summary>
    public required Sprite Ice { get; init; }

    /// <summary>Steps until it thaws.</summary>
    public int TimeCongel { get; private set; }

    private CharHP charData => Object.Need<CharHP>();

    public void ActivCongel(int steps)
    {
        var parts = charData.Parts;
        relativeRot = [.. parts.Select(part => part.Rotation - parts[0].Rotation)];
        TimeCongel = steps;
        Enabled = true;
        Ice.Enabled = true;
        charData.Fighter.Controls.Take(this, charData.scriptRemove);
    }

    protected override void OnStep()
    {
        var parts = charData.Parts;
        for (var i = 0; i < parts.Length; i++)
            parts[i].TurnTo(parts[0].Rotation + relativeRot[i]);
        if (--TimeCongel > 0)
            return;
        Enabled = Ice.Enabled = false;
        charData.Fighter.Controls.GiveBack(this);
    }
}
