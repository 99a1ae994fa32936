using Newtonsoft.Json.Linq;

/// <summary>A place in the database. What follows an await runs on the main thread.</summary>
public sealed class DatabaseReference
{
    readonly FirebaseDatabase database;
    readonly string path;

    internal DatabaseReference(FirebaseDatabase database, string path) => (this.database, this.path) = (database, path);

    public string Key => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>One step down. Names come from players too, so one that could lead elsewhere is refused.</summary>
    public DatabaseReference Child(string name) => new(database, path.Length == 0 ? Plain(name) : $"{path}/{Plain(name)}");

    public Task<DataSnapshot> GetValueAsync() => Task.Run(() => new DataSnapshot(Key, database.Store.Read(path)));

    /// <summary>Replaces all that lies there.</summary>
    public Task SetValueAsync(JToken value) => Write(() => database.Store.Write(path, ServerValue.Resolve(value)));

    /// <summary>Leaves other members as they are.</summary>
    public Task UpdateChildrenAsync(JObject members) => Write(() => database.Store.Change(path, known =>
    {
        var merged = known as JObject ?? [];
        foreach (var (name, member) in members) merged[name] = ServerValue.Resolve(member);
        return merged;
    }));

    /// <summary>What the place holds after the change.</summary>
    public Task<DataSnapshot> RunTransaction(Func<JToken, JToken> change)
    {
        var isJoining = path == FirebaseDatabase.Admins;
        if (!isJoining) database.MustBeOwn(path);
        return Task.Run(() => new DataSnapshot(Key, database.Store.Change(path, known =>
        {
            var changed = ServerValue.Resolve(change(known?.DeepClone()));
            if (isJoining) database.MustOnlyJoin(known, changed);
            return changed;
        })));
    }

    public DatabaseQuery OrderByChild(string name) => new(this, name);

    /// <summary>Whether it is one plain element of a path.</summary>
    internal static bool IsName(string name) => !string.IsNullOrEmpty(name) && name.IndexOfAny(['/', '.', '#', '$', '[', ']']) < 0 && !name.Any(char.IsControl);

    /// <summary>The name as it is, or an error.</summary>
    internal static string Plain(string name) => IsName(name) ? name : throw new ArgumentException($"\"{name}\" can't be a name in the database.", nameof(name));

    Task Write(Action write)
    {
        database.MustBeOwn(path);
        return Task.Run(write);
    }
}
