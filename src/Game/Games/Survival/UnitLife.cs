using Brivo.Fighter;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>An enemy who doesn't stay dead. Every time he comes back he is a little stronger, looks a little different, and is worth more.</summary>
public sealed class UnitLife : Component
{
    /// <summary>The enemies' team, and the slot whose place they take.</summary>
    public const int Team = 1;

    private const int Slot = 2;

    /// <summary>Seconds until he can come back, and the deaths after which his limbs no longer change.</summary>
    private const float Rest = 2;

    private const int Grown = 99;

    /// <summary>The health with which he comes, and by how much it grows with each life.</summary>
    private const float FirstHp = 0.3f, HpProgression = 0.03f;

    private float MaxHp = FirstHp;
    private int Point = 1, NumDeath = 1;

    public required Foe Kind { get; init; }

    /// <summary>None while he waits for his turn.</summary>
    public PlayerDirection? AiDir { get; private set; }

    /// <summary>He stands on the field, alive.</summary>
    public bool Fights => AiDir is { Health.death: false };

    /// <param name="ground">Under his feet.</param>
    /// <param name="skill">From 0 to 10.</param>
    public void Come(Vector2 ground, int skill)
    {
        var body = Stickman.Build(Slot);
        body.LocalScale = new(Kind.Size);
        AiDir = body.Need<PlayerDirection>();
        (AiDir.Health.Hp, AiDir.Health.damRedu) = (MaxHp, Kind.Tenderness);
        Spawn(body, ground + new Vector2(0, Stickman.HipHeight * Kind.Size + 0.3f));
        AiDir.Health.InitPlayer(Team, 1);
        SetColour.Paint(AiDir, Kind.Outfit, byTeam: false);
        if (NumDeath > 1)
            Vary();
        Kind.Steer(AiDir, skill);
        foreach (var piece in Weapon.Find((int)World.Random.Pick(Kind.Arms))!.GiveTo(AiDir).colWeap)
            piece.DAMAGE *= Kind.Force;
    }

    /// <summary>Puts him elsewhere as he is.</summary>
    public void Move(Vector2 ground) => AiDir!.Object.Carry(ground + new Vector2(0, 2 * Stickman.HipHeight * Kind.Size) - AiDir.Chest.Position);

    /// <summary>He has fallen: he fades, is in nobody's way, and may soon come back.</summary>
    /// <returns>What that was worth: 1, 2, 2, 3, 3 and so on.</returns>
    public int OnDeath()
    {
        var worth = Point;
        if (++NumDeath % 2 == 0)
            Point++;
        foreach (var part in AiDir!.Health.Parts)
            part.Object.Layer = Layer.Passing;
        foreach (var sprite in AiDir.Object.GetAllBelow<Sprite>())
            sprite.FadeTo(0, Rest);
        Later(OnRevive, Rest);
        return worth;
    }

    private void OnRevive()
    {
        MaxHp = Math.Min(1, MaxHp + HpProgression);
        AiDir!.Object.Destroy();
        AiDir = null;
    }

    /// <summary>Another shade, and every other time other limbs.</summary>
    private void Vary()
    {
        var chance = World.Random;
        var shade = new Vector3(Shift(), Shift(), Shift());
        foreach (var part in AiDir!.Object.GetAllBelow<memb>())
            if (part.Object.Need<Sprite>() is var skin)
                skin.Tint = new(skin.Tint.ToVector3() + shade);
        if (NumDeath > Grown || NumDeath % 2 != 0)
            return;
        foreach (var part in AiDir.Health.Parts)
            part.Object.LocalScale *= new Vector2(chance.Range(0.95f, 1.2f), chance.Range(0.95f, 1.2f));

        float Shift() => chance.Range(-0.2f, 0.2f);
    }
}
