using System.Globalization;
using System.Text;

namespace qo;

public partial class LogManager
{
    const int InnerExceptions = 3;

    static string lastEngineMessage;

    static string Stamp() => DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture);
    static string Seconds() => DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    static string FileNameOf(int part) => part == 0 ? $"{_baseLogFileName}.txt" : $"{_baseLogFileName}_{part}.txt";

    static string FirstHeader() => $"""
        === QUARN LOG FILE ===
        Generated: {Seconds()}
        Quarn Version: {typeof(EngineLog).Assembly.GetName().Version.ToString(3)}
        Platform: {Environment.OSVersion.Platform}
        Device Model: {Device.Model}
        OS: {Device.OperatingSystem}
        Memory: {Device.MemoryInMegabytes}MB
        Graphics: {Device.Graphics}
        {new string('=', 50)}


        """;

    static string PartHeader(int part) => $"""
        === LOG FILE PART {part} ===
        Generated: {Seconds()}
        Previous file: {FileNameOf(part - 1)}
        {new string('=', 50)}


        """;

    /// <summary>The errors of the engine and of the game's callbacks belong into the log too.</summary>
    static void OnEngineMessage(LogKind kind, string text, string stack)
    {
        if (kind < LogKind.Error || Log.CurrentLogLevel < Log.LogLevel.Error) return;
        // What fails in each frame would fill the disk with one and the same text.
        if (text == Interlocked.Exchange(ref lastEngineMessage, text)) return;
        var block = new StringBuilder();
        block.Append($"{Stamp()} [QUARN-{kind.ToString().ToUpperInvariant()}]\nMessage: {text}\n");
        if (!string.IsNullOrEmpty(stack)) block.Append($"StackTrace:\n{stack}\n");
        Append(block.Append('=', 50).Append('\n'));
        if (kind == LogKind.Exception) SaveLogs(clearAfterSave: false);
    }

    internal static void OnUnhandledException(object thrown, bool isTerminating)
    {
        if (thrown is not Exception exception || Log.CurrentLogLevel < Log.LogLevel.Exception) return;
        var block = new StringBuilder();
        block.Append($"{Stamp()} [FATAL-EXCEPTION]\nType: {exception.GetType().FullName}\n");
        block.Append($"Message: {exception.Message}\nSource: {exception.Source}\nIsTerminating: {isTerminating}\n");
        if (exception.StackTrace is { } stack) block.Append($"StackTrace:\n{stack}\n");
        var inner = exception.InnerException;
        for (var i = 1; i <= InnerExceptions && inner is not null; i++, inner = inner.InnerException)
        {
            block.Append($"Inner Exception ({i}): {inner.GetType().FullName}\nMessage: {inner.Message}\n");
            if (inner.StackTrace is { } innerStack) block.Append($"StackTrace: {innerStack}\n");
        }
        Append(block.Append('!', 70).Append('\n'));
        SaveLogs(clearAfterSave: false);
    }

    static void Append(StringBuilder block)
    {
        lock (_lockObject) Buffer()?.Append(block);
    }
}
