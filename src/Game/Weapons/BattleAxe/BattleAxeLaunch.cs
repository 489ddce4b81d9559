using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Throws the axe. The first thing that it meets on its way out lets a shock leap off it; then it comes home.</summary>
public sealed class BattleAxeLaunch : ABILITY_CLASS
{
    /// <summary>Steps of the way out.</summary>
    private const int Out = 25;

    private SceneObject Flow = null!;
    private bool electricChocWave;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 24;

    /// <summary>The flying blade has met something.</summary>
    public void Touch(Vector2 at)
    {
        if (!Enabled || Elapsed > Out || electricChocWave)
            return;
        electricChocWave = true;
        Send(Flow, at);
    }

    protected override void Make() => Flow = Make(BattleAxe.Shock(), weapon.Rb!);

    protected override void Begin()
    {
        Play(BattleAxe.Fling);
        electricChocWave = false;
        Throw(PowerHit * speedDash, spin: -1000 * Side);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        foreach (var piece in weapon.colWeap)
            Changes.Scale(Trait.Damage, piece, 1.8f);
    }

    protected override void Step()
    {
        if (Elapsed > Out)
            ComeHome(36);
    }
}
