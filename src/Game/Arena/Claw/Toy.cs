using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Whoever knocks it into the chute has won the claw for one grab. Then it is put back into the machine.</summary>
public sealed class Toy : Component
{
    private Vector2 home;
    private bool won;

    /// <summary>Who has knocked against it last.</summary>
    private Fighter? player;

    public required Claw Claw { get; init; }

    protected override void OnStart() => home = Object.Position + new Vector2(0, 8);

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.Other.Object;
        won |= other.Layer == Layer.Lava;
        player = other.Get<WeaponDamage>()?.Owner ?? Health.Of(other)?.Fighter ?? player;
    }

    protected override void OnStep()
    {
        if (!won)
            return;
        if (player.Fights())
            Claw.Serve(player);
        (won, player) = (false, null);
        var body = Object.Need<Body>();
        (body.Position, body.Velocity) = (home, Vector2.Zero);
    }
}
