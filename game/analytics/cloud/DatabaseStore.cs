using Microsoft.Data.Sqlite;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

/// <summary>The database that stands in for a shared one on a server: a tree of JSON values in a file of the data folder.</summary>
/// <remarks>Each value that is no object is a row, known by its path. Whoever reads a place gets all that lies below it.</remarks>
public sealed class DatabaseStore : IDisposable
{
    const int NotADatabase = 26, Corrupt = 11;

    readonly Lock turn = new();
    readonly SqliteConnection connection;

    DatabaseStore(SqliteConnection connection)
    {
        this.connection = connection;
        DataFolder.Ending += Dispose;
    }

    /// <summary>A damaged file is set aside, and a new one takes its place.</summary>
    public static DatabaseStore Open(string file)
    {
        try
        {
            return OpenFile(file);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is NotADatabase or Corrupt)
        {
            EngineLog.Error($"The database can't be read and is kept as {SafeFile.SetAside(file)}: {error.Message}");
            return OpenFile(file);
        }
    }

    /// <summary>Whoever is writing right now comes to the end first.</summary>
    public void Dispose()
    {
        DataFolder.Ending -= Dispose;
        lock (turn) connection.Dispose();
    }

    /// <summary>Null for a place where there is nothing.</summary>
    public JToken Read(string path)
    {
        lock (turn)
        {
            using var read = Command("SELECT path, value FROM leaf WHERE path = $path OR (path > $below AND path < $end) ORDER BY path", path);
            using var rows = read.ExecuteReader();
            JToken found = null;
            while (rows.Read())
            {
                var place = rows.GetString(0);
                if (ValueOf(place, rows.GetString(1)) is not { } value) continue;
                if (place == path) return value;
                Put((JObject)(found ??= new JObject()), place[(path.Length + 1)..].Split('/'), value);
            }
            return found;
        }
    }

    /// <summary>Replaces all that lies there. Null removes it.</summary>
    public void Write(string path, JToken value) => Change(path, _ => value);

    /// <summary>Nobody else writes between the reading and the writing, not even a second program.</summary>
    public JToken Change(string path, Func<JToken, JToken> change)
    {
        lock (turn)
        {
            using var transaction = connection.BeginTransaction();
            var changed = change(Read(path));
            WriteInside(path, changed);
            transaction.Commit();
            return changed;
        }
    }

    static readonly JsonSerializerSettings ReadAsWritten = new() { DateParseHandling = DateParseHandling.None };

    /// <summary>Null for what can't be read: it takes nothing else along.</summary>
    static JToken ValueOf(string place, string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<JToken>(text, ReadAsWritten);
        }
        catch (JsonException error)
        {
            EngineLog.Warning($"The database holds nothing that can be read at {place}: {error.Message}");
            return null;
        }
    }

    static DatabaseStore OpenFile(string file)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            connection.Open();
            using var prepare = connection.CreateCommand();
            prepare.CommandText = "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; CREATE TABLE IF NOT EXISTS leaf (path TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;";
            prepare.ExecuteNonQuery();
            // A damaged page in the middle would only be noticed by whoever reads it.
            prepare.CommandText = "PRAGMA quick_check(1)";
            if (prepare.ExecuteScalar() is string found && found != "ok") throw new SqliteException(found, Corrupt);
            return new DatabaseStore(connection);
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    void WriteInside(string path, JToken value)
    {
        using (var clear = Command("DELETE FROM leaf WHERE path = $path OR (path > $below AND path < $end)", path)) clear.ExecuteNonQuery();
        // What was a value gives way to what now lies below it.
        for (var at = path.LastIndexOf('/'); at > 0; at = path.LastIndexOf('/', at - 1))
            using (var above = Command("DELETE FROM leaf WHERE path = $path", path[..at])) above.ExecuteNonQuery();
        Insert(path, value);
    }

    void Insert(string path, JToken value)
    {
        if (value is null or { Type: JTokenType.Null }) return;
        if (value is JObject members)
        {
            foreach (var (name, member) in members) Insert($"{path}/{DatabaseReference.Plain(name)}", member);
            return;
        }
        using var insert = Command("INSERT INTO leaf (path, value) VALUES ($path, $value)", path);
        insert.Parameters.AddWithValue("$value", value.ToString(Formatting.None));
        insert.ExecuteNonQuery();
    }

    SqliteCommand Command(string text, string path)
    {
        var command = connection.CreateCommand();
        command.CommandText = text;
        command.Parameters.AddWithValue("$path", path);
        // "0" comes right after "/", so everything below the path lies between the two.
        if (text.Contains("$below")) command.Parameters.AddWithValue("$below", path + "/");
        if (text.Contains("$end")) command.Parameters.AddWithValue("$end", path + "0");
        return command;
    }

    static void Put(JObject into, ReadOnlySpan<string> names, JToken value)
    {
        foreach (var name in names[..^1])
        {
            if (into[name] is not JObject next) into[name] = next = [];
            into = next;
        }
        into[names[^1]] = value;
    }
}
