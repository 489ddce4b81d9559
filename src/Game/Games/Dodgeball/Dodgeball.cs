using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A ball in a dome that nobody may touch but with his flail. Two hits lose.</summary>
public sealed class Dodgeball() : MiniGame(2)
{
    public override string Title => Texts.In("DODGEBALL", "BÓNG NÉ");

    public override string About =>
        Texts.In("Hit the ball with your flail. Two touches lose.", "Đánh bóng bằng chùy. Chạm hai lần là thua.");

    public override WeaponKind? Gives => WeaponKind.Flail;

    public override MatchRecord Prepare(MatchChoices choices) => base.Prepare(choices) with { Arena = new Dome() };

    public override Referee AppointReferee(MatchRecord match) => new DodgeballReferee { Record = match };

    public override Component Camera() => new FollowCamera { Floor = -3.5f };

    public override Driver Bot(int level) => new DodgeballBot { Level = level };
}
