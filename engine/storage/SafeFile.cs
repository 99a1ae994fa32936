using System.Diagnostics;

namespace Engine;

/// <summary>Files that are whole at every moment, even when the program is killed while it writes them.</summary>
public static class SafeFile
{
    /// <summary>One after the other. More of them lead in a circle.</summary>
    const int MostLinks = 40;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    /// <summary>The error of a file that somebody else has open. Outside Windows only programs like this one keep others out.</summary>
    static readonly int inUse = OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsMacOS() ? 35 : 11;

    /// <summary>Virus scanners, indexers and backups open each new file for a moment, and Windows lets nobody else in meanwhile. So this tries again for a while.</summary>
    public static T Patiently<T>(Func<T> use)
    {
        for (var start = Stopwatch.GetTimestamp(); ;)
            try
            {
                return use();
            }
            catch (IOException error) when (IsInUse(error) && Stopwatch.GetElapsedTime(start) < patience)
            {
                Thread.Sleep(20);
            }
    }

    public static void Patiently(Action use) => Patiently(() =>
    {
        use();
        return true;
    });

    public static bool IsInUse(Exception error) => error is IOException && error.HResult == inUse;

    /// <summary>Somebody else has the file open, or it may not be read just now: that says nothing about what it holds.</summary>
    public static bool IsWithheld(Exception error) => error is UnauthorizedAccessException || IsInUse(error);

    /// <summary>Where a link leads, even if nothing is there yet; for any other path itself.</summary>
    public static string BehindLink(string path) => new FileInfo(path).LinkTarget is null ? path : Followed(Path.GetFullPath(path), MostLinks);

    /// <summary>As the system does it: ".." in a link leads out of the folder where it really lies, also for those who came there by another link.</summary>
    static string Followed(string path, int linksLeft)
    {
        if (Path.GetDirectoryName(path) is not { } folder) return path;
        folder = Followed(folder, linksLeft);
        path = Path.Combine(folder, Path.GetFileName(path));
        if (new FileInfo(path).LinkTarget is not { } target) return path;
        if (linksLeft == 0) throw new IOException($"The links at {path} lead in a circle.");
        return Followed(Path.GetFullPath(target, folder), linksLeft - 1);
    }

    /// <summary>False also for a link that leads nowhere yet.</summary>
    public static bool Exists(string path) => File.Exists(BehindLink(path));

    /// <summary>Takes the place of what is there.</summary>
    public static void Move(string from, string to) => Patiently(() =>
    {
        to = BehindLink(to);
        try
        {
            File.Move(from, to, overwrite: true);
        }
        catch (UnauthorizedAccessException error) when (OperatingSystem.IsWindows() && new FileInfo(to) is { Exists: true, IsReadOnly: false })
        {
            // So Windows calls it when the file is open that is to be replaced.
            throw new IOException(error.Message, inUse);
        }
    });

    /// <summary>Writes beside the file, flushes, and only then takes its place.</summary>
    /// <param name="keepOldAs">Where the present file goes, so that it is not lost.</param>
    /// <returns>False when there was no room to keep the present file. What was kept before it stays.</returns>
    public static bool Write(string path, ReadOnlySpan<byte> content, string? keepOldAs = null)
    {
        path = BehindLink(path);
        var beside = path + ".new";
        try
        {
            using var file = Patiently(() => Create(beside, like: path));
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        catch (IOException)
        {
            // Half a file takes room that the next try needs.
            Patiently(() => File.Delete(beside));
            throw;
        }
        // A copy, not a move: the file itself must never be missing.
        var isKept = keepOldAs is null || !File.Exists(path) || TryCopy(path, keepOldAs);
        Move(beside, path);
        return isKept;
    }

    /// <summary>What a run with other rights left there can't be written, but deleted.</summary>
    static FileStream Create(string path, string like)
    {
        File.Delete(path);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        // What others may not read stays so.
        if (!OperatingSystem.IsWindows() && File.Exists(like)) options.UnixCreateMode = File.GetUnixFileMode(like) | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    /// <summary>Renames a damaged file out of the way, to a name that is still free, and answers it.</summary>
    public static string SetAside(string path)
    {
        path = BehindLink(path);
        var aside = FreeName(path);
        Patiently(() => File.Move(path, aside));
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
            return IsInUse(error);
        }
    }

    static void Copy(string from, string to)
    {
        to = BehindLink(to);
        var beside = to + ".new";
        try
        {
            Patiently(() =>
            {
                File.Delete(beside);
                File.Copy(from, beside);
            });
            Move(beside, to);
        }
        catch (IOException)
        {
            Patiently(() => File.Delete(beside));
            throw;
        }
    }
}
