using Vantor;

/// <summary>What a start can go on from, the best first: the file, with what the copy can add to it; the copy alone; a new game.</summary>
/// <remarks>Files stay where they are until the game has started with one of them. What is damaged is then kept under another name.</remarks>
sealed class StoredSaves(string path)
{
    enum Way
    {
        File,
        Copy,
        NewGame,
    }

    /// <summary>Of a game that changes daily not every save is kept.</summary>
    const int MostKept = 20;

    readonly string copy = SaveContainer.CopyOf(path);

    Way next = Way.File;
    Way taken = Way.NewGame;
    bool isFileWhole = true;

    /// <summary>A text for the player, by its key; null when all is well.</summary>
    public string Trouble { get; private set; }

    public bool HasOtherWay => taken != Way.NewGame;

    /// <summary>Null for a new game.</summary>
    public User Next()
    {
        while (next != Way.NewGame)
        {
            taken = next++;
            if ((taken == Way.File ? FromFile() : Read(copy)?.Save) is { } save) return save;
        }
        taken = Way.NewGame;
        return null;
    }

    /// <summary>When the game has started. Fails when a damaged file can't be kept and would be written over.</summary>
    public void Settle()
    {
        if (taken == Way.File) KeepChanged();
        else if (taken == Way.Copy) PutCopyFirst();
        else MakeRoom();
    }

    User FromFile()
    {
        if (Read(path) is not { } file) return null;
        isFileWhole = !file.HasLost;
        // Without a fault in the file it is the game that has changed.
        if (file.ChecksumFits ?? isFileWhole) return file.Save;

        var before = Read(copy);
        var damaged = User.PartNames.Where(part => file.HasLostMoreThan(before, part)).ToList();
        if (damaged.Count == 0 && file.ChecksumFits is null) return file.Save;
        isFileWhole = false;
        // Something is wrong, and nobody can say where.
        if (damaged.Count == 0 && before is { ChecksumFits: true }) return null;
        Trouble = damaged.Count > 0 && damaged.TrueForAll(part => TakeOver(part, file, before)) ? LocalizeKey.Localize_Save_Restored : LocalizeKey.Localize_Save_Mended;
        return file.Save;
    }

    static bool TakeOver(string part, StoredSave file, StoredSave before)
    {
        if (before?.PartOf(part) is not { } found || before.HasLostMoreThan(file, part)) return false;
        file.Save.SetData(part, found);
        file.Save.UpdateData();
        return true;
    }

    /// <summary>Fails for a save that may be whole, and can't be read just now.</summary>
    static StoredSave Read(string path)
    {
        if (!SafeFile.Exists(path)) return null;
        try
        {
            return new StoredSave(path);
        }
        catch (Exception error) when (SafeFile.IsWithheld(error))
        {
            throw OutOfReach(path, error);
        }
        catch (Exception error)
        {
            EngineLog.Error($"{path} can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>Shown as it is: the language may be out of reach too.</summary>
    static IOException OutOfReach(string path, Exception error = null) => new($"""
        Your save can't be read just now: another program has it open, it belongs to somebody else, or its disk is missing. It stays as it is. Please start again in a while.
        지금은 저장 데이터를 읽을 수 없습니다. 다른 프로그램이 사용 중이거나, 읽을 권한이 없거나, 디스크가 연결되지 않았습니다. 저장 데이터는 그대로 있으니 잠시 후 다시 시작해 주세요.

        {path}
        """, error);

    /// <summary>The save itself can be used, so the game starts also where there is no room for another file.</summary>
    void KeepChanged()
    {
        SaveContainer.Judge(path, isGood: Trouble is null);
        if (isFileWhole || (Trouble is null && Directory.GetFiles(Path.GetDirectoryName(path), Path.GetFileName(path) + ".*").Length > MostKept)) return;
        try
        {
            EngineLog.Warning($"The save as it was is kept as {SafeFile.CopyAside(path)}.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The save as it was can't be kept: {error.Message}");
        }
    }

    /// <summary>The next save takes the place of the damaged file and leaves the copy alone.</summary>
    void PutCopyFirst()
    {
        Trouble = LocalizeKey.Localize_Save_Restored;
        try
        {
            EngineLog.Error($"The damaged save is kept as {SafeFile.CopyAside(path)}.");
            SaveContainer.Judge(path, isGood: false);
        }
        catch (IOException)
        {
            // Renaming needs no room.
            SafeFile.SetAside(path);
            SaveContainer.TakeCopyBack(path);
        }
    }

    void MakeRoom()
    {
        // It would write over the save as soon as the disk is back.
        if (!Directory.Exists(Path.GetDirectoryName(SafeFile.BehindLink(path)))) throw OutOfReach(path);
        Trouble = SafeFile.Exists(path) ? LocalizeKey.Localize_Save_Lost : SafeFile.Exists(copy) ? LocalizeKey.Localize_Save_Gone : null;
        foreach (var file in new[] { path, copy })
            if (SafeFile.Exists(file)) EngineLog.Error($"A new game begins. {file} is kept as {SafeFile.SetAside(file)}.");
    }
}
