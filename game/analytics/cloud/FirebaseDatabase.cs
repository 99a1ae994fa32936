/// <summary>The database as the game uses it: everybody's records can be read, and only one's own be written.</summary>
public sealed class FirebaseDatabase(DatabaseStore store, FirebaseAuth auth) : IDisposable
{
    // The clock is written by asking for the time.
    const string Clock = "ts";

    static readonly string[] Shared = ["users", "scores"];

    internal DatabaseStore Store { get; } = store;

    public DatabaseReference RootReference => new(this, "");

    public void Dispose() => Store.Dispose();

    internal void MustBeOwn(string path)
    {
        if (path == Clock || auth.UserId is { } player && Shared.Any(node => $"{path}/".StartsWith($"{node}/{player}/", StringComparison.Ordinal))) return;
        throw new UnauthorizedAccessException($"\"{path}\" belongs to somebody else.");
    }
}
