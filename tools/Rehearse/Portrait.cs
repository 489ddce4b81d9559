using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Films one weapon from close by: carried and swung, then each of its tricks with an enemy in front of it.</summary>
public static class Portrait
{
    /// <summary>Pictures of each act, and the seconds between them.</summary>
    private const int Pictures = 6;

    private const float Every = 0.14f;

    /// <summary>Half the height that is seen, in units.</summary>
    private const float Size = 5;

    /// <summary>How far each stands from the middle of the arena.</summary>
    private const float Apart = 2.5f;

    /// <param name="game">None: the plain duel. Giants and dwarfs carry the same weapons.</param>
    public static void Shoot(Weapon weapon, string path, GamePlan? game = null)
    {
        using var play = new Rehearsal(
            new Script
            {
                Game = game,
                Players = [0, 0, -1, -1],
                Weapons = [weapon.Number, -1, -1, -1],
                Arena = new Meadow().Number,
                End = 1000,
            }
        );
        using var film = new Film(play.World, 360, 270);
        var (owner, enemy) = (play.Fighter(0)!, play.Fighter(1)!);
        // Nothing is fired but what is asked for.
        owner.HoldsFire = true;
        play.Play(2.2f);
        var held = owner.Object.GetBelow<HeldWeapon>()!;
        play.World.Find<MatchCamera>()!.Enabled = false;
        var lens = play.World.Find<Camera>()!;
        owner.Health.Immortal = enemy.Health.Immortal = true;
        var size = owner.Object.Scale.Y;
        lens.Size = Size * size;

        Act("carried", Vector2.Zero, null);
        Act("swung", new(0.9f, 0.4f), null);
        Act("to the left", new(-0.9f, 0.2f), null);
        for (var number = 0; number < held.PowerCount; number++)
        {
            Act($"trick {number}", Vector2.Zero, number);
            Act("goes on", Vector2.Zero, null, anew: false);
        }
        film.SaveStrip(path, Pictures);

        void Act(string name, Vector2 stick, int? number, bool anew = true)
        {
            // Before its tricks it is whole, and then it shows what they take.
            held.IsShown = anew && number == null;
            if (anew)
            {
                play.Push(0, Vector2.Zero);
                play.Play(number == null ? 0.3f : 2);
                Place(owner, -Apart * size);
                Place(enemy, Apart * size);
                owner.Health.Amount = enemy.Health.Amount = 1;
                play.Play(0.1f);
            }
            play.Push(0, stick);
            if (number is { } trick)
            {
                var aim = new Vector2(0.99f, 0.14f);
                play.Push(0, aim);
                play.Play(0.2f);
                play.Push(0, Vector2.Zero);
                using (play.World.Enter())
                    held.Do(new(DeedKind.Fire, trick, Way: aim, Seed: 1));
            }
            for (var i = 0; i < Pictures; i++)
            {
                play.Play(Every, () => lens.Object.Position = (owner.Chest.Position + enemy.Chest.Position) / 2);
                film.Keep(i == 0 ? name : "");
            }
        }
    }

    private static void Place(Fighter fighter, float x)
    {
        fighter.Object.Carry(new(x - fighter.Chest.Position.X, 0));
        foreach (var part in fighter.Health.Parts)
            part.Velocity = Vector2.Zero;
    }
}
