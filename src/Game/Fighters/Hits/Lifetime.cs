namespace Brivo.Fighters;

/// <summary>Switches its object off some steps after it was switched on.</summary>
public sealed class Lifetime : Component
{
    /// <summary>Steps since it was switched on.</summary>
    public int Age { get; set; }

    public int Steps { get; set; }

    protected override void OnEnable() => Age = 0;

    protected override void OnStep()
    {
        if (++Age < Steps)
            return;
        Age = 0;
        Object.Active = false;
    }
}
