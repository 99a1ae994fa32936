/// <summary>
/// Carries a list of rewards into a popup and shows them in a panel sized to their number.
/// Initialize plays the sound and calls Refresh, which writes the texts and then has MakeRoom add
/// cells and set the sizes. Only after that are the rewards bound to the cells, as there must be a
/// cell for each. A title or text left empty is allowed.
/// </summary>
public class UIRewardPopupParam(List<RewardData> rewardDatas, string title = "", string desc = "")
{
    public List<RewardData> RewardDatas = rewardDatas;
    public string Title = title;
    public string Desc = desc;
}

/// <summary>Shows what the player just got.</summary>
public partial class UIRewardPopup : BaseUIPopup<UIRewardPopupParam>
{
    public SceneObject panel;
    public SceneObject rewards;
    public SceneObject scrollBar;

    /// <summary>How much of the rewards there is room for.</summary>
    public LayoutHint seen;
    public UIText textTitle;
    public UIText textDesc;
    public UIItemElement[] uiElements;

    public override void Initialize()
    {
        base.Initialize();
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Reward_Get);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // A null or empty title gives way to the general one for claimed rewards.
        textTitle.text = string.IsNullOrEmpty(Param.Title) ? Localize.Get(LocalizeKey.Localize_Common_Claimed) : Param.Title;
        textDesc.text = Param.Desc;
        textDesc.SceneObject.Active = !string.IsNullOrEmpty(Param.Desc);
        MakeRoom(Param.RewardDatas.Count);
        UIUtility.ActivateElements(uiElements, Param.RewardDatas, (_, element, reward) => element.Initialize(reward));
    }

    void MakeRoom(int count)
    {
        // Cells are only ever added: 8 rewards with 6 cells at hand make 2 more, and these stay
        // for a later Refresh.
        if (count > uiElements.Length)
        {
            rewards.Add(Look.Elements(count - uiElements.Length, out UIItemElement[] more));
            uiElements = [.. uiElements, .. more];
        }
        // Rounds up: 6 rewards make 1 row, 7 make (7 + 5) / 6 = 2, and none make 0.
        var rows = (count + InARow - 1) / InARow;
        panel.RectTransform.Width = count <= Few ? WidthForFew : Width;
        // 20 rewards make 4 rows, but the height stops at 3 * 122 + 12 = 378 and the scroll bar
        // appears.
        seen.Height = Math.Min(rows, MostRows) * RowHeight + Margin;
        scrollBar.Active = rows > MostRows;
    }
}
