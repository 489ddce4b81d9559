namespace Brivo.Fighters;

/// <summary>What a fighter, and a bot that steers him, knows of a weapon that he holds.</summary>
public interface IWeapon
{
    /// <summary>How far from the shoulder it hits.</summary>
    float Range { get; }

    /// <summary>It shoots while the stick is pushed.</summary>
    bool Shoots { get; }

    /// <summary>An ability can be fired.</summary>
    bool Ready { get; }

    /// <summary>It rests after an ability.</summary>
    bool CoolsDown { get; }

    /// <summary>1 when an ability can be fired; runs down to 0 while it lasts, and fills up again while the weapon rests.</summary>
    float Charge { get; }

    /// <summary>An ability runs.</summary>
    bool IsInAction { get; }

    /// <summary>The ability that is fired next.</summary>
    FiringHint FiringHint { get; }

    /// <summary>Stops in the middle of what it does, as its owner has died.</summary>
    void Stop();
}
