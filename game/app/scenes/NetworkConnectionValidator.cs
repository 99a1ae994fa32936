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

    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(10) };

    /// <summary>On another thread: the first question takes longer than a frame to ask.</summary>
    public static Task<NetworkConnectionStatus> VerifyAsync() =>
        Task.Run(static () => Device.HasNetwork ? VerifyAsync(k_StandardURL) : Task.FromResult(NetworkConnectionStatus.NotReached));

    internal static async Task<NetworkConnectionStatus> VerifyAsync(string address)
    {
        try
        {
            using var answer = await client.GetAsync(address);
            return answer.IsSuccessStatusCode ? NetworkConnectionStatus.Reached : NetworkConnectionStatus.NotReached;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            return NetworkConnectionStatus.NotReached;
        }
    }
}
