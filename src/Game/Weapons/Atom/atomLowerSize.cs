using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Makes the fighters who come into its area small, and halves their weapons for a while.</summary>
public sealed class atomLowerSize : Component
{
    /// <summary>Steps from the first touch until they shrink.</summary>
    private const int Delay = 5;

    /// <summary>Seconds, of weapons and of fighters.</summary>
    private const float Lasts = 4, Small = 5;

    private readonly Changes changes = new();
    private readonly List<CharHP> EnnemyData = [];
    private readonly List<SceneObject> weaponToShrink = [];
    private int timeBeforeDestruction;

    /// <summary>A hidden part that is shown at a touch, and hides itself when it is done.</summary>
    public required SceneObject EffectExplose { get; init; }

    protected override void OnStart() => EffectExplose.SetParent(null);

    /// <summary>Used anew, it first gives back what it has changed before.</summary>
    protected override void OnEnable()
    {
        expandObj();
        timeBeforeDestruction = 0;
    }

    protected override void OnStep()
    {
        if (EnnemyData.Count + weaponToShrink.Count > 0 && ++timeBeforeDestruction == Delay)
            Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Running)
            return;
        if (CharHP.Of(other.Object) is { } fighter)
            Note(EnnemyData, fighter);
        // A weapon shrinks as a whole, or its pieces would part.
        else if (other.Object.Tag == Tags.WeaponPart && other.Object.GetAbove<WEAPON_CLASS>() is { } weapon)
            Note(weaponToShrink, weapon.Object);
    }

    protected override void OnDisable()
    {
        if (EnnemyData.Count + weaponToShrink.Count == 0)
            return;
        soundEffectManag.Play(Atom.Shrinks);
        foreach (var fighter in EnnemyData)
            Shrink(fighter, Object);
        foreach (var weapon in weaponToShrink)
            if (weapon.IsAlive())
                changes.Set(Trait.Size, weapon, weapon.LocalScale * 0.5f);
        EnnemyData.Clear();
        weaponToShrink.Clear();
        Later(expandObj, Lasts);
    }

    protected override void OnDestroy() => changes.End();

    /// <summary>Hurts a fighter a little, and makes him small for some seconds.</summary>
    public static void Shrink(CharHP fighter, SceneObject with)
    {
        if (!fighter.IsAlive())
            return;
        fighter.Hurt(0.05f, with.Weapon().Owner, with);
        fighter.Smaller();
        fighter.SmallerReverseTimer(Small);
    }

    private void Note<T>(List<T> touched, T one)
    {
        if (touched.Contains(one))
            return;
        touched.Add(one);
        EffectExplose.Show(Object.Position);
    }

    private void expandObj()
    {
        Cancel(expandObj);
        changes.End();
    }
}
