namespace Brivo;

/// <summary>The physics layers, and who touches whom.</summary>
public static class Layer
{
    public const int Default = 0;
    public const int Ground = 10;
    public const int Lava = 13;
    public const int Loose = 16;

    /// <summary>Parts that pass through everything but the ground; only areas that reach the invulnerable meet them.</summary>
    public const int Passing = 20;

    /// <summary>Parts that meet only what is on the default layer, such as a winner's arms and his podium.</summary>
    public const int Aloof = 21;

    // Templates are written for team 0 and turned to their team when they get one.
    public const int Body0 = 8;
    public const int Weapon0 = 9;
    public const int Ability0 = 18;

    /// <summary>What a template's blasts and winds move: the enemies and whatever lies loose.</summary>
    public static int Movable0 => Enemies(0) | Mask(Loose);

    private static readonly int[] Bodies = [Body0, 11, 22, 23];
    private static readonly int[] Weapons = [Weapon0, 12, 24, 25];
    private static readonly int[] Abilities = [Ability0, 19, 26, 27];

    public static int Body(int team) => Bodies[team];

    public static int Weapon(int team) => Weapons[team];

    public static int Ability(int team) => Abilities[team];

    /// <summary>The team that a layer belongs to; −1 for none.</summary>
    public static int TeamOf(int layer) =>
        Math.Max(Array.IndexOf(Bodies, layer), Math.Max(Array.IndexOf(Weapons, layer), Array.IndexOf(Abilities, layer)));

    public static bool IsBody(int layer) => Array.IndexOf(Bodies, layer) >= 0;

    /// <summary>The mask of all bodies.</summary>
    public static int Everybody => Mask(Bodies);

    /// <summary>The mask of all bodies but a team's own.</summary>
    public static int Enemies(int team) => Everybody & ~(1 << Bodies[team]);

    /// <summary>The mask of all bodies but a team's own, with all that they carry.</summary>
    public static int EnemiesAndArms(int team) =>
        Enemies(team) | Mask(Weapons) & ~(1 << Weapons[team]) | Mask(Abilities) & ~(1 << Abilities[team]);

    /// <summary>The layer of the same kind for a team; <paramref name="layer"/> is the one that a template names.</summary>
    public static int ForTeam(int layer, int team) =>
        layer switch
        {
            Body0 => Bodies[team],
            Weapon0 => Weapons[team],
            Ability0 => Abilities[team],
            _ => layer,
        };

    /// <summary>The layer of the same kind that a template names, whatever the team.</summary>
    public static int OfTemplate(int layer) =>
        Array.IndexOf(Bodies, layer) >= 0 ? Body0
        : Array.IndexOf(Weapons, layer) >= 0 ? Weapon0
        : Array.IndexOf(Abilities, layer) >= 0 ? Ability0
        : layer;

    /// <summary>A template's mask, drawn for team 0, as a team needs it: what spared or meant team 0 alone spares or means that team alone.</summary>
    public static int MaskForTeam(int mask, int team) => Retarget(Retarget(Retarget(mask, Bodies, team), Weapons, team), Abilities, team);

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers)
            mask |= 1 << layer;
        return mask;
    }

    /// <summary>Tells a world which layers touch.</summary>
    public static void Apply(LayerTable table)
    {
        for (var one = 1; one < 32; one++)
        for (var other = one; other < 32; other++)
            table.Set(one, other, Touch(one, other) || Touch(other, one));
    }

    private static int Retarget(int mask, int[] kind, int team)
    {
        var (own, enemy) = ((mask & 1 << kind[0]) != 0, (mask & 1 << kind[1]) != 0);
        if (own == enemy)
            return mask;
        return own ? mask & ~Mask(kind) | 1 << kind[team] : (mask | Mask(kind)) & ~(1 << kind[team]);
    }

    private static bool Touch(int one, int other)
    {
        if (one is Ground or Lava or Loose && other is Ground or Lava or Loose)
            return true;
        var team = TeamOf(one);
        if (team < 0)
            return one == Passing && other is Ground or Lava && one != other;
        if (TeamOf(other) is >= 0 and var otherTeam)
            return team != otherTeam;
        return other switch
        {
            Ground or Lava => Array.IndexOf(Weapons, one) < 0,
            Loose => true,
            _ => false,
        };
    }
}
