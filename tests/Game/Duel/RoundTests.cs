using Brivo.Duel;

namespace Brivo.Tests.Game.Duel;

public class RoundTests
{
    [Fact]
    public void The_last_team_wins_the_round_once()
    {
        using var fight = new Fight(0, 1, 1);
        fight.World.Play(3);

        fight.Fighters[0].ApplyDamage(1);
        fight.Fighters[1].ApplyDamage(1);
        fight.World.Play(0.2f);
        fight.Fighters[2].ApplyDamage(1);
        fight.World.Play(0.2f);

        Assert.Equal(1, fight.Match.WinningTeam);
        Assert.Equal([0, 1, 1], Fight.Game.VictoryPl[..3]);
        Assert.Equal(1, Fight.Game.nombreParty);
        Assert.Equal((true, true), (fight.Match.Result?.HumanPresent, fight.Match.Result?.HumanWon));
    }

    [Fact]
    public void Two_who_fall_together_make_a_draw()
    {
        using var fight = new Fight(0, 1);

        fight.Fighters[0].ApplyDamage(1);
        fight.Fighters[1].ApplyDamage(1);
        fight.World.Play(0.2f);

        Assert.Equal(-1, fight.Match.WinningTeam);
        Assert.Equal([0, 0, 0, 0], Fight.Game.VictoryPl);
        Assert.NotNull(fight.Match.Result);
    }

    [Fact]
    public void A_round_that_was_over_at_once_pays_nothing()
    {
        using var fight = new Fight(0, 1);

        fight.Fighters[1].ApplyDamage(1);
        fight.World.Play(0.2f);

        Assert.Equal((0, 0), (Fight.Game.coins, Fight.Game.exp));
    }
}
