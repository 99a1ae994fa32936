/// <summary>Crystals bring new skills and new forms, as far as the rank allows.</summary>
public partial class UICreatureGrowthNavPanelAscend : UICreatureGrowthNavPanel
{
    public UICreatureGrowthAscendPreiview uiAscendPreview;

    /// <summary>On while there is a next step.</summary>
    public ActiveToggler toggleAscendInfo;
    public UISetterAscendStar uiNextAscendStarElement;
    public UISetterAscendStar uiCurAscendStarElement;
    public List<UIAscendMaterialElement> uiAscendMaterialElements;
    public SceneObject objEvoDesc;
    public UISkillIconElement uiSkillIconElement;
    public UIText textSkillName;
    public UIText textEvoName;

    public override bool isDisplayLock => false;
    public override string GetScrollerAnim => nameof(ScrollerAnim.Low);
    public override bool IsActiveMaterialSlots => false;

    public override void OnEnter()
    {
        // Rebuilt for the current Data ahead of base.OnEnter, so that entering doesn't work with
        // the list of the creature shown before.
        sorting = new ScrollSortingAscendData(Data);
        base.OnEnter();
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // One above the present level, so level 2 gives 3; without a creature it is 0. At the top
        // level it still counts one further, but toggleAscendInfo is off then.
        var next = HasData() ? Data.Ascend.Level + 1 : 0;
        uiAscendPreview.OnRefresh(Data, next);
        // HasData has to come first, since IsMaxLevel reads Data without a check.
        toggleAscendInfo.SetToggle(HasData() && !IsMaxLevel());
        if (HasData())
        {
            uiCurAscendStarElement.Set(Data.RankUp.Level, Data.Ascend.Level);
            uiNextAscendStarElement.Set(Data.RankUp.Level, next);
        }
        // No creature or no possible step gives an empty price list. GetPrice reads Data directly
        // and may only be called once CheckGrowthCondition has passed.
        UIUtility.ActivateElements([.. uiAscendMaterialElements], CheckGrowthCondition() ? GetPrice() : [], static (_, element, price) => element.OnRefresh(price));
        RefreshEvoDesc();
        uiCreatureScrollerView.ToggleDesc(!HasData());
        uiCreatureScrollerView.OnRefreshText(Localize.Get(LocalizeKey.Localize_Growth_12));
    }

    public void RefreshEvoDesc()
    {
        // The row of the level to be reached, not of the present one: at level 2 it is row 3. Null
        // hides the whole block and ends the method before Data is read.
        var row = CheckGrowthCondition() ? Table.CreatureAscend.GetData(Data.Ascend.Level + 1) : null;
        objEvoDesc.Active = row is not null;
        if (row is null) return;
        var skill = row.GetSkill(Data.TableCreatureData);
        // Switches the object that holds both icon and name, so a step without a skill leaves no
        // stale name behind.
        uiSkillIconElement.SceneObject.Parent.Active = skill is not null;
        if (skill is not null)
        {
            uiSkillIconElement.Initialize(skill);
            textSkillName.text = Localize.Format(LocalizeKey.Localize_Growth_17, Localize.Get(skill.name));
        }
        textEvoName.SceneObject.Active = GrowthUtility.Ascend.IsEvolutionStep(Data);
        // Written even while the text is hidden, so the table needs a row for each next level and
        // not just for evolution steps.
        textEvoName.text = Localize.Format(LocalizeKey.Localize_Growth_18, Localize.Get(Table.CreatureEvo.GetDataByAscend(Data.Key, Data.Ascend.Level + 1).name));
    }

    /// <summary>
    /// Chosen by the evolution row of the present level, so Data must be set when this is called.
    /// </summary>
    public override string GetWarningText() =>
        Localize.Get(GrowthUtility.Ascend.IsMaxEvoStep(Table.CreatureEvo.GetDataByAscend(Data.Key, Data.Ascend.Level)) ? LocalizeKey.Localize_Growth_27 : LocalizeKey.Localize_Growth_10);

    public override bool IsMaxLevel() => Data.Ascend.IsMaxLevel();

    public override bool CheckGrowthCondition() => HasData() && Data.Ascend.CanLevelUp();

    /// <summary>
    /// Overrides the base check because the list offers creatures to choose from, not material to
    /// feed.
    /// </summary>
    public override bool CheckAddMaterialCondition(IGrowthScrollData data) => true;

    public override bool CanGrowthUpgrade() => CheckGrowthCondition() && PurchaseManager.CanPurchase(GetPrice());

    public override bool HasNotification() => CanGrowthUpgrade();

    /// <summary>
    /// Takes the present level, the one the step starts from, while the preview and the description
    /// use the level after it.
    /// </summary>
    public Price[] GetPrice() => Data.Ascend.GetAscendPrice(Data.Ascend.Level, Data.TableCreatureData.role);

    /// <summary>The list is for choosing who ascends.</summary>
    public override void OnCallback(IGrowthScrollData data) => EventManager.Send(EventName.UICreatureInfoPopup.OnSelectCreature, data as CreatureShortData);

    public override void OnEvent(EventMessage msg)
    {
        base.OnEvent(msg);
        // A mixed crystal just redraws the page. The popup's refresh event goes through OnEnter
        // and so builds a new sorting as well.
        if (msg.Msg == EventName.UICreatureInfoPopup.OnMixCrystal) OnRefresh();
        else if (msg.Msg == EventName.UICreatureGrowthPopup.OnRefresh) OnEnter();
    }

    public void OnClickUpgrade()
    {
        // Grow is handed to Buy as its callback, so the level is raised there and not in the click
        // itself.
        if (CanGrowthUpgrade()) PurchaseManager.Buy(GetPrice(), RSN.CreatureAscend, "", Grow);
    }

    public void OnClickMixer() => UIPopupManager.Instance.TryOpenPopup("UICrystalMixerPopup");

    void Grow()
    {
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Upgrade);
        Logic.Creature.AscendUp(Data, 1);
    }
}
