public enum UIRootSettingType
{
    Field = 0,
    Battle = 1,
}

/// <summary>Changes between the widgets of the lobby and those of a battle.</summary>
public class UIManager : Vantor.MonoSingleton<UIManager>
{
    public void Initialize() { }

    public void Release() { }

    /// <summary>A scene without these widgets, such as the prologue, stays as it is.</summary>
    public static void SetRoot(UIRootSettingType type)
    {
        var root = RootManager.Game;
        var (lobby, game) = (root?.UILobby, root?.UIGame);
        switch (type)
        {
            case UIRootSettingType.Battle:
                if (lobby != null) lobby.Release();
                if (game != null) game.Initialize();
                break;
            case UIRootSettingType.Field:
                if (lobby != null) lobby.Initialize();
                if (game != null) game.Release();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(type), type, "The widgets are those of the field or of a battle.");
        }
    }
}
