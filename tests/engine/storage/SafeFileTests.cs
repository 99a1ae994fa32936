/*
 * Checks that SafeFile replaces a file as a whole, keeps its old content under another name if
 * asked, and follows links to the place they lead to. Each test sets up real files and links in
 * its own temporary folder and looks at what is there afterwards. Tests that depend on links,
 * locks or system files return early where the platform treats these differently.
 */
namespace Tests;

public sealed class SafeFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("safe-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    string In(string name) => Path.Combine(folder, name);

    /// <summary>Windows makes links for administrators alone.</summary>
    [Theory]
    [InlineData("there/file", true)]
    [InlineData("there/file", false)]
    [InlineData("again", true)]
    public void WhoeverWritesALinkWritesWhereItLeads(string target, bool isThere)
    {
        if (OperatingSystem.IsWindows()) return;
        Directory.CreateDirectory(In("there"));
        // With the target again, link leads to a link, so the whole chain must be followed.
        File.CreateSymbolicLink(In("again"), "there/file");
        File.CreateSymbolicLink(In("link"), target);
        if (isThere) File.WriteAllText(In("there/file"), "old");
        // The old file can't be opened for writing, so it has to be replaced.
        if (isThere) File.SetUnixFileMode(In("there/file"), UnixFileMode.UserRead);

        Assert.True(SafeFile.Write(In("link"), "new"u8, keepOldAs: In("copy")));

        // The content arrives at the end of the chain, and the link is still a link. Without an
        // old file the target is created.
        Assert.Equal(("new", target), (File.ReadAllText(In("there/file")), new FileInfo(In("link")).LinkTarget));
        // No file used on the way may stay beside the target.
        Assert.Single(Directory.GetFiles(In("there")));
        Assert.Equal(isThere, File.Exists(In("copy")) && File.ReadAllText(In("copy")) == "old");
        // What was nobody else's business stays so, and can be written again.
        if (isThere) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(In("there/file")));
    }

    /// <summary>The folder of all saves may be a link itself.</summary>
    [Fact]
    public void ALinkLeadsOutOfTheFolderWhereItLies()
    {
        if (OperatingSystem.IsWindows()) return;
        Directory.CreateDirectory(In("disk/there"));
        Directory.CreateDirectory(In("disk/saves"));
        // Counts from the real folder disk/saves. Taken from the path saves/file as it is written,
        // it would lead to there/file, which doesn't exist.
        File.CreateSymbolicLink(In("disk/saves/file"), "../there/file");
        Directory.CreateSymbolicLink(In("saves"), "disk/saves");
        SafeFile.Write(In("saves/file"), "new"u8);
        Assert.Equal("new", File.ReadAllText(In("disk/there/file")));
        Assert.True(SafeFile.Exists(In("saves/file")));
    }

    [Fact]
    public void LinksInACircleAreAnError()
    {
        if (OperatingSystem.IsWindows()) return;
        File.CreateSymbolicLink(In("link"), "link");
        Assert.Throws<IOException>(() => SafeFile.Exists(In("link")));
    }

    /// <summary>A run as administrator was killed while it wrote. A file of the system stands for what it left.</summary>
    [Theory]
    [InlineData("file.new")]
    [InlineData("copy.new")]
    public void WhatSomebodyElseLeftIsNoHindrance(string left)
    {
        if (!OperatingSystem.IsLinux()) return;
        File.WriteAllText(In("file"), "old");
        // The leftover leads to a file that can't be written, so it must be removed, not written
        // into.
        File.CreateSymbolicLink(In(left), "/proc/version");
        Assert.True(SafeFile.Write(In("file"), "new"u8, keepOldAs: In("copy")));
        Assert.Equal(("new", "old"), (File.ReadAllText(In("file")), File.ReadAllText(In("copy"))));
    }

    /// <summary>Nobody is to be told that the disk is full.</summary>
    [Fact]
    public void AFileInUseIsNoLackOfRoom()
    {
        // Windows replaces no file that is open.
        if (OperatingSystem.IsWindows()) return;
        File.WriteAllText(In("file"), "old");
        using (new FileStream(In("file"), FileMode.Open, FileAccess.Read, FileShare.None)) Assert.True(SafeFile.Write(In("file"), "new"u8, keepOldAs: In("copy")));
        Directory.CreateDirectory(In("copy.new"));
        // The folder blocks the copy. False says that the old content wasn't kept; the new one is
        // written nevertheless.
        Assert.False(SafeFile.Write(In("file"), "newer"u8, keepOldAs: In("copy")));
        Assert.Equal("newer", File.ReadAllText(In("file")));
    }
}
