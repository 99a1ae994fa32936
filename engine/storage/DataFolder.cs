namespace Engine;

/// <summary>Where everything is kept that outlives the program. Runs without a player get a folder of their own that ends with them.</summary>
public static class DataFolder
{
    static string? path;

    public static string Path => path ?? Use(Directory.CreateTempSubdirectory("engine-").FullName, temporary: true);

    /// <summary>The usual place of an application's data on this system.</summary>
    public static string UsualFor(string application) =>
        System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), application);

    /// <summary>Call it before anything is read or written.</summary>
    public static void Use(string folder) => Use(System.IO.Path.GetFullPath(folder), temporary: false);

    public static string File(string name) => System.IO.Path.Combine(Path, name);

    static string Use(string folder, bool temporary)
    {
        Directory.CreateDirectory(folder);
        path = folder;
        Preferences.Open(File("preferences"));
        if (temporary) AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        return folder;
    }
}
