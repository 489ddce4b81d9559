using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A house grows room by room, and a laser after it. Who has been touched by that twice has lost.</summary>
public sealed class Tower() : MiniGame(3)
{
    public override string Title => Texts.In("TOWER", "THÁP KHỐI");

    public override string About => Texts.In("Climb! Two touches of the laser lose.", "Leo lên! Chạm tia laze hai lần là thua.");

    public override WeaponKind? Gives => WeaponKind.Cards;

    public override MatchRecord Prepare(MatchChoices choices) => base.Prepare(choices) with { Arena = new BuildingSite() };

    public override Referee AppointReferee(MatchRecord match) => new TowerReferee { Record = match };

    public override Component Camera() => new FollowCamera { Below = 0, Room = new(12, 5) };

    public override Driver Bot(int level) => new TowerBot { Level = level };
}
