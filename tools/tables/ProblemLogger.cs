/*
 * Gathers errors and warnings alike in the caller's list, stripped of colour tags, and drops plain
 * messages.
 */
using System.Text.RegularExpressions;
using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>Collects what the importer complains about, without the colours of its messages.</summary>
sealed partial class ProblemLogger(List<string> problems) : IKolLogger
{
    public void LogError(string message)
    {
        // The list itself is the lock, so messages from several threads are added one by one.
        lock (problems) problems.Add(Tag().Replace(message, ""));
    }

    public void LogWarning(string message) => LogError(message);

    public void LogFormat(string format, string message) => LogError(string.Format(format, message));

    public void Log(string message) { }

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex Tag();
}
