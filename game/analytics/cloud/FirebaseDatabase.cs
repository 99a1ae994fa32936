using Newtonsoft.Json.Linq;

/// <summary>The database as the game uses it: everybody's records can be read, and only one's own be written.</summary>
public sealed class FirebaseDatabase(DatabaseStore store, FirebaseAuth auth) : IDisposable
{
    // The clock is written by asking for the time.
    const string Clock = "ts";

    /// <summary>A list of ids that everybody may add their own to.</summary>
    internal const string Admins = "admins";

    static readonly string[] Shared = ["users", "scores"];

    internal DatabaseStore Store { get; } = store;

    public DatabaseReference RootReference => new(this, "");

    public void Dispose() => Store.Dispose();

    /// <summary>Nobody enters or removes somebody else.</summary>
    internal void MustOnlyJoin(JToken before, JToken after)
    {
        JArray joined = [.. before as JArray ?? [], auth.UserId];
        if (auth.UserId is null || !JToken.DeepEquals(before, after) && !JToken.DeepEquals(joined, after)) throw new UnauthorizedAccessException("Players may only add themselves to the admins.");
    }

    internal void MustBeOwn(string path)
    {
        if (path == Clock || auth.UserId is { } player && Shared.Any(node => $"{path}/".StartsWith($"{node}/{player}/", StringComparison.Ordinal))) return;
        throw new UnauthorizedAccessException($"\"{path}\" belongs to somebody else.");
    }
}
