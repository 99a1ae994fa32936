namespace Engine;

/// <summary>Where everything is kept that outlives the program. Runs without a player get a folder of their own that ends with them.</summary>
public static class DataFolder
{
    /// <summary>A window that was just closed may still write, and others look at files for a moment.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    static string? path;
    static FileStream? claim;

    public static string Path => path ?? UseTemporary();

    /// <summary>The folder ends with the program. Whoever keeps a file in it open closes it now: Windows deletes none that is open.</summary>
    public static event Action? Ending;

    /// <summary>Another program uses the folder that this one was to have. Each would undo what the other keeps, so this one has a folder that ends with it.</summary>
    public static bool IsTaken { get; private set; }

    /// <summary>The usual place of an application's data on this system.</summary>
    public static string UsualFor(string application) =>
        System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), application);

    /// <summary>Call it before anything is read or written. Fails for a folder that can't be made or looked into.</summary>
    public static void Use(string folder)
    {
        folder = System.IO.Path.GetFullPath(folder);
        Directory.CreateDirectory(folder);
        // Otherwise it would seem to be empty.
        Directory.GetFileSystemEntries(folder);
        var file = System.IO.Path.Combine(folder, "in-use");
        IsTaken = !SpinWait.SpinUntil(() => Claim(file), patience);
        if (IsTaken) UseTemporary();
        else Open(folder);
    }

    public static string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>The system gives the claim back, however the program ends. Without the file, where none can be made, there is nothing to claim.</summary>
    static bool Claim(string file) =>
        claim?.Name == file || TryClaim(file, FileMode.OpenOrCreate, FileAccess.ReadWrite) || TryClaim(file, FileMode.Open, FileAccess.Read) || !System.IO.File.Exists(file);

    /// <summary>Also what can't be written, on a disk that has become read-only, is held by one program only.</summary>
    static bool TryClaim(string file, FileMode mode, FileAccess access)
    {
        try
        {
            var claimed = new FileStream(file, mode, access, FileShare.None);
            claim?.Dispose();
            claim = claimed;
            return true;
        }
        catch (UnauthorizedAccessException)
        {
            return access == FileAccess.Read;
        }
        catch (IOException)
        {
            return false;
        }
    }

    internal static string UseTemporary()
    {
        claim?.Dispose();
        claim = null;
        var folder = Directory.CreateTempSubdirectory("engine-").FullName;
        Open(folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Delete(folder);
        return folder;
    }

    internal static void Delete(string folder)
    {
        WriteBehind.Finish();
        // If somebody looks into it for longer, it stays, and the program ends all the same.
        SpinWait.SpinUntil(() => TryDelete(folder), patience);
    }

    /// <summary>What is being opened right now comes too late for the first try.</summary>
    static bool TryDelete(string folder)
    {
        Preferences.Close();
        Ending?.Invoke();
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
        return !Directory.Exists(folder);
    }

    static void Open(string folder)
    {
        path = folder;
        Preferences.Open(File("preferences"));
    }
}
