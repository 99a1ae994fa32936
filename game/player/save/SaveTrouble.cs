using KOL.Vantor.Table;
using Vantor;
using LocalSave = Vantor.Experimentals.LocalSave;

/// <summary>What happens when the save can't be read or written: nothing is lost, and the player hears of it.</summary>
public static class SaveTrouble
{
    static bool toldOfFullDisk;

    /// <summary>A text for the player, by its key, when the last start found the save damaged; otherwise null.</summary>
    public static string Found { get; private set; }

    /// <summary>The save or, when it is damaged, the one before it. Null when there is none that can be read.</summary>
    /// <remarks>A damaged file is kept under another name. One that can't even be renamed ends the start, or it would be written over.</remarks>
    public static User Load(LocalSave save)
    {
        Found = null;
        while (true)
            try
            {
                if (!save.Open()) return null;
                var user = SaveReader.Read(LocalSaveFile.LoadJsonObject(save.fullPath), out var isWhole);
                if (!isWhole) KeepAsItWas(save.fullPath);
                return user;
            }
            catch (Exception error)
            {
                EngineLog.Error($"The save can't be read and is kept as {SafeFile.SetAside(save.fullPath)}: {error.Message}");
                Found = save.TakeCopyBack() ? LocalizeKey.Localize_Save_Restored : LocalizeKey.Localize_Save_Lost;
            }
    }

    /// <summary>The save itself can be used, so the game starts also where there is no room for a copy.</summary>
    static void KeepAsItWas(string path)
    {
        try
        {
            EngineLog.Warning($"The save as it was is kept as {SafeFile.CopyAside(path)}.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The save as it was can't be kept: {error.Message}");
        }
    }

    /// <summary>A full disk must not end the game: it is tried again with the next save, and the player is told once, in the lobby.</summary>
    public static void Watch(Action write)
    {
        try
        {
            write();
            toldOfFullDisk = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The game can't be saved: {error.Message}");
            if (toldOfFullDisk || RootManager.Game == null) return;
            UIToast.Show(Localize.Get(LocalizeKey.Localize_Save_Failed));
            toldOfFullDisk = true;
        }
    }
}
