/// <summary>A button of the lobby that opens a popup and is never locked.</summary>
public abstract class PanelButton(string popupName, string icon, string name, bool isLarge = false) : UIEntity, IWidget
{
    public SceneObject Layout()
    {
        var button = LobbyButton.Of(icon, name, isLarge, OnPanelClick);
        // Puts this entity on the button that it has just built, so it belongs to the same scene
        // object.
        button.Add(this);
        return button;
    }

    /// <summary>
    /// The popup is found by its name as text, so a misspelt name is not noticed when compiling.
    /// </summary>
    public void OnPanelClick() => UIPopupManager.Instance.TryOpenPopup(popupName);
}

public class UICreatureIndex() : PanelButton("UICreatureIndexPopup", "Quest_Book", LocalizeKey.Localize_ContentName_Index);

public class UIOfflineReward() : PanelButton("UIIdleRewardPopup", "Icon_IdleReward", LocalizeKey.Localize_ContentName_IdleReward);

public class UIOption() : PanelButton("UIOptionPopup", "Menu_Options", LocalizeKey.Localize_Setting_6);

/// <summary>
/// The one button among these that asks for the large size.
/// </summary>
public class UIPvP() : PanelButton("UIPvPUserPopup", "Menu_Arena", LocalizeKey.Localize_ContentName_Arena, isLarge: true);

/// <summary>
/// Shares its picture with UIPvP, so both scene objects are called Menu_Arena; popup and text tell
/// them apart.
/// </summary>
public class UIMatchmaking() : PanelButton("UIDungeonPvPSelectOpponentPopup", "Menu_Arena", LocalizeKey.Localize_ContentName_Opponents);

/// <summary>It has nothing to open.</summary>
public class UIQuest : UIEntity
{
    public void OnPanelClick() { }
}

public class UIDungeonPanel : Component
{
    public void OnQuitClick() { }
}

public class UIGuideQuestClearToast : Vantor.MonoSingleton<UIGuideQuestClearToast>;
