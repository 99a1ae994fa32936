using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace KOL.Base;

/// <summary>The addresses of this device.</summary>
public static class NetworkUtility
{
    public static string[] GetAllLocalIPv4(NetworkInterfaceType interfaceType) =>
    [
        .. from network in NetworkInterface.GetAllNetworkInterfaces()
           where network.NetworkInterfaceType == interfaceType && network.OperationalStatus == OperationalStatus.Up
           from address in network.GetIPProperties().UnicastAddresses
           where address.Address.AddressFamily == AddressFamily.InterNetwork
           select address.Address.ToString(),
    ];

    public static string[] GetAllIpV4V6Addresses() => [.. Dns.GetHostAddresses(Dns.GetHostName()).Where(address => !IPAddress.IsLoopback(address)).Select(address => address.ToString())];
}
