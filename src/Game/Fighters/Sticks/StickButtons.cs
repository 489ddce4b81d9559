using Brivo.Kit;

namespace Brivo.Fighters;

/// <summary>The buttons for the hand that doesn't hold the stick, around the other lower corner of the screen. What strikes is the largest and lies next to the thumb.</summary>
public sealed class StickButtons : Component
{
    private static readonly (FighterButton Does, string Icon, float X, float Y, float Size)[] Layout =
    [
        (FighterButton.Attack, "button-strike", 38, 38, 140),
        (FighterButton.Jump, "button-jump", 196, 34, 106),
        (FighterButton.Shield, "button-shield", 56, 196, 106),
    ];

    private readonly Group whole = new();
    private readonly StickButton[] buttons = [.. Layout.Select(static one => new StickButton(one.Does, one.Icon))];

    public SceneObject Build() =>
        new SceneObject("Buttons")
        {
            this,
            whole,
            Place.Fill(),
            buttons.Select(static button => new SceneObject("Button") { new Place(), button }),
        }.Hidden();

    /// <summary>They hide nobody either while their player has keys or a pad in his hands.</summary>
    public void FadeWith(Joystick stick) => whole.Alpha = stick.Alpha;

    /// <param name="left">Below the left hand, as the other one holds the stick.</param>
    public void Serve(Fighter owner, bool left)
    {
        var (corner, side) = left ? (Anchor.BottomLeft, 1) : (Anchor.BottomRight, -1);
        for (var i = 0; i < buttons.Length; i++)
        {
            var (_, _, x, y, size) = Layout[i];
            buttons[i].Serve(owner);
            buttons[i]
                .Object.Sized(size, size)
                .At(corner, side * x, y)
                .InTall(corner, side * Sticks.Tall * x, Sticks.Tall * y, Sticks.Tall);
        }
        buttons[(int)FighterButton.Shield].Object.Active = Brawl.Here.Rules.HasEnergyShield;
    }
}
