using Brivo.Duel;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A player's place on the hills of the menu. Whoever stands there always shows what the player has chosen.</summary>
public sealed class PreviewFigure(int slot, HomeScenery scenery, SetColour colours) : Component
{
    private (int Team, int Outline, string Colours)? look;
    private SceneObject? fighter;
    private SceneObject? weapon;
    private int carried;
    private Vector2 feet;

    private static GameManager Game => GameManager.instance;

    /// <summary>The chosen weapon; a random choice shows one after the other.</summary>
    private int Weapon => Game.Weapons[slot] != 0 ? Game.Weapons[slot] : Weapons.Weapon.All[(slot + scenery.Round) % Weapons.Weapon.All.Count].Number;

    protected override void OnFrame()
    {
        (int, int, string)? wanted = scenery.Shows(slot) ? (Game.TeamPl[slot], Game.Outlines[slot], Game.Colours[slot]) : null;
        if (wanted != look)
        {
            look = wanted;
            Change();
        }
        if (fighter == null)
            return;
        var way = scenery.Feet(slot) - feet;
        if (way != Vector2.Zero)
            fighter.Carry(way);
        feet += way;
        if (carried != Weapon)
            Arm();
    }

    private void Change()
    {
        fighter?.Destroy();
        (fighter, carried) = (null, 0);
        if (look is { Team: var team })
        {
            feet = scenery.Feet(slot);
            fighter = Stickman.Build(slot);
            fighter.Add(new HomeFighter(slot % 2 == 0 ? 1 : -1));
            Spawn(fighter, feet + new Vector2(0, Stickman.HipHeight));
            fighter.Need<CharHP>().InitPlayer(team, type: 0);
            Pacify(fighter);
        }
        colours.Fighters[slot] = fighter;
        colours.checkTeam();
        colours.setColor();
    }

    private void Arm()
    {
        var owner = fighter!.Need<PlayerDirection>();
        weapon?.Destroy();
        owner.main1eq = owner.main2eq = owner.pied1eq = false;
        carried = Weapon;
        weapon = Weapons.Weapon.Find(carried)?.GiveTo(owner).Object;
        if (weapon != null)
            Pacify(weapon);
    }

    /// <summary>On the hills all are one team, whatever their colours: nobody hits anybody.</summary>
    private static void Pacify(SceneObject thing)
    {
        foreach (var part in thing.Tree())
            if (Layer.TeamOf(part.Layer) >= 0)
                part.Layer = Layer.IsBody(part.Layer) ? Layer.Body0 : Layer.Weapon0;
    }
}
