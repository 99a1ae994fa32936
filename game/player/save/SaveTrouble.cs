using Vantor;
using LocalSave = Vantor.Experimentals.LocalSave;

/// <summary>What the player hears when something is wrong with the save.</summary>
public static class SaveTrouble
{
    /// <summary>In seconds, between two messages that the disk is full.</summary>
    const double Pause = 180;

    static double? toldAt;

    /// <summary>A text for the player, by its key, when the last start found the save damaged; otherwise null.</summary>
    public static string Found { get; private set; }

    internal static void Start(string found) => (Found, toldAt) = (found, null);

    /// <summary>Doesn't hold up the frame. A full disk must not end the game: the next save tries again, and the player is told now and then.</summary>
    internal static void Write(LocalSave save, string json)
    {
        var frames = SynchronizationContext.Current;
        save.SaveFileBehind(json, (result, error) => frames?.Post(_ => Tell(result, error), null));
    }

    static void Tell(SaveResult result, Exception error)
    {
        if (result == SaveResult.Saved) toldAt = null;
        if (result == SaveResult.Saved || toldAt is { } at && Time.UnscaledNow - at < Pause) return;
        EngineLog.Error(error is null ? "There is no room for a copy of the save." : $"The game can't be saved: {error.Message}");
        if (RootManager.Game == null) return;
        UIToast.Show(Localize.Get(result == SaveResult.Failed ? LocalizeKey.Localize_Save_Failed : LocalizeKey.Localize_Save_DiskNearlyFull));
        toldAt = Time.UnscaledNow;
    }
}
