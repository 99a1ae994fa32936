public class UIPlayerInfoPopupParam;

/// <summary>Who the player is, what their levels have earned, and their settings.</summary>
public class UIPlayerInfoPopup : BaseUIPopup<UIPlayerInfoPopupParam>
{
    public UIPlayerInfoPopupNavSwitch selector;

    public override void Initialize()
    {
        base.Initialize();
        selector.OnInitialize(null);
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_PLAYERINFO);
    }

    public override void Release()
    {
        base.Release();
        selector.OnRelease();
    }

    public override void Refresh()
    {
        base.Refresh();
        selector.OnRefresh();
        selector.UpdateNotification();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1100, LocalizeKey.Localize_PlayerInfo_Tab_1, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(22, 88, 22, 22), selector = new(),
                (LocalizeKey.Localize_PlayerInfo_Tab_1, new UIPlayerInfoPopupInfoState()),
                (LocalizeKey.Localize_PlayerInfo_Tab_2, new UIPlayerInfoPopupProgressRewardState()),
                (LocalizeKey.Localize_PlayerInfo_Tab_3, new UIPlayerInfoPopupSettingState()))),
    ];
}

public class UIPlayerInfoPopupNavSwitch : UINavSwitch<UIPlayerInfoPopupNavSwitch.State>
{
    public enum State
    {
        Info = 0,
        ProgressReward = 1,
        Setting = 2,
    }
}
