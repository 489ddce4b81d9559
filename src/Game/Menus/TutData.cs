namespace Brivo.Menus;

/// <summary>Leads a new player through the first match, step by step.</summary>
public sealed class TutData : Component
{
    /// <summary>That of the running match; none outside one.</summary>
    public static TutData? Instance => World.Current.Shared<TutData>();

    /// <summary>0 push right, 1 push left, 2 shield, 3 jump, 4 fire the weapon.</summary>
    public int TutValue { get; private set; }

    protected override void OnCreate() => World.Share(this);

    /// <summary>The player has done what the step asks for.</summary>
    public void NextTut() => TutValue = Math.Min(TutValue + 1, 4);
}
