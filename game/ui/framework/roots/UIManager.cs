public enum UIRootSettingType
{
    Field = 0,
    Battle = 1,
}

/// <summary>Changes between the widgets of the lobby and those of a battle.</summary>
public class UIManager : Vantor.MonoSingleton<UIManager>
{
    [MayBeMissing] public UIStageStart uiStageStart;

    /// <summary>The one that all widgets of the scene are on.</summary>
    public Canvas referenceCanvas => RootManager.Root is { } root && root.UIPopup != null ? Canvas.RootOf(root.UIPopup.SceneObject) : null;

    /// <summary>Pixels for each unit that widgets are laid out in.</summary>
    public float CanvasScale => referenceCanvas is { } canvas ? Screen.Height / canvas.Size.Y : 1;

    public void Initialize() { }

    public void Release() { }

    /// <summary>A scene without these widgets, such as the prologue, stays as it is.</summary>
    public static void SetRoot(UIRootSettingType type)
    {
        switch (type)
        {
            case UIRootSettingType.Battle: StartGameUI(); break;
            case UIRootSettingType.Field: StartLobbyUI(); break;
            default: throw new ArgumentOutOfRangeException(nameof(type), type, "The widgets are those of the field or of a battle.");
        }
    }

    public static void StartLobbyUI()
    {
        var root = RootManager.Game;
        if (root?.UILobby != null) root.UILobby.Initialize();
        if (root?.UIGame != null) root.UIGame.Release();
    }

    public static void StartGameUI()
    {
        var root = RootManager.Game;
        if (root?.UILobby != null) root.UILobby.Release();
        if (root?.UIGame != null) root.UIGame.Initialize();
    }

    public void Unlock(ILockContent lockContent, Action onFinished) => onFinished?.Invoke();

    public void StageStart()
    {
        if (uiStageStart != null) uiStageStart.Play();
    }

    public void ClearStage()
    {
        if (uiStageStart != null) uiStageStart.Clear();
    }
}
