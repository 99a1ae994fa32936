using KOL.Vantor.Table;
using UI;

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
        textTitle.text = string.IsNullOrEmpty(Param.Title) ? Localize.Get(LocalizeKey.Localize_Common_Claimed) : Param.Title;
        textDesc.text = Param.Desc;
        textDesc.SceneObject.Active = !string.IsNullOrEmpty(Param.Desc);
        panel.RectTransform.Width = Param.RewardDatas.Count <= Few ? WidthForFew : Width;
        UIUtility.ActivateElements(uiElements, Param.RewardDatas, (_, element, reward) => element.Initialize(reward));
    }
}
