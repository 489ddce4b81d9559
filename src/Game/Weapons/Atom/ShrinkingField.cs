using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Makes the fighters who come into its area small, and halves their weapons for a while.</summary>
public sealed class ShrinkingField : Component
{
    private const int StepsUntilShrinking = 5;

    private const float WeaponSeconds = 4,
        FighterSeconds = 5;

    private readonly Changes changes = new();
    private readonly List<Health> touchedFighters = [];
    private readonly List<SceneObject> touchedWeapons = [];
    private int stepsSinceTouch;

    /// <summary>A hidden part that is shown at a touch, and hides itself when it is done.</summary>
    public required SceneObject TouchEffect { get; init; }

    protected override void OnStart() => TouchEffect.SetParent(null);

    /// <summary>Used anew, it first gives back what it has changed before.</summary>
    protected override void OnEnable()
    {
        GiveBack();
        stepsSinceTouch = 0;
    }

    protected override void OnStep()
    {
        if (touchedFighters.Count + touchedWeapons.Count > 0 && ++stepsSinceTouch == StepsUntilShrinking)
            Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Running)
            return;
        if (Health.Of(other.Object) is { } fighter)
            Note(touchedFighters, fighter);
        // A weapon shrinks as a whole, or its pieces would part.
        else if (other.Object.Tag == Tags.WeaponPart && other.Object.GetAbove<HeldWeapon>() is { } weapon)
            Note(touchedWeapons, weapon.Object);
    }

    protected override void OnDisable()
    {
        if (touchedFighters.Count + touchedWeapons.Count == 0)
            return;
        SoundEffects.Play(Atom.Shrinks);
        foreach (var fighter in touchedFighters)
            Shrink(fighter, Object);
        foreach (var weapon in touchedWeapons)
            if (weapon.IsAlive())
                changes.Set(Trait.Size, weapon, weapon.LocalScale * 0.5f);
        touchedFighters.Clear();
        touchedWeapons.Clear();
        Later(GiveBack, WeaponSeconds);
    }

    protected override void OnDestroy() => changes.End();

    /// <summary>Hurts a fighter a little, and makes him small for some seconds.</summary>
    public static void Shrink(Health fighter, SceneObject with)
    {
        if (!fighter.IsAlive())
            return;
        fighter.Hurt(0.05f, with.Weapon().Owner, with);
        fighter.Shrink(FighterSeconds);
    }

    private void Note<T>(List<T> touched, T one)
    {
        if (touched.Contains(one))
            return;
        touched.Add(one);
        TouchEffect.Show(Object.Position);
    }

    private void GiveBack()
    {
        Cancel(GiveBack);
        changes.End();
    }
}
