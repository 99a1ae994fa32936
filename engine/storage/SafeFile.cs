namespace Engine;

/// <summary>Files that are whole at every moment, even when the program is killed while it writes them.</summary>
public static class SafeFile
{
    /// <summary>Writes beside the file, flushes, and only then takes its place.</summary>
    /// <param name="keepOldAs">Where the present file goes, so that it is not lost.</param>
    /// <returns>False when there was no room to keep the present file. What was kept before it stays.</returns>
    public static bool Write(string path, ReadOnlySpan<byte> content, string? keepOldAs = null)
    {
        var beside = path + ".new";
        try
        {
            using var file = new FileStream(beside, FileMode.Create, FileAccess.Write);
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        catch (IOException)
        {
            // Half a file takes room that the next try needs.
            File.Delete(beside);
            throw;
        }
        // A copy, not a move: the file itself must never be missing.
        var isKept = keepOldAs is null || !File.Exists(path) || TryCopy(path, keepOldAs);
        File.Move(beside, path, overwrite: true);
        return isKept;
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
        Copy(path, aside);
        return aside;
    }

    static string FreeName(string path)
    {
        for (var number = 1; ; number++)
            if ($"{path}.damaged{number}" is var name && !File.Exists(name)) return name;
    }

    static bool TryCopy(string from, string to)
    {
        try
        {
            Copy(from, to);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    static void Copy(string from, string to)
    {
        var beside = to + ".new";
        try
        {
            File.Copy(from, beside, overwrite: true);
            File.Move(beside, to, overwrite: true);
        }
        catch (IOException)
        {
            File.Delete(beside);
            throw;
        }
    }
}
