using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>A hit that cost health.</summary>
/// <param name="With">The weapon, or what it sent out.</param>
/// <param name="Part">The tag of the part that was hit.</param>
/// <param name="Speed">How fast the two met, in units a second.</param>
/// <param name="Damage">Of a full health.</param>
/// <param name="Throw">How much faster the fighter was a moment later, in units a second.</param>
public sealed record Hit(string With, string Part, float Speed, float Damage, float Throw);

/// <summary>Watches a duel and keeps every hit.</summary>
public sealed class Witness
{
    /// <summary>Steps after which the throw is measured.</summary>
    private const int Moment = 5;

    private readonly Skin[] skins;
    private readonly List<(Hit Hit, Body Chest, Vector2 Before, int Step)> flying = [];
    private int step;

    /// <param name="weapons">Names of what the first two slots carry.</param>
    public Witness(Rehearsal play, string[] weapons) =>
        skins = [new Skin(play.Fighter(0)!, weapons[1]), new Skin(play.Fighter(1)!, weapons[0])];

    public List<Hit> Seen { get; } = [];

    /// <summary>After every step of the match.</summary>
    public void Look()
    {
        step++;
        foreach (var skin in skins)
            if (skin.Felt() is { } hit)
                flying.Add((hit, skin.Chest, skin.Before, step));
        while (flying.Count > 0 && flying[0].Step <= step - Moment)
        {
            var (hit, chest, before, _) = flying[0];
            Seen.Add(hit with { Throw = (chest.Velocity - before).Length() });
            flying.RemoveAt(0);
        }
    }

    /// <summary>Feels what touches a fighter.</summary>
    private sealed class Skin
    {
        private readonly Health fighter;
        private readonly string enemy;
        private float health;
        private (float Damage, Hit Hit)? worst;

        public Skin(Fighter owner, string enemy)
        {
            (fighter, this.enemy, health) = (owner.Health, enemy, owner.Health.Amount);
            foreach (var part in fighter.Parts)
                part.Object.Add(new Nerve(this));
        }

        public Body Chest => fighter.Chest;

        /// <summary>The chest's velocity before the last hit.</summary>
        public Vector2 Before { get; private set; }

        /// <summary>The hit of the last step, if it hurt.</summary>
        public Hit? Felt()
        {
            var (lost, hit) = (health - fighter.Amount, worst?.Hit);
            (health, worst) = (fighter.Amount, null);
            if (lost > 0 && hit != null)
                return hit with { Damage = lost };
            Before = Chest.Velocity;
            return null;
        }

        private void Touch(SceneObject part, Collider other, float damage, float speed)
        {
            damage *= HitRules.DamageShare(part.Tag);
            if (damage <= (worst?.Damage ?? 0))
                return;
            var sent = other.Object.GetAbove<Effect>()?.Object.Name;
            worst = (damage, new Hit(sent == null ? enemy : $"{enemy}: {sent.ToLowerInvariant()}", part.Tag, speed, 0, 0));
        }

        private sealed class Nerve(Skin skin) : Component
        {
            protected override void OnContactBegin(in Contact contact)
            {
                if ((contact.Other.Object.Get<WeaponDamage>() ?? contact.OtherObject.Get<WeaponDamage>()) is { } piece)
                    skin.Touch(Object, contact.Other, piece.Damage, contact.RelativeVelocity.Length());
            }

            protected override void OnTriggerBegin(Collider other)
            {
                if (other.Object.Get<AreaDamage>() is { } area)
                    skin.Touch(
                        Object,
                        other,
                        area.Damage,
                        ((other.Body?.Velocity ?? Vector2.Zero) - Object.Need<Body>().Velocity).Length()
                    );
            }
        }
    }
}
