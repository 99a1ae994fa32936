using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace qo;

/// <summary>The list of the latest sessions, "sessions.meta". The folders of older ones are removed.</summary>
partial class LogSessions(string _logDirectory)
{
    const int Kept = 10;

    readonly string _sessionMetaFilePath = Path.Combine(_logDirectory, "sessions.meta");

    [GeneratedRegex(@"^log_\d{8}_\d{6}\z")]
    private static partial Regex FolderOfASession { get; }

    /// <summary>One session of the list.</summary>
    public class SessionMetaInfo
    {
        public string SessionId;
        public string StartTime;
        public int MaxFileCount = 1;

        public DateTime Start => DateTime.TryParse(StartTime, CultureInfo.InvariantCulture, out var time) ? time : DateTime.MinValue;
    }

    public void Add(string id, DateTime start) => Change(list =>
    {
        list.Add(new SessionMetaInfo { SessionId = id, StartTime = start.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture) });
        if (list.Count <= Kept) return list;
        var byAge = list.OrderBy(session => session.Start).ToList();
        foreach (var old in byAge.SkipLast(Kept)) Remove(old.SessionId);
        return [.. byAge.TakeLast(Kept)];
    });

    public void SetFileCount(string id, int count)
    {
        if (!File.Exists(_sessionMetaFilePath)) return;
        Change(list =>
        {
            if (list.Find(session => session.SessionId == id) is { } own) own.MaxFileCount = count;
            return list;
        });
    }

    public List<SessionMetaInfo> Read()
    {
        var list = new List<SessionMetaInfo>();
        if (!File.Exists(_sessionMetaFilePath)) return list;
        foreach (var line in File.ReadLines(_sessionMetaFilePath))
        {
            if (line.StartsWith("[SESSION]")) list.Add(new SessionMetaInfo());
            else if (list.Count == 0) continue;
            else if (ValueOf(line, "SessionId=") is { } id) list[^1].SessionId = id;
            else if (ValueOf(line, "StartTime=") is { } start) list[^1].StartTime = start;
            else if (int.TryParse(ValueOf(line, "MaxFileCount="), out var count)) list[^1].MaxFileCount = count;
        }
        list.RemoveAll(session => string.IsNullOrEmpty(session.SessionId));
        return list;
    }

    /// <summary>A log that can't be written must not stop the game.</summary>
    void Change(Func<List<SessionMetaInfo>, List<SessionMetaInfo>> change)
    {
        try
        {
            Directory.CreateDirectory(_logDirectory);
            SafeFile.Write(_sessionMetaFilePath, [.. Encoding.UTF8.Preamble, .. Encoding.UTF8.GetBytes(TextOf(change(Read())))]);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    /// <summary>The list could name any folder: only those that a session makes are removed.</summary>
    void Remove(string id)
    {
        var folder = Path.Combine(_logDirectory, id);
        if (FolderOfASession.IsMatch(id) && Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }

    static string TextOf(List<SessionMetaInfo> list)
    {
        var text = new StringBuilder();
        text.Append($"=== QUARN LOG SESSIONS ===\nUpdated: {DateTime.Now:yyyy-MM-dd HH:mm:ss}\nTotal Sessions: {list.Count}\n");
        text.Append('=', 40).Append("\n\n");
        foreach (var session in list)
            text.Append($"[SESSION]\nSessionId={session.SessionId}\nStartTime={session.StartTime}\nMaxFileCount={session.MaxFileCount}\n\n");
        return text.ToString();
    }

    static string ValueOf(string line, string name) => line.StartsWith(name, StringComparison.Ordinal) ? line[name.Length..] : null;
}
