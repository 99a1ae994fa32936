using Tools.Art;
using Tools.Sounds;

namespace Tools;

/// <summary>Makes the folder that the programs load from the one that people work in.</summary>
static class Baker
{
    public static int Bake(string source, string target)
    {
        var started = DateTime.UtcNow;
        if (Directory.Exists(target)) Directory.Delete(target, recursive: true);
        Directory.CreateDirectory(target);

        var problems = new List<string>();
        var drawings = Path.Combine(source, "drawings");
        var sounds = Path.Combine(source, "sounds");
        if (Directory.Exists(drawings)) DrawingBaker.Bake(drawings, target, problems);
        if (Directory.Exists(sounds)) SoundBaker.Bake(sounds, Path.Combine(target, "sounds"), problems);
        foreach (var file in Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories))
            if (!IsIn(drawings, file) && !IsIn(sounds, file) && !file.EndsWith(".md")) Copy(file, Path.Combine(target, Path.GetRelativePath(source, file)));

        if (problems.Count == 0) PortraitBaker.Bake(target);
        foreach (var problem in problems) Console.Error.WriteLine(problem);
        if (problems.Count > 0) return 1;
        File.WriteAllText(Path.Combine(target, "stamp"), "");
        Console.WriteLine($"Content baked in {(DateTime.UtcNow - started).TotalSeconds:0.0} s.");
        return 0;
    }

    static bool IsIn(string folder, string file) => file.StartsWith(folder + Path.DirectorySeparatorChar);

    static void Copy(string file, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Copy(file, to);
    }
}
