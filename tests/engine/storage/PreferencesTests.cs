/*
 * Checks that settings survive restarts, damaged files, full disks and files that others hold
 * open. Using the same folder again stands for a restart, since the settings are then read anew
 * from disk. Before a test changes the file by hand it moves to the folder elsewhere, so that the
 * file is no longer in use. Several tests then look twice: at the values in memory, and after
 * another restart at what reached the disk.
 */
namespace Tests;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// Made before the constructor runs, which needs it. xUnit creates the class anew for each
    /// test, so no two share a folder.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("preferences-").FullName;

    public PreferencesTests() => DataFolder.Use(folder);

    public void Dispose()
    {
        // Lets go of the files first; Windows wouldn't delete the folder while one is open.
        DataFolder.UseTemporary();
        Directory.Delete(folder, true);
    }

    /// <summary>As somebody else does who has the file open.</summary>
    FileStream Hold() => new FileStream(Path.Combine(folder, "preferences"), FileMode.Open, FileAccess.Read, FileShare.None);

    [Fact]
    public void ValuesOfAllKindsOutliveTheProgram()
    {
        Preferences.Set("flag", true);
        Preferences.Set("count", int.MinValue);
        Preferences.Set("size", 0.1f);
        // Looks like a date and holds a line break: it must come back as the same text, neither
        // converted nor split in a file that is read by lines.
        Preferences.Set("text", "2024-01-01T00:00:00Z \n 한국어");
        Preferences.Set("gone", 1);
        // The deletion must reach the disk too, or the value would be back after the restart.
        Preferences.Delete("gone");

        DataFolder.Use(folder);

        Assert.True(Preferences.Get("flag"));
        Assert.Equal(int.MinValue, Preferences.Get("count", 0));
        Assert.Equal(0.1f, Preferences.Get("size", 0f));
        Assert.Equal("2024-01-01T00:00:00Z \n 한국어", Preferences.Get("text", ""));
        Assert.False(Preferences.Has("gone"));
    }

    [Fact]
    public void AWriteThatWasCutOffLosesNothingElse()
    {
        Preferences.Set("kept", 5);
        var file = Path.Combine(folder, "preferences");
        DataFolder.Use(Path.Combine(folder, "elsewhere"));
        // An entry without its end, and without a line break. If the next entry were simply added
        // behind it, both would be unreadable, so the test writes one and starts once more.
        File.AppendAllText(file, "[\"cut");

        DataFolder.Use(folder);
        Preferences.Set("next", 6);
        DataFolder.Use(folder);

        Assert.Equal(5, Preferences.Get("kept", 0));
        Assert.Equal(6, Preferences.Get("next", 0));
    }

    /// <summary>A folder in the place of the file stands for a disk that takes nothing.</summary>
    [Fact]
    public void WithoutADiskTheyLastAsLongAsTheProgram()
    {
        var file = Path.Combine(folder, "preferences");
        DataFolder.Use(Path.Combine(folder, "elsewhere"));
        File.Delete(file);
        Directory.CreateDirectory(file);
        using var log = new HeardLog(isProvoked: true);
        DataFolder.Use(folder);
        Preferences.Set("first", 5);
        Assert.Equal(5, Preferences.Get("first", 0));

        Directory.Delete(file);
        // The disk works again, and this write must also bring along first, which so far was only
        // in memory.
        Preferences.Set("second", 6);
        DataFolder.Use(folder);
        Assert.Equal((5, 6), (Preferences.Get("first", 0), Preferences.Get("second", 0)));
    }

    /// <summary>Somebody has the file open at the start, and for longer than anybody waits.</summary>
    [Fact]
    public void WhatCouldNotBeReadIsNotForgotten()
    {
        Preferences.Set("kept", 5);
        Preferences.Set("changed", 5);
        DataFolder.Use(Path.Combine(folder, "elsewhere"));

        using var log = new HeardLog(isProvoked: true);
        using (Hold())
        {
            DataFolder.Use(folder);
            // Nothing of the file is known yet, so this is kept in memory alone.
            Preferences.Set("changed", 6);
        }
        // The file is free, and this call has it read: kept comes from the file, changed stays 6
        // over the file's 5. The restart below shows that the same was written.
        Preferences.Set("next", 7);
        Assert.Equal((5, 6, 7), (Preferences.Get("kept", 0), Preferences.Get("changed", 0), Preferences.Get("next", 0)));
        DataFolder.Use(folder);
        Assert.Equal((5, 6, 7), (Preferences.Get("kept", 0), Preferences.Get("changed", 0), Preferences.Get("next", 0)));
    }

    /// <summary>The count of sessions would begin anew, and who plays in Korean would read English.</summary>
    [Fact]
    public void WhatCouldNotBeReadIsCountedOn()
    {
        Preferences.Set(LogPrefs.appSessionCount.Name, 41);
        Preferences.Set("lang", "Korean");
        DataFolder.Use(Path.Combine(folder, "elsewhere"));
        Localize.Language = SystemLanguage.English;

        using var log = new HeardLog(isProvoked: true);
        using (Hold())
        {
            DataFolder.Use(folder);
            // Counts a session while the stored 41 can't be seen; it must not write a 1 over it.
            LogPrefs.UpdateAppSession();
        }
        Preferences.Set("next", 7);
        // The late file brings both the count and the language without anybody asking for them,
        // and the next session goes on to 42.
        Assert.Equal((41, SystemLanguage.Korean), (LogPrefs.SESSION_COUNT, Localize.Language));
        LogPrefs.UpdateAppSession();
        Assert.Equal(42, LogPrefs.SESSION_COUNT);
        Localize.Language = SystemLanguage.English;
    }

    /// <summary>Whoever hears of the file takes all settings over, also the one that has it read.</summary>
    [Fact]
    public void WhatIsSetGoesBeforeAFileThatComesLate()
    {
        Preferences.Set("changed", 5);
        DataFolder.Use(Path.Combine(folder, "elsewhere"));

        using var log = new HeardLog(isProvoked: true);
        using (Hold()) DataFolder.Use(folder);
        var heard = 0;
        void Hear() => heard = Preferences.Get("changed", 0);
        Preferences.CameLate += Hear;
        // This call has the file read and so raises the event. Hear must already find 6, not the 5
        // from the file, or listeners would take over an old value.
        Preferences.Set("changed", 6);
        // The event is static and would keep calling into this test.
        Preferences.CameLate -= Hear;
        DataFolder.Use(folder);
        Assert.Equal((6, 6), (heard, Preferences.Get("changed", 0)));
    }

    [Fact]
    public void ADamagedFileIsSetAsideAndWhatItHoldsGoesOn()
    {
        Preferences.Set("kept", 5);
        var file = Path.Combine(folder, "preferences");
        DataFolder.Use(Path.Combine(folder, "elsewhere"));
        // The damage lies in the middle, so the entry behind it must be found as well.
        File.AppendAllText(file, "\0\0garbage\n[\"later\",7]\n");

        using var log = new HeardLog(isProvoked: true);
        DataFolder.Use(folder);

        Assert.Equal(5, Preferences.Get("kept", 0));
        Assert.Equal(7, Preferences.Get("later", 0));
        Assert.Single(Directory.GetFiles(folder, "*.damaged*"));
    }

    /// <summary>A folder in the place of a new file stands for a full disk.</summary>
    [Fact]
    public void ADamagedFileStaysAsLongAsThereIsNoRoomForAnother()
    {
        Preferences.Set("kept", 5);
        var file = Path.Combine(folder, "preferences");
        DataFolder.Use(Path.Combine(folder, "elsewhere"));
        File.AppendAllText(file, "garbage\n");
        // Takes the name under which the repaired file would be written, so the repair fails.
        var full = Directory.CreateDirectory(file + ".new");

        using var log = new HeardLog(isProvoked: true);
        // The second start shows that the failed repair of the first has lost nothing.
        for (var start = 0; start < 2; start++)
        {
            DataFolder.Use(folder);
            Assert.Equal(5, Preferences.Get("kept", 0));
        }
        full.Delete();
        Preferences.Set("next", 6);
        DataFolder.Use(folder);
        Assert.Equal((5, 6), (Preferences.Get("kept", 0), Preferences.Get("next", 0)));
        // With room again the repaired file took the place of the damaged one, whose content is
        // kept beside it.
        Assert.Contains("garbage", File.ReadAllText(file + ".damaged1"));
    }
}
