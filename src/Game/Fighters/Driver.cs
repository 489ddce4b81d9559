namespace Brivo.Fighters;

/// <summary>Whoever steers a fighter: a person, a bot, a script. It pushes the fighter's stick and presses its buttons, and does nothing past them.</summary>
public abstract class Driver : Component
{
    protected Fighter Fighter { get; private set; } = null!;

    protected override void OnCreate() => Fighter = Object.Need<Fighter>();
}

/// <summary>The buttons of those who steer with a stick and buttons.</summary>
public enum FighterButton
{
    Attack,
    Jump,
    Shield,
}
