namespace Tests;

public class DataFolderTests
{
    /// <summary>The other program is a second claim to the same folder.</summary>
    [Fact]
    public void OnlyOneProgramUsesAFolder()
    {
        var folder = Directory.CreateTempSubdirectory("taken-").FullName;
        using (new FileStream(Path.Combine(folder, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
        {
            DataFolder.Use(folder);
            Assert.True(DataFolder.IsTaken);
            Assert.NotEqual(folder, DataFolder.Path);
        }
        DataFolder.Use(folder);
        Assert.Equal((false, folder), (DataFolder.IsTaken, DataFolder.Path));
        Leave(folder);
    }

    /// <summary>As on a disk that has become read-only. A program that runs stands for it: nobody can write it either.</summary>
    [Fact]
    public void AFolderThatCantBeWrittenIsNotTaken()
    {
        if (!OperatingSystem.IsLinux()) return;
        var folder = Directory.CreateTempSubdirectory("read-only-").FullName;
        File.CreateSymbolicLink(Path.Combine(folder, "in-use"), Environment.ProcessPath!);
        DataFolder.Use(folder);
        Assert.Equal((false, folder), (DataFolder.IsTaken, DataFolder.Path));
        Leave(folder);
    }

    /// <summary>Windows deletes no file that is open.</summary>
    [Fact]
    public void WhatEndsWithTheProgramIsClosedBefore()
    {
        var folder = DataFolder.UseTemporary();
        Preferences.Set("open", 1);
        using var database = DatabaseStore.Open(DataFolder.File("cloud.db"));
        DataFolder.Delete(folder);
        Assert.False(Directory.Exists(folder));
        // Linux would delete them all the same.
        if (OperatingSystem.IsLinux()) Assert.DoesNotContain(Directory.GetFiles("/proc/self/fd"), file => new FileInfo(file).LinkTarget?.StartsWith(folder) == true);
        DataFolder.UseTemporary();
    }

    static void Leave(string folder)
    {
        DataFolder.UseTemporary();
        Directory.Delete(folder, recursive: true);
    }
}
