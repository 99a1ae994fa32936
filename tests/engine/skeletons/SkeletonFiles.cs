namespace Tests;

static class SkeletonFiles
{
    /// <summary>Reads texts as if they were files of one folder; the last one is the answer.</summary>
    public static SkeletonData Read(params ReadOnlySpan<string> namesAndTexts)
    {
        var folder = Directory.CreateTempSubdirectory("skeletons-").FullName;
        try
        {
            for (var i = 0; i < namesAndTexts.Length; i += 2) File.WriteAllText(FileOf(namesAndTexts[i]), namesAndTexts[i + 1]);
            return SkeletonFile.Read(new AssetFile(namesAndTexts[^2], FileOf(namesAndTexts[^2])));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }

        string FileOf(string name) => Path.Combine(folder, name + ".json");
    }
}
