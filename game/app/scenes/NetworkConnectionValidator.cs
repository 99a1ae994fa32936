using System.Net.Sockets;
using System.Text;

public enum NetworkConnectionStatus
{
    Invalid = 0,
    Reached = 1,
    NotReached = 2,
}

/// <summary>Whether the internet can be reached.</summary>
public static class NetworkConnectionValidator
{
    /// <summary>A small file that is there for such checks.</summary>
    public const string k_StandardURL = "http://nmcheck.gnome.org/check_network_status.txt";

    /// <summary>In seconds.</summary>
    const int Patience = 10;

    static Task<NetworkConnectionStatus> asked;

    /// <summary>The next <see cref="VerifyAsync()"/> takes this answer: by then it has mostly come.</summary>
    public static void AskAhead() => asked = VerifyAsync();

    /// <summary>On another thread: the first question takes longer than a frame to ask.</summary>
    public static Task<NetworkConnectionStatus> VerifyAsync() => Interlocked.Exchange(ref asked, null) ??
        Task.Run(static () => Device.HasNetwork ? VerifyAsync(new Uri(k_StandardURL)) : Task.FromResult(NetworkConnectionStatus.NotReached));

    /// <remarks>By hand: a whole web client would take far longer to start than to ask this one question.</remarks>
    internal static async Task<NetworkConnectionStatus> VerifyAsync(Uri address)
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(Patience));
        try
        {
            using var client = new TcpClient();
            // Whoever is behind a proxy asks that.
            var proxy = HttpClient.DefaultProxy.GetProxy(address);
            var asked = proxy ?? address;
            await client.ConnectAsync(asked.Host, asked.Port, patience.Token);
            var stream = client.GetStream();
            await stream.WriteAsync(Encoding.ASCII.GetBytes($"GET {address.AbsoluteUri} HTTP/1.1\r\nHost: {address.Authority}\r\nConnection: close\r\n{SignIn(proxy)}\r\n"), patience.Token);
            var status = new byte["HTTP/1.1 200".Length];
            await stream.ReadExactlyAsync(status, patience.Token);
            return status[^3] is (byte)'2' or (byte)'3' ? NetworkConnectionStatus.Reached : NetworkConnectionStatus.NotReached;
        }
        catch (Exception error) when (error is SocketException or IOException or OperationCanceledException)
        {
            return NetworkConnectionStatus.NotReached;
        }
    }

    /// <summary>The line for a proxy that wants a name and a password.</summary>
    static string SignIn(Uri proxy)
    {
        if (proxy is null || HttpClient.DefaultProxy.Credentials?.GetCredential(proxy, "Basic") is not { UserName.Length: > 0 } known) return "";
        return $"Proxy-Authorization: Basic {Convert.ToBase64String(Encoding.UTF8.GetBytes($"{known.UserName}:{known.Password}"))}\r\n";
    }
}
