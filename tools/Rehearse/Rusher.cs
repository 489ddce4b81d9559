using Brivo.Fighters;

namespace Brivo.Rehearse;

/// <summary>Somebody who steers with a stick and buttons, and does nothing but run at his enemy and hold the strike button.</summary>
public sealed class Rusher(Rehearsal play)
{
    public void Step()
    {
        var (own, enemy) = (play.Fighter(0)!, play.Fighter(1)!);
        own.HasButtons = true;
        play.Press(0, FighterButton.Attack, down: true);
        play.Push(0, (enemy.Chest.Position - own.Chest.Position).Unit());
    }
}
