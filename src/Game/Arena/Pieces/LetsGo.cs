using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Puts aside whoever is caught in this piece by a limb or his neck: he would hang there.</summary>
public sealed class LetsGo : Component
{
    private const float Speed = 10;

    /// <summary>A limb that swings around a corner isn't caught.</summary>
    private const int StepsToSwing = 10;

    /// <summary>It looks around only now and then, and at whoever is caught in each step.</summary>
    private const int StepsBetween = 5;

    /// <summary>For how many steps each has been caught.</summary>
    private readonly Dictionary<Fighter, int> caught = [];
    private Collider[] shapes = [];
    private int step;

    protected override void OnCreate() => shapes = [.. Object.GetAll<Collider>()];

    protected override void OnStep()
    {
        step++;
        foreach (var fighter in Brawl.Here.Living)
        {
            var before = caught.GetValueOrDefault(fighter);
            if (before == 0 && step % StepsBetween > 0)
                continue;
            var steps = caught[fighter] = fighter.IsCaughtIn(Object) ? before + 1 : 0;
            if (steps > StepsToSwing != before > StepsToSwing)
                fighter.GoThrough(shapes, steps > 0);
            if (steps <= StepsToSwing)
                continue;
            var side = MathF.Sign(fighter.Chest.Position.X - Object.Position.X);
            foreach (var part in fighter.Health.Parts)
                part.Velocity = new(side * Speed, part.Velocity.Y);
        }
    }
}
