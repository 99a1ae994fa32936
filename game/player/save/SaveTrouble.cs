using KOL.Vantor.Table;
using Newtonsoft.Json;
using Vantor.Experimentals;

/// <summary>What happens when the save can't be read or written: nothing is lost, and the player hears of it.</summary>
public static class SaveTrouble
{
    static bool toldOfFullDisk;

    /// <summary>A text for the player, by its key, when the last start found the save damaged; otherwise null.</summary>
    public static string Found { get; private set; }

    /// <summary>The save or, when it is damaged, the copy of the one before it. Null when neither can be read.</summary>
    /// <remarks>The damaged file stays beside the new one, under another name.</remarks>
    public static User Load(LocalSave save)
    {
        Found = null;
        try
        {
            return save.Load<User>();
        }
        catch (Exception error) when (IsDamage(error))
        {
            EngineLog.Error($"The save can't be read and is kept as {SafeFile.SetAside(save.fullPath)}: {error.Message}");
        }
        var copy = LoadCopy(save);
        Found = copy is null ? LocalizeKey.Localize_Save_Lost : LocalizeKey.Localize_Save_Restored;
        return copy;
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

    static User LoadCopy(LocalSave save)
    {
        try
        {
            return save.LoadCopy<User>();
        }
        catch (Exception error) when (IsDamage(error))
        {
            EngineLog.Error($"The copy of the save can't be read either: {error.Message}");
            return null;
        }
    }

    static bool IsDamage(Exception error) => error is IOException or FormatException or JsonException;
}
