/// <summary>Who a creature is and what it can do, whether the player owns one or not.</summary>
public partial class UICreatureInfoMiniPopupSetter : UISetter
{
    public UISetterCreatureInfo uiSetterCreatureInfo;
    public UISetterAscendStar uiSetterAscendStar;
    public UISkillIconElement[] uiSkillIcons;

    public void Set(string creatureKey, int ascendLevel, int rank, List<SkillData> skillDatas)
    {
        uiSetterCreatureInfo.Set(creatureKey, ascendLevel);
        uiSetterAscendStar.Set(rank, ascendLevel);
        UIUtility.ActivateElements(uiSkillIcons, skillDatas, static (_, icon, skill) => icon.Initialize(skill));
    }
}
