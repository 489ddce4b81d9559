using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A kind of enemy: how one knows it from afar, and how it fights.</summary>
/// <param name="English">What players call many of them.</param>
/// <param name="Colour">Of its name and its mark at the edge of the picture.</param>
/// <param name="Arms">What it may carry.</param>
/// <param name="Steer">Gives it somebody who steers it, by the skill, from 0 to 10.</param>
public sealed record EnemyKind(
    string English,
    string Vietnamese,
    Color Colour,
    Outfit Outfit,
    WeaponKind[] Arms,
    Action<Fighter, int> Steer
)
{
    /// <summary>Straight out of a duel.</summary>
    private static readonly EnemyKind Northman = new(
        "NORTHMEN",
        "NGƯỜI BẮC ÂU",
        new(255, 196, 60),
        new("00FF00FF000", LookNumber: 16),
        [WeaponKind.Axe, WeaponKind.Sword, WeaponKind.Flail, WeaponKind.Trident],
        static (fighter, skill) => fighter.Drive(new Bot { Level = Math.Min(skill / 3, 2) })
    );

    /// <summary>Small, and looks for its enemy by a beam; then it runs straight at him.</summary>
    private static readonly EnemyKind Robot = new(
        "ROBOTS",
        "RÔ-BỐT",
        new(150, 255, 170),
        new("fffffffffff", LookNumber: 35),
        [WeaponKind.Lance, WeaponKind.CircularSaw, WeaponKind.Spear, WeaponKind.Dagger],
        static (fighter, skill) => fighter.Drive(new RadarBot { TurnPerStep = 7 + 0.5f * skill })
    )
    {
        Size = 0.8f,
        Force = 0.4f,
    };

    /// <summary>Shoots from afar, and leaps out of the way of blows.</summary>
    private static readonly EnemyKind Fox = new(
        "FOXES",
        "CÁO",
        new(255, 130, 60),
        new("33333333333", LookNumber: 29),
        [WeaponKind.Bow, WeaponKind.Slingshot, WeaponKind.Shuriken, WeaponKind.Boomerang],
        static (fighter, skill) =>
        {
            var moods = new MoodyBot { Level = Math.Min(3 + skill / 2, 9), KeptDistance = 8 };
            fighter.Drive(moods);
            fighter.Object.Add(new BotLookout { Warned = moods });
        }
    )
    {
        Size = 0.9f,
        Force = 0.75f,
    };

    /// <summary>Big and slow, and hard to bring down.</summary>
    private static readonly EnemyKind Golem = new(
        "GOLEMS",
        "NGƯỜI ĐÁ",
        new(196, 160, 255),
        new("fffffffffff", LookNumber: 22),
        [WeaponKind.Hammer, WeaponKind.BattleAxe, WeaponKind.Mace, WeaponKind.Shovel],
        static (fighter, skill) =>
        {
            fighter.Drive(new Bot { Level = skill / 5 });
            fighter.Quicken(hands: 0.6f, legs: 0.6f);
        }
    )
    {
        Size = 1.45f,
        DamageTaken = 0.5f,
        Force = 0.75f,
    };

    /// <summary>In the order in which they join.</summary>
    public static readonly IReadOnlyList<EnemyKind> All = [Northman, Robot, Fox, Golem];

    public string Title => Texts.In(English, Vietnamese);

    public float Size { get; init; } = 1;

    /// <summary>The share of every damage that it takes.</summary>
    public float DamageTaken { get; init; } = 1;

    /// <summary>The share of its weapon's damage with which it hits.</summary>
    public float Force { get; init; } = 1;
}
