using Brivo.Weapons;

namespace Brivo.Duel;

/// <summary>The damage of one piece of a weapon: hurts what it touches, pushes it away and clashes with other weapons.</summary>
public sealed class CollisionWeapon : Component
{
    /// <summary>Only the bodies of the teams marked below count.</summary>
    public bool AttackOnlyEnnemy { get; set; }

    public bool BlueContact { get; set; }

    public bool RedContact { get; set; }

    public bool GreenContact { get; set; }

    public bool PurpleContact { get; set; }

    /// <summary>The owner's team, 0 to 3.</summary>
    public int teamEffect { get; set; }

    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float DAMAGE { get; set; }

    public float chocpowerWeapon { get; set; } = 1;

    public float chocpowerTete { get; set; } = 1;

    public float chocpowerMember { get; set; } = 1;

    public float chocpowerSmallMember { get; set; } = 1;

    /// <summary>Steps until it hurts again.</summary>
    public int TimeCollision { get; set; } = -1;

    /// <summary>Steps until it pushes again.</summary>
    public float TimeReCollision { get; set; } = 30;

    /// <summary>The owner, whose arm a clash numbs.</summary>
    public PlayerDirection? PlayerBout2 { get; set; }

    /// <summary>The weapon's sounds.</summary>
    public ArmeObject? Arme_Data { get; set; }

    /// <summary>Borrows the owner's own burst, and makes none from <see cref="ColPartPrefab"/>.</summary>
    public bool hineriteExplPlayer { get; set; } = true;

    /// <summary>Builds the burst where the owner's is not used: particles, with a point effector on the first child.</summary>
    public Func<SceneObject>? ColPartPrefab { get; set; }

    /// <summary>The burst in use.</summary>
    public SceneObject? collision { get; private set; }

    public PointEffector? impact { get; private set; }

    public Particles? ls { get; private set; }

    /// <summary>This piece's own body, whose speed decides the force.</summary>
    public Body? Membre { get; set; }

    /// <summary>The fighter hurt last.</summary>
    public CharHP? AuJoueurHp { get; private set; }

    /// <summary>The body pushed last.</summary>
    public Body? rbAutreCollider { get; private set; }

    /// <summary>Readies the burst for the owner's team; <see cref="teamEffect"/> must be set before.</summary>
    public void ChangeExplosMask(PlayerDirection owner)
    {
    }

    /// <summary>Turns a mask written for team 0 to this team, and the burst to its colour.</summary>
    public int MaskEffect(int mask, int layer0, int layer1, int layer2, int layer3) => mask;
}
