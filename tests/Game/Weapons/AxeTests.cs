using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public class AxeTests
{
    /// <param name="above">The ground, where he leaps.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    public void It_blows_up_where_it_lands_and_not_on_its_owner(float above)
    {
        using var fight = new Fight(0, 1);
        var owner = fight.Fighters[0].Fighter;
        var axe = Weapon.Find("axe")!.GiveTo(owner);
        fight.World.Play(1);
        foreach (var part in owner.Health.Parts)
            part.Position += new Vector2(0, above);
        axe.Body!.Position += new Vector2(0, above);
        axe.Abilities[0].StartRun(axe.Data.RunSteps[0]);
        var blast = fight.World.FindAll<Effect>(withInactive: true).Single(effect => effect.LinkedBody == axe.Body).Object;
        var highest = 0f;
        for (var step = 0; step < 150 && !blast.Active; step++)
        {
            fight.World.Frame(0.02f);
            highest = Math.Max(highest, owner.Chest.Position.Y);
        }
        Assert.InRange(highest, above + 10, above + 20);
        Assert.True(blast.Active);
        Assert.InRange(blast.Position.Y, -1, 1.5f);
    }

    [Fact]
    public void It_comes_down_without_trembling()
    {
        using var fight = new Fight(0, 1);
        var axe = Weapon.Find("axe")!.GiveTo(fight.Fighters[0].Fighter);
        fight.World.Play(1);
        axe.Abilities[0].StartRun(axe.Data.RunSteps[0]);
        var (turn, before, jerks) = (0f, axe.Object.Rotation, 0);
        for (var step = 0; step < 60; step++)
        {
            fight.World.Frame(0.02f);
            var next = axe.Object.Rotation - before;
            jerks += next * turn < 0 && Math.Min(MathF.Abs(next), MathF.Abs(turn)) > 3 ? 1 : 0;
            (turn, before) = (next, axe.Object.Rotation);
        }
        Assert.InRange(jerks, 0, 10);
    }
}
