using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A race on hoverboards, against the trains.</summary>
public sealed class TrainRun() : MiniGame(5)
{
    public override string Title => Texts.In("TRAIN RUN", "ĐUA TÀU");

    public override string About => Texts.In("Ride to the finish. Mind the trains.", "Lướt về đích. Coi chừng tàu.");

    public override string HowToSteer => Texts.In("Push where you want to ride.", "Đẩy cần về hướng bạn muốn lướt.");

    public override WeaponKind? Gives => WeaponKind.Hoverboard;

    public override MatchRecord Prepare(MatchChoices choices)
    {
        var match = base.Prepare(choices);
        return match with { Arena = new Metro(), Rules = match.Rules with { HasGravity = false } };
    }

    public override Referee AppointReferee(MatchRecord match) => new TrainRunReferee { Record = match };

    public override Component Camera() => new FollowCamera { Room = new(10, 20), Below = 0 };

    public override Driver Bot(int level) => new TrainRunBot { Level = level };
}
