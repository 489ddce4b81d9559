using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>
/// The host's look at what the other player's weapon sends out. Its copy here runs the same code, and would send the same by itself:
/// whatever it wouldn't is dropped, and so is what leaves faster, or from where neither he nor any shot of his is.
/// What a shot leaves behind may follow it once, whenever that is.
/// </summary>
internal sealed class FairShots
{
    /// <summary>Seconds of play for which it is remembered what the copy would have sent.</summary>
    private const double Memory = 1;

    /// <summary>How many times as fast as the copy's a shot may be.</summary>
    private const float Faster = 1.05f;

    /// <summary>How far from its owner or itself a weapon puts what it sends out, such as a wall.</summary>
    private const float Reach = 6;

    private readonly HeldWeapon copy;
    private readonly FairPlay fairPlay;

    /// <summary>By the number of the thing: until when it may come, and how fast.</summary>
    private readonly Dictionary<int, (double Time, float Speed)> due = [];

    public FairShots(HeldWeapon copy, FairPlay fairPlay)
    {
        (this.copy, this.fairPlay) = (copy, fairPlay);
        copy.Meant.Add(deed =>
        {
            if (!IsLeftByShot(deed.Number))
                due[deed.Number] = (copy.World.Time.Now + Memory, deed.Way.Length());
        });
    }

    /// <summary>The copy has come to where it would send the same.</summary>
    public bool IsDue(in Deed deed) => deed.What != DeedKind.Send || Find(deed) != null;

    /// <summary>Believes it, once.</summary>
    public bool Allows(in Deed deed)
    {
        if (deed.What != DeedKind.Send)
            return true;
        // His death may be known here before his last firing is seen.
        if (Find(deed) is not { } number)
            return !copy.Owner.Health.IsDead && fairPlay.Refuse($"a {copy.Things[deed.Number].Name} that it can't have sent out");
        due.Remove(number);
        if (!IsFromThere(deed))
            return fairPlay.Refuse($"a {copy.Things[deed.Number].Name} from afar");
        for (var i = 0; i < copy.Things.Count; i++)
            if (Carrier(i).Object == copy.Things[deed.Number])
                due[i] = (double.PositiveInfinity, 0);
        if (copy.Things[deed.Number].Get<Body>() is { } shot)
            fairPlay.Start(shot, deed.At, deed.Way.Length());
        return true;
    }

    private bool IsFromThere(in Deed deed)
    {
        var from = Carrier(deed.Number);
        var flown = IsLeftByShot(deed.Number) ? fairPlay.Drift(from) : 0;
        return fairPlay.Apart(copy.Owner.Chest, deed.At) < Reach || fairPlay.Apart(from, deed.At) < Reach + flown;
    }

    /// <summary>What a thing belongs to: a part of the weapon, or a shot that leaves it behind.</summary>
    private Body Carrier(int number) => copy.Things[number].Need<Effect>().LinkedBody;

    private bool IsLeftByShot(int number) => copy.Things.Contains(Carrier(number).Object);

    /// <summary>That very thing, or one of the same sort: the copy may have taken another one out of several.</summary>
    private int? Find(in Deed deed)
    {
        if (deed.Number >= copy.Things.Count)
            return null;
        if (IsDue(deed.Number, deed.Way.Length()))
            return deed.Number;
        foreach (var number in due.Keys)
            if (copy.Things[number].Name == copy.Things[deed.Number].Name && IsDue(number, deed.Way.Length()))
                return number;
        return null;
    }

    private bool IsDue(int number, float speed) =>
        due.TryGetValue(number, out var last) && copy.World.Time.Now < last.Time && speed <= last.Speed * Faster;
}
