namespace Brivo.Weapons;

/// <summary>Holds a weapon that shows what it throws next. That is missing until there is another one.</summary>
public class HeldThrower : HeldWeapon
{
    /// <summary>Shows it.</summary>
    public required SceneObject Next { get; init; }

    /// <summary>Its drawings, by number.</summary>
    public required string[] Looks { get; init; }

    protected override void ShowReady()
    {
        Next.Need<Sprite>().Drawing = Looks[AbilityNumber];
        Next.Active = true;
    }

    protected override void ShowCooldown() => Next.Active = false;
}
