using Brivo.Fighters;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Match;

public class ScriptTests
{
    [Fact]
    public void A_script_is_played_as_written()
    {
        var script = ScriptReader.Read([
            "match mode=2 players=human,cpu2 teams=0,1 weapons=sword,none seed=1",
            "",
            "1 stick 0 1 0",
            "0.9 health 1 0.9",
            "2.48 health 1 0.25",
            "2 release 0",
            "2.5 end",
        ]);
        Assert.Equal([0, 2, -1, -1], script.Players!);
        Assert.Equal([1, -1, -1, -1], script.Weapons!);
        using var play = new Rehearsal(script);
        var pushed = 0;
        while (!play.Over)
        {
            play.Step();
            pushed += play.Fighter(0)!.Direction == Vector2.UnitX ? 1 : 0;
        }
        Assert.InRange(pushed, 49, 51);
        Assert.Equal(2.5f, play.Time, 2);
        Assert.Equal(0.25f, play.Fighter(1)!.Health.Amount, 2);
        Assert.Contains("\"weapon\":\"sword\"", Report.Moment(play));
        Assert.StartsWith("{\"result\":{\"winner\":-1,", Report.Result(play));
    }

    [Theory, InlineData("pumpkinhead"), InlineData("Pumpkin"), InlineData("8"), InlineData("8+pumpkin+pumpkinhead")]
    public void Clothes_have_the_name_of_their_set_or_its_former_one_or_its_number(string name) =>
        Assert.Equal(new(SkinSet.Pumpkin), ScriptReader.Read([$"match clothes={name}"]).Clothes![0]);

    [Theory]
    [InlineData("1 stik 0 1 0")]
    [InlineData("1 stick 0 1")]
    [InlineData("1 stick 1 1 0")]
    [InlineData("1 stick 2 1 0")]
    [InlineData("1 stick 0 nan 0")]
    [InlineData("soon end")]
    [InlineData("1 button 0 dance down")]
    [InlineData("1 health 0 2")]
    [InlineData("match players=human,robot")]
    [InlineData("match weapons=spoon,none")]
    [InlineData("match clothes=spoon")]
    [InlineData("match clothes=knight+wasp")]
    [InlineData("match colour=red")]
    public void What_it_does_not_know_is_an_error_that_names_the_line(string line)
    {
        var error = Assert.Throws<ScriptException>(() => ScriptReader.Read(["match players=human,cpu1", "", line]));
        Assert.StartsWith("line 3: ", error.Message);
    }
}
