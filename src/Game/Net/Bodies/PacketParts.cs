namespace Brivo.Net;

internal static class PacketParts
{
    /// <summary>In two bytes for each of its numbers.</summary>
    public static void Pass(this Packet packet, ref ColliderNumber part)
    {
        var (thing, number) = ((short)part.Thing, (short)part.Number);
        packet.Pass(ref thing);
        packet.Pass(ref number);
        part = new(thing, number);
    }
}
