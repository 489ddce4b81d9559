namespace Brivo.Duel;

/// <summary>What each player has chosen, by slot number and by the names of the slots: 1 to 4, or blue, red, green and purple.</summary>
public sealed partial class GameManager
{
    /// <summary>One character for each body sprite; see <see cref="ColourCode"/>.</summary>
    public string[] Colours => choices.Colours;

    /// <summary>The weapon's number; 0 is random.</summary>
    public int[] Weapons => choices.Weapons;

    public int[] Accessories => choices.Accessories;

    /// <summary>0 none, 1 in the team's colour, 2 white.</summary>
    public int[] Outlines => choices.Outlines;

    public int[] Skins { get; } = new int[4];

    public string color1 { get => Colours[0]; set => Colours[0] = value; }

    public string color2 { get => Colours[1]; set => Colours[1] = value; }

    public string color3 { get => Colours[2]; set => Colours[2] = value; }

    public string color4 { get => Colours[3]; set => Colours[3] = value; }

    public int weaponB { get => Weapons[0]; set => Weapons[0] = value; }

    public int weaponR { get => Weapons[1]; set => Weapons[1] = value; }

    public int weaponG { get => Weapons[2]; set => Weapons[2] = value; }

    public int weaponP { get => Weapons[3]; set => Weapons[3] = value; }

    public int AccesorieB { get => Accessories[0]; set => Accessories[0] = value; }

    public int AccesorieR { get => Accessories[1]; set => Accessories[1] = value; }

    public int AccesorieG { get => Accessories[2]; set => Accessories[2] = value; }

    public int AccesorieP { get => Accessories[3]; set => Accessories[3] = value; }

    public int Outline1 { get => Outlines[0]; set => Outlines[0] = value; }

    public int Outline2 { get => Outlines[1]; set => Outlines[1] = value; }

    public int Outline3 { get => Outlines[2]; set => Outlines[2] = value; }

    public int Outline4 { get => Outlines[3]; set => Outlines[3] = value; }

    public int player1Skin { get => Skins[0]; set => Skins[0] = value; }

    public int player2Skin { get => Skins[1]; set => Skins[1] = value; }

    public int player3Skin { get => Skins[2]; set => Skins[2] = value; }

    public int player4Skin { get => Skins[3]; set => Skins[3] = value; }
}
