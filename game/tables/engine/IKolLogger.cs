/*
 * Receives what DebugShared passes on once a logger is installed.
 */
namespace KOL.Vantor.Table;

public interface IKolLogger
{
    void LogError(string message);
    void LogWarning(string message);
    void LogFormat(string format, string message);
    void Log(string message);
}
