using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>One kind of weapon: its number and names, and how it is made. Whatever derives from this is in the game.</summary>
/// <param name="name">For developers, and of its drawing.</param>
/// <param name="english">For players.</param>
public abstract class Weapon(WeaponKind kind, string name, string english, string vietnamese)
{
    /// <summary>Every weapon that there is, by number; also those that are only handed out by name.</summary>
    public static IReadOnlyList<Weapon> AllWithHidden { get; } =
        typeof(Weapon)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Weapon)) && !type.IsAbstract)
            .Select(type => (Weapon)Activator.CreateInstance(type)!)
            .OrderBy(weapon => weapon.Number)
            .ToArray();

    /// <summary>Those that players have and draw. The hidden ones have numbers below 0.</summary>
    public static IReadOnlyList<Weapon> All { get; } = [.. AllWithHidden.Where(static weapon => weapon.Number > 0)];

    /// <summary>The highest number that there is.</summary>
    public static int Last { get; } = All[^1].Number;

    /// <summary>From 1 for those of players. Choices and unlocks are stored by it, so it never changes.</summary>
    public int Number { get; } = (int)kind;

    /// <summary>Its name for developers, and that of its drawing.</summary>
    public string Name { get; } = name;

    /// <summary>The drawing by which players know it where it is chosen.</summary>
    public virtual string Picture => Name;

    /// <summary>What players call it.</summary>
    public string Title => Texts.In(english, vietnamese);

    /// <summary>For players: what letting go of the stick does. In small letters and without a full stop.</summary>
    public virtual string Trick => "";

    /// <summary>For players: what letting go of the stick does where the rules give it another trick.</summary>
    public virtual string OtherTrick => Trick;

    /// <summary>Players can choose it in the duel on two devices.</summary>
    public virtual bool IsForTwoDevices => false;

    /// <summary>The rules give some weapons other tricks. Asked only while it is built, so that both devices make the same things in the same order.</summary>
    protected static bool HasOtherTricks => World.Current.Shared<Brawl>() is { Rules.HasOtherTricks: true };

    /// <summary>A fresh copy, made for team 0.</summary>
    public abstract SceneObject Build();

    /// <summary>Puts a fresh copy into a fighter's hand or on its foot.</summary>
    /// <param name="limb">0 the first hand, 1 the second, 2 the first foot.</param>
    /// <param name="seed">Sows its luck, so that a copy on another device has the same; drawn unless it is given.</param>
    public HeldWeapon GiveTo(Fighter owner, int limb = 0, ulong? seed = null)
    {
        var body = limb < 2 ? owner.Hands[limb] : owner.Feet[0];
        // A giant carries a weapon of the usual size.
        var fresh = Build();
        fresh.LocalScale /= owner.Object.LocalScale.X;
        if (seed is { } given)
            fresh.Sow(given);
        // Drawn upright from the grip; in the hand it goes on where the limb ends.
        var copy = owner.Spawn(fresh, body.Position, body.Rotation + 180, owner.Object).Need<HeldWeapon>();
        copy.Equip(body, owner, limb);
        return copy;
    }

    public static Weapon? Find(int number) => AllWithHidden.FirstOrDefault(weapon => weapon.Number == number);

    public static Weapon? Find(string name) => AllWithHidden.FirstOrDefault(weapon => weapon.Name == name);
}
