using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Net;

/// <summary>
/// Keeps the arenas of both devices alike. Each moves its pieces itself, in the same step. What pieces do because of who touches
/// them the host tells, and whom a danger catches, his own device.
/// </summary>
internal sealed class SharedArena
{
    private readonly List<IReactive> pieces;
    private readonly Health other;
    private readonly PostOffice office;
    private readonly Func<Moment> now;
    private readonly World world;

    /// <param name="ground">All of the arena.</param>
    /// <param name="other">The health of the fighter who lives on the other device.</param>
    public SharedArena(SceneObject ground, Health other, PostOffice office, Func<Moment> now)
    {
        (this.other, this.office, this.now, world) = (other, office, now, ground.World!);
        Clock = new(office, now, world);
        pieces = ground.GetAllBelow<IReactive>(withInactive: true);
    }

    /// <summary>Keeps both arenas in the same step.</summary>
    public SharedClock Clock { get; }

    /// <param name="here">The slot of whoever lives here; the first is the host.</param>
    public void Listen(Diary diary, int here)
    {
        Clock.Listen(here);
        if (here != 0)
        {
            office.Read<ReactionMessage>(React);
            Brawl.Here.Suffered.Add(cost => office.Send(new HarmMessage(now(), cost ?? HarmMessage.Deadly)));
            return;
        }
        diary.Read<HarmMessage>(office, message => other.Lose(message.Cost < HarmMessage.Deadly ? message.Cost : null));
        Brawl.Here.Reacted.Add(told =>
            office.Send(new ReactionMessage(now().Match, (short)pieces.IndexOf((IReactive)told.Piece), Clock.Steps, told.Delay))
        );
    }

    public void Close()
    {
        Clock.Close();
        office.Forget<ReactionMessage>();
        office.Forget<HarmMessage>();
    }

    /// <summary>In the same step as on the host, if that is still to come.</summary>
    private void React(ReactionMessage message)
    {
        if (message.Match != now().Match || message.Piece >= pieces.Count)
            return;
        var piece = pieces[message.Piece];
        var delay = message.Delay - (Clock.Steps - message.Steps) * world.Time.Step;
        if (message.Delay > 0 && delay > 0)
            ((Component)piece).Later(piece.React, Math.Min(delay, message.Delay));
        else
            piece.React();
    }
}
