/// <summary>A skill that has just been trained, and the level that it had.</summary>
public readonly struct UpgradeSkillInfo(SkillData skillData, int beforeLevel)
{
    /// <summary>
    /// The level reached is not kept here; OnRefresh reads it from the skill.
    /// </summary>
    public readonly SkillData skillData = skillData;
    public readonly int beforeLevel = beforeLevel;
}

/// <summary>
/// Merges repeated training of one skill. Steps from 3 to 4 and from 4 to 5 arrive as two entries,
/// and the one with level 3 is kept, so the popup shows the whole gain in one row.
/// </summary>
public class UISkillUpResultPopupParma(List<UpgradeSkillInfo> infos)
{
    /// <summary>Each skill once, from the level that it had before all of it.</summary>
    public List<UpgradeSkillInfo> SkillInfos = [.. infos.GroupBy(static info => info.skillData.Key).Select(static group => group.MinBy(static info => info.beforeLevel))];
}

/// <summary>Which skills a creature has improved.</summary>
public partial class UISkillUpResultPopup : BaseUIPopup<UISkillUpResultPopupParma>
{
    public UISkillUpResultElement[] skillUpResultElements;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // Pairs the prepared rows with the merged skills; each info is drawn by its element's
        // OnRefresh.
        UIUtility.ActivateElements(skillUpResultElements, Param.SkillInfos, static (_, element, info) => element.OnRefresh(info));
    }
}

/// <summary>A skill with all that its new levels bring.</summary>
public partial class UISkillUpResultElement : Component
{
    public UISkillIconElement skillElement;
    public UIText textSkillName;
    public UIText textSkillLevel;
    public UIText[] textGainStat;
    public UIText[] textGainValue;

    public void OnRefresh(UpgradeSkillInfo skillInfo)
    {
        var skill = skillInfo.skillData;
        skillElement.Initialize(skill.TableSkillData);
        textSkillName.text = Localize.Get(skill.TableSkillData.name);
        textSkillLevel.text = Localize.Format(LocalizeKey.Localize_ArtifactUpgrade_7, skill.Level);
        // From level 3 to 5, Take keeps the first five rows and Skip drops three, leaving those of
        // levels 4 and 5. This relies on rows that start at level 1 and are in order. Grouping
        // then puts gains of the same type together.
        var gains = Table.SkillLevel.GetDatas(skill.Key).Take(skill.Level).Skip(skillInfo.beforeLevel)
            .GroupBy(static row => row.growthType, static row => row.GetSkillDisplayFactor()).ToArray();
        for (var i = 0; i < textGainStat.Length; i++)
        {
            // The parent holds caption and value, so an unused line disappears entirely.
            textGainStat[i].SceneObject.Parent.Active = i < gains.Length;
            if (i >= gains.Length) continue;
            textGainStat[i].text = ResourceManager.GetSkillGrowthType(gains[i].Key);
            // Adds up the levels gained: 1.5 and 2.5 give +4%. G7 rounds to seven significant
            // digits, and the decimal point is the same in each language.
            textGainValue[i].text = FormattableString.Invariant($"+{gains[i].Sum():G7}%");
        }
    }
}
