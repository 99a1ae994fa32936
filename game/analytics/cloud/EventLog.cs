using System.Globalization;

/// <summary>What the player did, line by line, in the file "events.log" of the data folder. It never leaves the device.</summary>
public static class EventLog
{
    const int LongestFile = 1 << 20;

    /// <summary>"./play --no-events" switches it off.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>Lines that came while somebody else had the file open. The next one takes them along.</summary>
    static string waiting = "";

    static string Path => DataFolder.File("events.log");

    public static void Write(string name, ReadOnlySpan<Parameter> parameters)
    {
        if (!Enabled) return;
        var line = $"{DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)}  {name}";
        foreach (var parameter in parameters) line += $"  {parameter.Name}={parameter.Value}";
        waiting += line.ReplaceLineEndings(" ") + "\n";
        try
        {
            // The older half of a long history is kept beside it, the rest forgotten.
            if (File.Exists(Path) && new FileInfo(Path).Length > LongestFile) File.Move(Path, Path + ".old", overwrite: true);
            File.AppendAllText(Path, waiting);
            waiting = "";
        }
        catch (IOException error) when (SafeFile.IsInUse(error))
        {
            // Waiting here would hold up the frame.
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Without room on the disk there is no history, and the game goes on.
            waiting = "";
        }
    }
}
