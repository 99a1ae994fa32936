using System.IO.Compression;

namespace Vantor;

public static class ZipHelper
{
    /// <summary>Packs the files of a folder, without those of folders in it.</summary>
    public static void Zip(string zipFileName, string sourceDirectory)
    {
        using var zip = new ZipArchive(File.Create(zipFileName), ZipArchiveMode.Create);
        foreach (var file in Directory.GetFiles(sourceDirectory))
            if (Path.GetFullPath(file) != Path.GetFullPath(zipFileName)) zip.CreateEntryFromFile(file, Path.GetFileName(file));
    }

    /// <summary>An entry that would land outside the folder is an error.</summary>
    public static void UnZip(string zipFileName, string targetDirectory) =>
        ZipFile.ExtractToDirectory(zipFileName, targetDirectory, overwriteFiles: true);
}
