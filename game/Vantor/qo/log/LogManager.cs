using System.Globalization;
using System.Text;

namespace qo;

/// <summary>Collects the lines of the session and writes them to its files when the game pauses, quits or fails.</summary>
public partial class LogManager : KSingleton<LogManager>
{
    /// <summary>Characters in memory, above which the next file begins.</summary>
    const int MAX_LOG_SIZE = 2097152;

    /// <summary>A session that has filled so many files writes no more.</summary>
    const int MaxFiles = 5;

    /// <summary>Switched off before the first line, nothing is kept.</summary>
    public static bool Enabled { get; set; } = true;

    static readonly Lock _lockObject = new();

    static StringBuilder _logBuilder;
    static LogSessions sessions;
    static string _baseLogFileName;
    static string _logDirectory;
    static int _currentFileIndex;
    static int savedLength;

    protected LogManager() { }

    protected override void OnInit()
    {
        if (!Enabled) return;
        Start(DataFolder.File("Log"), DateTime.Now);
        Log.CaptureStacks(Log.CurrentLogLevel);
        EngineLog.Written += OnEngineMessage;
        AppDomain.CurrentDomain.UnhandledException += (_, e) => OnUnhandledException(e.ExceptionObject, e.IsTerminating);
    }

    /// <summary>Begins a session with files of its own.</summary>
    internal static void Start(string directory, DateTime now)
    {
        lock (_lockObject)
        {
            _logBuilder = new StringBuilder();
            savedLength = 0;
            _currentFileIndex = 0;
            _logDirectory = directory;
            _baseLogFileName = "log_" + now.ToString("yyyyMMdd_HHmmss", CultureInfo.InvariantCulture);
            lastEngineMessage = null;
            sessions = new LogSessions(directory);
            sessions.Add(_baseLogFileName, now);
        }
    }

    public static void AppendLog(LogKind kind, string logMessage)
    {
        lock (_lockObject) Buffer()?.Append($"{Stamp()} {TagOf(kind)} {logMessage}\n");
    }

    /// <summary>With room for more, or null.</summary>
    static StringBuilder Buffer()
    {
        if (_logBuilder?.Length > MAX_LOG_SIZE) Split();
        return _logBuilder;
    }

    public static void AppendLogFormat(LogKind kind, string format, params object[] args)
    {
        string message;
        try
        {
            message = string.Format(format, args);
        }
        catch (FormatException)
        {
            AppendLog(LogKind.Error, "Log format error: " + format);
            return;
        }
        AppendLog(kind, message);
    }

    /// <summary>Writes what has come since the last time.</summary>
    public static void SaveLogs(bool clearAfterSave)
    {
        string text;
        int part;
        lock (_lockObject)
        {
            if (_logBuilder is null) return;
            text = _logBuilder.ToString(savedLength, _logBuilder.Length - savedLength);
            part = _currentFileIndex;
            if (clearAfterSave) _logBuilder.Clear();
            savedLength = _logBuilder.Length;
        }
        if (text.Length > 0) WriteFile(part, text);
    }

    static void Split()
    {
        if (_currentFileIndex == MaxFiles - 1)
        {
            _logBuilder.Append("=== The log is full ===\n");
            SaveLogs(clearAfterSave: true);
            _logBuilder = null;
            return;
        }
        SaveLogs(clearAfterSave: false);
        var previous = FileNameOf(_currentFileIndex++);
        sessions.SetFileCount(_baseLogFileName, _currentFileIndex + 1);
        _logBuilder.Clear().Append($"=== Continued from {previous} ===\n");
        savedLength = 0;
    }

    static void WriteFile(int part, string text)
    {
        try
        {
            var folder = Path.Combine(_logDirectory, _baseLogFileName);
            Directory.CreateDirectory(folder);
            var path = Path.Combine(folder, FileNameOf(part));
            if (!File.Exists(path)) text = (part == 0 ? FirstHeader() : PartHeader(part)) + text;
            SafeFile.Patiently(() => File.AppendAllText(path, text, Encoding.UTF8));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disc must not stop the game, and there is no place left to tell of it.
        }
    }

    static string TagOf(LogKind kind) => kind switch
    {
        LogKind.Info => "[INFO]",
        LogKind.Warning => "[WARNING]",
        LogKind.Error => "[ERROR]",
        LogKind.Exception => "[EXCEPTION]",
        _ => "[LOG]",
    };
}
