namespace Brivo.Fighters;

/// <summary>The template of a fighter. Its parts are found through its <see cref="Fighter"/>.</summary>
public static class FighterTemplate
{
    /// <summary>From the soles up to the hip, where the fighter's own place is.</summary>
    public const float HipHeight = 2.18f;

    /// <summary>From the middle to either side.</summary>
    public const float ShoulderReach = 0.9f;

    /// <summary>The draw order of what lies behind all fighters. Theirs follow, then those of their weapons, and at 0 that of the ground.</summary>
    public const int Behind = -4 * OrdersPerFighter - 1;

    private const int OrdersPerFighter = 20;

    /// <summary>A fighter for a player's slot, 0 to 3.</summary>
    public static SceneObject Build(int slot)
    {
        var body = new Ragdoll((slot - 4) * OrdersPerFighter);
        var fighter = new Fighter(body);
        var (health, ability) = (fighter.Health, fighter.JumpAndShield);
        AddRecovery(body, fighter);
        body.Chest.Object.Add(health.FrozenPose.Ice);
        foreach (var limb in body.Trunk)
            limb.Object.Add(new Thud());
        return new SceneObject($"Player{slot + 1}")
        {
            new Human(),
            fighter.Controls,
            fighter.LastGround,
            fighter,
            ability,
            health,
            health.SpinStun,
            health.FrozenPose,
            new HurtFlash(),
            new Brace { Fighter = fighter },
            body.All.Select(limb => limb.Object),
            new SceneObject("Jump charge") { ability.Bar },
            ability.Shield,
            fighter.HitBurst,
            health.Bar.Build(),
        };
    }

    /// <summary>What gets it out of trouble, and what weapons do to its balance.</summary>
    private static void AddRecovery(Ragdoll body, Fighter fighter)
    {
        body.Belly.Object.Add(new GroundRescue { Fighter = fighter });
        body.Chest.Object.Add(new PullBack { Chest = body.Chest.Body });
        body.Chest.Object.Add(new Unfold { Fighter = fighter });
        foreach (var limb in body.Trunk)
            limb.Object.Add(new SlipThrough { Fighter = fighter });
    }
}
