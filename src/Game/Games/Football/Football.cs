using System.Globalization;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Two in rocket boots and a ball. Three goals win.</summary>
public class Football(int number) : MiniGame(number)
{
    public Football()
        : this(0) { }

    public override string Title => Texts.In("FOOTBALL", "BÓNG ĐÁ");

    public override string About => Texts.In("Three goals win.", "Ghi ba bàn để thắng.");

    public override WeaponKind? Gives => WeaponKind.Boots;

    protected virtual bool Gravity => true;

    public override MatchRecord Prepare(MatchChoices choices)
    {
        var match = base.Prepare(choices);
        return match with
        {
            Arena = new Pitch { Gravity = Gravity },
            Rules = match.Rules with { HasGravity = Gravity },
        };
    }

    public override Referee AppointReferee(MatchRecord match) => new FootballReferee { Record = match };

    /// <summary>The ribbon hangs before the scoreboard, and so it takes the result over.</summary>
    public override SceneObject Verdict(MatchResult result)
    {
        var (ribbon, goals) = (base.Verdict(result), World.Current.Find<Scoreboard>()!.TakeDown());
        ribbon.Add(Goals(Anchor.Left, -52, 0));
        ribbon.Add(Goals(Anchor.Right, 52, 1));
        return ribbon;

        SceneObject Goals(Vector2 end, float x, int team) =>
            new("Goals")
            {
                Place.Fixed(end, x, 0, 64, 64),
                new Slab(Hue.Teams[team], 16, 0),
                new Label(goals[team].ToString(CultureInfo.InvariantCulture), Widgets.Words(40)),
            };
    }

    public override Component Camera() => new FollowCamera { Floor = -3.5f, Room = new(21, 18) };

    public override Driver Bot(int level) => new FootballBot { Level = level };
}

/// <summary>Football without gravity.</summary>
public sealed class Weightless() : Football(1)
{
    public override string Title => Texts.In("WEIGHTLESS FOOTBALL", "BÓNG ĐÁ KHÔNG TRỌNG LỰC");

    public override string About => Texts.In("No down, one ball, three goals.", "Không trọng lực, một bóng, ba bàn.");

    public override WeaponKind? Gives => WeaponKind.Gauntlet;

    protected override bool Gravity => false;
}
