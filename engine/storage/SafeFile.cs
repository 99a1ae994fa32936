namespace Engine;

/// <summary>Files that are whole at every moment, even when the program is killed while it writes them.</summary>
public static class SafeFile
{
    /// <summary>Writes beside the file, flushes, and only then takes its place.</summary>
    /// <param name="keepOldAs">Where the present file goes, so that it is not lost.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, string? keepOldAs = null)
    {
        var beside = path + ".new";
        using (var file = new FileStream(beside, FileMode.Create, FileAccess.Write))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        // A copy, not a move: the file itself must never be missing.
        if (keepOldAs is not null && File.Exists(path)) Copy(path, keepOldAs);
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Renames a damaged file out of the way, to a name that is still free, and answers it.</summary>
    public static string SetAside(string path)
    {
        var aside = FreeName(path);
        File.Move(path, aside);
        return aside;
    }

    /// <summary>The same for a file that stays in use.</summary>
    public static string CopyAside(string path)
    {
        var aside = FreeName(path);
        File.Copy(path, aside);
        return aside;
    }

    static string FreeName(string path)
    {
        for (var number = 1; ; number++)
            if ($"{path}.damaged{number}" is var name && !File.Exists(name)) return name;
    }

    static void Copy(string from, string to)
    {
        File.Copy(from, to + ".new", overwrite: true);
        File.Move(to + ".new", to, overwrite: true);
    }
}
