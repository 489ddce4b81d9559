using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>An area that hides the first friend who comes into it: for a moment he is nearly invisible, and everything but the ground passes through him.</summary>
/// <remarks>Only what lies on the common layer meets friends, so its object stays there.</remarks>
public sealed class FriendVeil : Component
{
    private const float HiddenSeconds = 0.6f;

    /// <summary>Enough that a friend isn't lost himself.</summary>
    private const float VisibleShare = 0.35f;

    private readonly Changes changes = new();
    private Collider shape = null!;

    /// <summary>A ring that hides friends as long as it lies there.</summary>
    public static SceneObject Build(int steps = 150) =>
        new("Veil")
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(1.9f) { IsTrigger = true },
            new Sprite("veil") { Order = FighterTemplate.Behind },
            new TeamTint(),
            new FriendVeil(),
            new Lifetime { Steps = steps },
        };

    protected override void OnCreate() => shape = Object.Need<Collider>();

    protected override void OnTriggerBegin(Collider other)
    {
        if (!shape.Enabled || Health.Of(other.Object) is not { } friend || friend.Team != Object.Weapon().Team)
            return;
        shape.Enabled = false;
        Later(EndVeil, HiddenSeconds);
        changes.Veil(friend, VisibleShare);
    }

    /// <summary>Nobody stays hidden without it.</summary>
    protected override void OnDisable()
    {
        Cancel(EndVeil);
        EndVeil();
    }

    /// <summary>Whoever is still in it is hidden again.</summary>
    private void EndVeil()
    {
        changes.End();
        shape.Enabled = true;
    }
}
