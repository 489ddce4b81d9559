using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>A kill zone: throws back the fighter that touches it, and hurts or kills it.</summary>
public sealed class endgame : Component
{
    private const float Gentle = 0.1f, Deadly = 20;
    private const int Sparks = 24;

    /// <summary>Seconds for which it spares whom it has just harmed: all his limbs together are one touch, and so is a way back to the ground.</summary>
    private const float Mercy = 1, LongMercy = 2.5f;

    /// <summary>Until when it spares whom.</summary>
    private readonly Dictionary<CharHP, double> spared = [];

    private CharHP? perso;
    private SceneObject? colBody;
    private bool knockback;

    public ArmeObject? Arme_Data { get; init; }

    /// <summary>Sparks where a fighter is caught.</summary>
    public Particles? explosion { get; init; }

    /// <summary>The health that a touch costs where zones kill by the rules; none kills indeed.</summary>
    public float? Harm { get; init; }

    /// <summary>Units a second with which it throws away from its middle.</summary>
    public float Speed { get; init; } = 100;

    /// <summary>Throws all of him, and back to solid ground, wherever that is.</summary>
    public bool BackToGround { get; init; }

    /// <summary>Lets everybody be.</summary>
    public bool Stop { get; set; }

    /// <summary>A tile of the map editor, which throws off along the surface that was touched.</summary>
    public bool MapEditor { get; init; }

    /// <summary>Where it throws, and how hard; zero: away from its middle.</summary>
    public Vector2 dirKnockBack { get; set; }

    protected override void OnContactBegin(in Contact contact) => Catch(contact.Other, contact.Normal);

    protected override void OnTriggerBegin(Collider other) => Catch(other, Vector2.Zero);

    protected override void OnContactStay(in Contact contact) => Linger(contact.Other);

    protected override void OnTriggerStay(Collider other) => Linger(other);

    protected override void OnStep()
    {
        if (!knockback)
            return;
        knockback = false;
        if (!perso.IsAlive() || !colBody.IsAlive())
            return;
        if (BackToGround)
        {
            perso.Throw(WayBack.Throw(World.Physics, perso.Chest.Position, Object.Position.Y));
            perso.Fighter.GravityForce = PlayerDirection.FreshFall;
        }
        else
            perso.Chest.Velocity = Throw(colBody.Position);
        if (IsSpared(perso))
            return;
        spared[perso] = World.Time.Now + (BackToGround ? LongMercy : Mercy);
        var rules = Brawl.Here.Rules;
        if ((!rules.BlowsHurt ? null : rules.FallsOnlyHurt ? Gentle : Harm) is { } cost)
            perso.Hurt(cost, null, Object, colBody);
        else
            perso.ApplyDamage(Deadly);
    }

    /// <summary>Nobody stands about where he should be thrown back from.</summary>
    private void Linger(Collider part)
    {
        if (BackToGround)
            Catch(part, Vector2.Zero);
    }

    private void Catch(Collider part, Vector2 normal)
    {
        if (Stop || knockback || CharHP.Of(part.Object) is not { death: false } fighter)
            return;
        var again = IsSpared(fighter);
        if (again && !(BackToGround && fighter.Chest.Velocity.Y < 0))
            return;
        (perso, colBody, knockback) = (fighter, part.Object, true);
        if (again)
            return;
        if (MapEditor)
            dirKnockBack = -normal;
        if (explosion != null)
        {
            explosion.Object.Position = colBody.Position;
            explosion.Emit(Sparks);
        }
        if (Arme_Data is { soundHit.Length: > 0 })
            colBody.Say(World.EffectRandom.Pick(Arme_Data.soundHit), 0.3f);
    }

    private bool IsSpared(CharHP fighter) => Harm != null && World.Time.Now < spared.GetValueOrDefault(fighter);

    private Vector2 Throw(Vector2 from)
    {
        if (dirKnockBack != Vector2.Zero)
            return 200 * dirKnockBack;
        var away = from - Object.Position;
        return MapEditor ? Vector2.Zero : Speed * away.Unit();
    }
}
