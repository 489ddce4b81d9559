namespace Brivo.Weapons;

/// <summary>Lets what its object shows swell and fade, then hides the object; anew whenever it is switched on.</summary>
public sealed class Swell : Component
{
    private Visual[] visuals = [];
    private float age;

    /// <summary>Sizes at the start and at the end.</summary>
    public float From { get; init; }

    public float To { get; init; } = 1;

    public float Seconds { get; init; } = 0.3f;

    protected override void OnCreate() => visuals = Object.GetAll<Visual>().ToArray();

    protected override void OnEnable()
    {
        age = 0;
        Show();
    }

    protected override void OnFrame()
    {
        age += World.Time.Delta / Seconds;
        if (age < 1)
            Show();
        else
            Object.Active = false;
    }

    private void Show()
    {
        var rest = 1 - age;
        Object.LocalScale = new Vector2(To + (From - To) * rest * rest * rest);
        foreach (var visual in visuals)
            visual.Alpha = Math.Min(1, rest * 2);
    }
}
