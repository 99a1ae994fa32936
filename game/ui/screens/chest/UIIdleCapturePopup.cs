/// <summary>
/// Shows in a dialog what was gathered while the player was away, with one button. Layout builds
/// the time text and the reward cells and hands them to the fields; Refresh, which Initialize calls
/// too, fills them from User.OfflineReward. The popup only reads the rewards: the button does no
/// more than call OnClosePopup.
/// </summary>
public class UIIdleCapturePopupParam;

/// <summary>What creatures brought while the player was away.</summary>
public partial class UIIdleCapturePopup : BaseUIPopup<UIIdleCapturePopupParam>
{
    public UIText textCollectionTime;
    public UIItemElement[] uiElements;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        textCollectionTime.text = UtilTime.ToString(User.OfflineReward.GetCollectionTime());
        // The lambda is static and captures nothing, so a cell learns its reward only through the
        // arguments.
        UIUtility.ActivateElements(uiElements, User.OfflineReward.RewardDatas, static (_, element, reward) => element.Initialize(reward));
    }

    public void OnConfirmClick() => OnClosePopup();

    /// <summary>
    /// The out arguments assign textCollectionTime and the ten uiElements, so Refresh can't run
    /// before this.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(620,
        [
            Look.Header(LocalizeKey.IdleReward_Popup_Title),
            Look.Body(Place.TopStrip(0), LocalizeKey.IdleReward_Popup_Desc),
            Look.Title(Place.TopStrip(48)).As(out textCollectionTime),
            new SceneObject("Rewards", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(96, 100), Spacing = new Vector2(10, 10), Align = Align.Center },
                Look.Elements(10, out uiElements),
            },
            Look.Buttons(Look.MainButton(Place.Left(240, 72), LocalizeKey.Localize_Common_Confirm, OnConfirmClick)),
        ]),
    ];
}

