using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>An enemy who doesn't stay dead. Every time he comes back he is a little stronger, looks a little different, and is worth more.</summary>
public sealed class ReturningEnemy : Component
{
    public const int Team = 1;

    private const int Slot = 2;

    private const float SecondsToReturn = 2;

    /// <summary>Deaths after which his limbs no longer change.</summary>
    private const int Grown = 99;

    private const float FirstHealth = 0.3f,
        HealthPerLife = 0.005f;

    private float fullHealth = FirstHealth;
    private int points = 1,
        lives = 1;

    public required EnemyKind Kind { get; init; }

    /// <summary>None while he waits for his turn.</summary>
    public Fighter? Fighter { get; private set; }

    /// <summary>He stands on the field, alive.</summary>
    public bool Fights => Fighter is { Health.IsDead: false };

    /// <param name="ground">Under his feet.</param>
    /// <param name="skill">From 0 to 10.</param>
    /// <param name="atOnce">He goes for the players without looking around first.</param>
    public void Come(Vector2 ground, int skill, bool atOnce = false)
    {
        var body = FighterTemplate.Build(Slot);
        body.LocalScale = new(Kind.Size);
        Fighter = body.Need<Fighter>();
        Fighter.Health.Toughen(Kind.DamageTaken, fullHealth);
        Spawn(body, ground + new Vector2(0, FighterTemplate.HipHeight * Kind.Size + 0.3f));
        Fighter.JoinTeam(Team, kind: 1);
        Dresser.Dress(Fighter, Kind.Outfit, byTeam: false);
        if (lives > 1)
            Vary();
        if (atOnce)
            Fighter.Drive(new Onrush { HandOver = () => Kind.Steer(Fighter, skill) });
        else
            Kind.Steer(Fighter, skill);
        foreach (var piece in Weapon.Find((int)World.Random.Pick(Kind.Arms))!.GiveTo(Fighter).HurtingPieces)
            piece.Damage *= Kind.Force;
    }

    /// <summary>Puts him elsewhere as he is.</summary>
    public void Move(Vector2 ground) =>
        Fighter!.Object.Carry(ground + new Vector2(0, 2 * FighterTemplate.HipHeight * Kind.Size) - Fighter.Chest.Position);

    /// <summary>He has fallen: he fades, is in nobody's way, and may soon come back.</summary>
    /// <returns>What that was worth: 1, 2, 2, 3, 3 and so on.</returns>
    public int Die()
    {
        var worth = points;
        if (++lives % 2 == 0)
            points++;
        foreach (var part in Fighter!.Health.Parts)
            part.Object.Layer = Layer.Passing;
        foreach (var sprite in Fighter.Object.GetAllBelow<Sprite>())
            sprite.FadeTo(0, SecondsToReturn);
        Later(Retire, SecondsToReturn);
        return worth;
    }

    private void Retire()
    {
        fullHealth = Math.Min(1, fullHealth + HealthPerLife);
        Fighter!.Object.Destroy();
        Fighter = null;
    }

    /// <summary>Another shade, and every other time other limbs.</summary>
    private void Vary()
    {
        var chance = World.Random;
        var shade = new Vector3(Shift(), Shift(), Shift());
        foreach (var skin in Fighter!.Object.GetAllBelow<ColouredPart>().Select(static part => part.Object.Need<Sprite>()))
            skin.Tint = new(skin.Tint.ToVector3() + shade);
        if (lives > Grown || lives % 2 != 0)
            return;
        foreach (var part in Fighter.Health.Parts)
            part.Object.LocalScale *= new Vector2(chance.Range(0.95f, 1.2f), chance.Range(0.95f, 1.2f));

        float Shift() => chance.Range(-0.12f, 0.12f);
    }
}
