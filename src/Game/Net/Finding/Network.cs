using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Brivo.Net;

/// <summary>A network in which this device is.</summary>
/// <param name="Own">Its address there.</param>
/// <param name="Everybody">The address at which all devices there listen.</param>
internal sealed record Network(IPAddress Own, IPAddress Mask, IPAddress Everybody)
{
    /// <summary>All there are now. It takes a moment, so it is no work for a frame.</summary>
    public static IReadOnlyList<Network> FindAll()
    {
        try
        {
            return
            [
                .. NetworkInterface
                    .GetAllNetworkInterfaces()
                    .Where(static device => device.OperationalStatus is OperationalStatus.Up or OperationalStatus.Unknown)
                    .SelectMany(static device => device.GetIPProperties().UnicastAddresses)
                    .Where(static one => one.Address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(one.Address))
                    .Select(static one => new Network(one.Address, one.IPv4Mask, Last(one.Address, one.IPv4Mask))),
            ];
        }
        catch (NetworkInformationException)
        {
            return [];
        }
    }

    public bool Has(IPAddress address) => Last(address, Mask).Equals(Everybody);

    /// <summary>The highest address of the network in which an address is.</summary>
    private static IPAddress Last(IPAddress address, IPAddress mask) =>
        new([.. address.GetAddressBytes().Zip(mask.GetAddressBytes(), static (own, net) => (byte)(own | ~net))]);
}
