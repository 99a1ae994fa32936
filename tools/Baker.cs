/*
 * Bakes all content but the tables, or the tables alone, into a target folder and returns 0 or 1
 * as exit code. Both ways go through the private Bake, which clears old files, runs the given
 * step, gathers problems from it and from EngineLog, and writes the stamp only if there were none.
 */
using Tools.Art;
using Tools.Sounds;
using Tools.Tables;

namespace Tools;

/// <summary>Makes the folder that the programs load from the one that people work in.</summary>
static class Baker
{
    /// <summary>All but the tables, which change more often than anything else.</summary>
    public static int BakeContent(string source, string target) => Bake("Content", target, Path.Combine(target, "stamp"), problems =>
    {
        // The tables folder stays, because the tables are baked by a command of their own.
        foreach (var folder in Directory.GetDirectories(target))
            if (Path.GetFileName(folder) != "tables") Directory.Delete(folder, recursive: true);

        var drawings = Path.Combine(source, "drawings");
        var sounds = Path.Combine(source, "sounds");
        if (Directory.Exists(drawings)) DrawingBaker.Bake(drawings, target, problems);
        if (Directory.Exists(sounds)) SoundBaker.Bake(sounds, Path.Combine(target, "sounds"), problems);
        foreach (var file in Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories))
            if (!IsIn(drawings, file) && !IsIn(sounds, file) && !IsIn(Path.Combine(source, "sheets"), file) && !file.EndsWith(".md"))
                Copy(file, Path.Combine(target, Path.GetRelativePath(source, file)));

        // The last three work on the target alone, so they wait until all before them has gone
        // well.
        if (problems.Count > 0) return;
        FontBaker.Bake(target);
        PortraitBaker.Bake(target);
        MapPictureBaker.Bake(target);
    });

    public static int BakeTables(string sheets, string target) => Bake("Tables", target, target + "-stamp", problems => TableBaker.Bake(sheets, target, problems));

    static int Bake(string what, string target, string stamp, Action<List<string>> bake)
    {
        var started = DateTime.UtcNow;
        Directory.CreateDirectory(target);
        // Takes the files at the top only; for content that includes the old stamp, so a failed
        // bake leaves none behind.
        foreach (var file in Directory.GetFiles(target)) File.Delete(file);

        var problems = new List<string>();
        EngineLog.ToConsole = false;
        EngineLog.Written += (kind, text, _) =>
        {
            if (kind == LogKind.Info) return;
            // Any kind but Info fails the bake. Steps may log from parallel threads, hence the
            // lock.
            lock (problems) problems.Add(text);
        };
        bake(problems);
        // By these words the build knows them; what libraries say of the machine is none of them.
        foreach (var problem in problems) Console.Error.WriteLine($"content: {problem}");
        if (problems.Count > 0) return 1;
        File.WriteAllText(stamp, "");
        Console.WriteLine($"{what} baked in {(DateTime.UtcNow - started).TotalSeconds:0.0} s.");
        return 0;
    }

    /// <summary>
    /// The added separator keeps a folder such as drawings-old from passing as part of drawings.
    /// </summary>
    static bool IsIn(string folder, string file) => file.StartsWith(folder + Path.DirectorySeparatorChar);

    static void Copy(string file, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Copy(file, to);
    }
}
