namespace Engine;

/// <summary>Opens pages and letters in the programs that the player uses for them. Without a window nothing opens.</summary>
public static class Browser
{
    static readonly string[] schemes = [Uri.UriSchemeHttp, Uri.UriSchemeHttps, Uri.UriSchemeMailto];
    static Action<Uri> open = static _ => { };

    /// <summary>Uses the programs of the machine.</summary>
    public static void Connect(Action<Uri> opener) => open = opener;

    /// <summary>Web pages and letters alone: other addresses could start any program.</summary>
    /// <returns>Whether it was opened.</returns>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !schemes.Contains(uri.Scheme))
        {
            EngineLog.Warning($"\"{address}\" is neither a web page nor a letter and stays closed.");
            return false;
        }
        try
        {
            open(uri);
            return true;
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, "opening " + uri);
            return false;
        }
    }
}
