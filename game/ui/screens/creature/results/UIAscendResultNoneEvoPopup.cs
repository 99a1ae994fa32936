/// <summary>
/// Reports an ascension with the creature's name, its stat gains and a skill if that level brings
/// one. The second popup derives from the first and adds the former form for the change animation.
/// Refresh draws the present state from the parameter, and closing tells the growth screen to
/// update.
/// </summary>
public class UIAscendResultPopupParam(UIDisplayDiffStat diffStat, CreatureData creatureData) : GrowthResultParam(diffStat, creatureData);

/// <summary>A creature has ascended and kept its form.</summary>
public partial class UIAscendResultNoneEvoPopup : BaseUIPopup<UIAscendResultPopupParam>
{
    public UISetterCreatureSkeleton setterCreatureSkeleton;
    public List<UIGainStatSlot> gainStatSlots;
    public UIText textName;

    /// <summary>It has learnt something.</summary>
    public ActiveToggler toggleAddSkill;
    public UISkillIconElement uiSkillIconElement;
    public UIText textAddSkill;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        // Sent on release, so the growth screen is told however the popup was closed.
        EventManager.UI.Send(EventName.UICreatureGrowthPopup.OnRefresh);
    }

    public override void Refresh()
    {
        base.Refresh();
        var creature = Param.CreatureData;
        // Looks the form up by ascend level, so the name and the figure agree.
        var form = Table.CreatureEvo.GetDataByAscend(creature.Key, creature.Ascend.Level);
        textName.text = Localize.Get(form.name);
        GrowthResult.Show(setterCreatureSkeleton.skeleton, form);
        UIGainStatSlot.Show(gainStatSlots, Param.DiffStat);
        ShowSkill(creature);
    }

    void ShowSkill(CreatureData creature)
    {
        var skill = creature.Ascend.Data.GetSkill(creature.TableCreatureData);
        // Runs before the early return, so that without a skill the block is switched off and not
        // left as it was.
        toggleAddSkill.SetToggle(skill is not null);
        if (skill is null) return;
        uiSkillIconElement.Initialize(skill);
        textAddSkill.text = Localize.Format(LocalizeKey.Localize_Growth_17, Localize.Get(skill.name));
    }
}

/// <summary>A creature has a new form.</summary>
public partial class UIAscendResultEvoPopup : UIAscendResultNoneEvoPopup
{
    public UISetterCreatureSkeleton setterBeforeSkeleton;

    public override void Refresh()
    {
        base.Refresh();
        // The base has drawn the new form by now. This adds the one before it: ascend level 3
        // passes 2.
        setterBeforeSkeleton.Set(Param.CreatureData.Key, Math.Max(1, Param.CreatureData.Ascend.Level - 1));
    }
}
