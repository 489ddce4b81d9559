using System.Globalization;
using Brivo.Arena;

namespace Brivo.Match;

/// <summary>The names under which choices are counted. They stay as they are, or old counts and new ones could not be compared.</summary>
internal static class AnalyticsNames
{
    /// <summary>Those that came later are counted by number.</summary>
    private static readonly string[] Weapons =
    [
        "Random",
        "Sword",
        "Hammer",
        "Grapple",
        "Gun",
        "Scepter",
        "Flail",
        "Bow",
        "Boomerang",
        "BoxingGloves",
        "IceCream",
        "Boots",
        "Dagger",
        "Guitar",
        "Katana",
        "Bomb",
        "PortalGun",
        "Scythe",
        "CircularSaw",
        "Axe",
        "Lance",
        "Sniper",
        "Shield",
        "Gauntlet",
        "Spear",
        "LaserSword",
        "Bazooka",
        "Pickaxe",
        "Shuriken",
        "IronHand",
        "PaintBrush",
        "BattleAxe",
        "ArmCanon",
        "Card",
        "Staff",
        "Potion",
        "Crossbow",
        "Harp",
        "Lollipop",
        "Lantern",
        "Blades",
        "Magnet",
        "Snowflake",
        "Flashlight",
        "DualSaber",
        "HoverBoard",
        "Shell",
        "LightWheels",
    ];

    private static readonly string[] MiniGames = ["Soccer", "SpaceBall", "DodgeBall", "TowerDrop", "DoubleTrouble"];

    /// <summary>From 1.</summary>
    private static readonly string[] Skins =
    [
        "NoSkinSelected",
        "Round_Head",
        "Cube_Head",
        "Wizard_Gentle",
        "Mystic_Guardian",
        "Karate_Karl",
        "Thief",
        "Sergeant_Star",
        "Farmer_Finn",
        "Noble_King",
        "Nimbus_Slime",
        "Tim_Traveler",
        "Delta_Force",
        "Pixel_Pete",
        "Martial_Monk",
        "Bjorn_Beard",
        "Skull_Punk",
        "Brick_Brian",
        "Banner_Defender",
        "Knight_Templar",
        "Gloom_Knight",
        "Golem_Ghoul",
        "Shogun_Shiro",
        "Knight",
        "Captain_Nobird",
        "Spartan_Fury",
        "Tech_Toby",
        "Cowboy_Bob",
        "Fumi_Fox",
        "Quantum_Fist",
        "Sky_Knight",
        "Bomb_Head",
        "Cave_Flyer",
        "Ginger_Grump",
        "Robo_Ranger",
        "Space_Explorer",
        "Neon_Crawler",
        "Hollow_Glide",
        "Rocket_Rider",
        "Nova_Knight",
        "Magnet_Max",
        "Crystal_King",
        "Monkey_King",
        "Jerster_Joe",
        "Cyber_Ghost",
    ];

    /// <summary>From −1. Arenas that came later are counted by their own name.</summary>
    private static readonly string[] Maps =
    [
        "Random",
        "Map_1_Egypt",
        "Map_2",
        "Map_3",
        "Map_4_Dojo",
        "Map_5",
        "Map_6",
        "Map_7",
        "Map_8",
        "Map_9_Inferno",
        "Map_10",
        "Map_11",
        "Map_12",
        "Map_13",
        "Map_14_Longhall",
        "Map_15_IceVault",
        "Map_16",
        "Map_17_Ruin",
        "Map_18_Wasteland",
        "Map_19",
        "Map_20_Kraken",
        "Map_21_Statue",
        "Map_22_Bridges",
        "Map_23",
        "Map_24",
        "Map_25",
        "Map_26_Terraces",
        "Map_27",
        "Map_28",
        "Map_29_House",
        "Map_30",
        "Map_31",
        "Map_32",
        "Map_33_Balance",
        "Map_34_Forge",
        "Map_35",
        "Map_36",
        "Map_37",
        "Map_38_GhostTown",
        "Map_39",
        "Map_40_Sentinel",
        "Map_41_Castle",
    ];

    public static string Weapon(int number) => Of(Weapons, number, first: 0);

    public static string MiniGame(int number) => Of(MiniGames, number, first: 0);

    public static string Skin(int number) => Of(Skins, number, first: 1);

    public static string Map(int number) =>
        number >= Arenas.FirstOwn ? "CustomMap"
        : number < Maps.Length - 1 ? Of(Maps, number, first: -1)
        : Arenas.Find(number)?.Name ?? Text(number);

    public static string Player(int kind) =>
        kind switch
        {
            0 => "Player",
            1 => "CPU_Easy",
            2 => "CPU_Medium",
            3 => "CPU_Hard",
            _ => "None",
        };

    private static string Of(string[] names, int number, int first) =>
        number - first is >= 0 and var place && place < names.Length ? names[place] : Text(number);

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
