/*
 * Trains a creature's skills with books and with other creatures of the same key, one level-up for
 * each piece. Callback collects the pieces in GrowthTempMaterial, and Missing keeps their number
 * within the level-ups that are left. The gold price grows with the count. Grow passes the count
 * to SkillUp after the purchase and then enters the page again, which empties the selection.
 */
using KOL.Vantor.Table;

/// <summary>Each book, and each creature of the same kind, trains one of the skills.</summary>
public partial class UICreatureGrowthNavPanelSkill : UICreatureGrowthNavPanel
{
    public List<UISkillIconElement> uiSkillIconElements;
    public UIPrice uiPrice;

    public override string[] currencyKeys => ScrollSortingSkillUp.SkilItemKeys;
    public override string GetScrollerAnim => nameof(ScrollerAnim.Low);

    /// <summary>
    /// With 7 level-ups left over all skills and 4 pieces chosen, 3 more fit.
    /// </summary>
    int Missing => Data.GetTotalLeftLevelUpCount() - GrowthTempMaterial.GetTotalCount();

    public override void OnEnter()
    {
        sorting = new ScrollSortingSkillUp(Data);
        GrowthTempMaterial.Clear();
        base.OnEnter();
        uiCreatureGrowthSlider.OnActiveSlider(false);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        OnRefreshSkillElement();
        uiPrice.Refresh(GetUpgradeCost());
    }

    public void OnRefreshSkillElement()
    {
        for (var i = 0; i < uiSkillIconElements.Count; i++)
        {
            // Null for icons beyond the creature's skills, and for all of them without a creature.
            var skill = HasData() && i < Data.SkillDatas.Count ? Data.SkillDatas[i] : null;
            // A skill whose highest level is 1 has nothing to train and is left out, like a locked
            // one. A fully trained skill still shows.
            var canGrow = skill is not null && !skill.IsLock() && skill.GetMaxLevel() >= 2;
            uiSkillIconElements[i].SceneObject.Active = canGrow;
            if (canGrow) uiSkillIconElements[i].Initialize(skill);
        }
    }

    public override void OnRefreshWarning()
    {
        // An empty list is a reason to warn too, even when skills could still rise. Without a
        // creature there is no warning.
        objWarning.Active = HasData() && (!CheckGrowthCondition() || sorting.GetElementCount() < 1);
        if (objWarning.Active) textWarning.text = GetWarningText();
    }

    /// <summary>
    /// The empty list goes first: if nothing is listed and nothing can rise either,
    /// Localize_Growth_13 is shown.
    /// </summary>
    public override string GetWarningText() => Localize.Get(sorting.GetElementCount() < 1 ? LocalizeKey.Localize_Growth_13 : LocalizeKey.Localize_Growth_26);

    public override bool IsMaxLevel() => !Data.CanAnySkillLevelUp();

    public override bool CheckGrowthCondition() => HasData() && Data.CanAnySkillLevelUp();

    public override bool CheckAddMaterialCondition(IGrowthScrollData data) => base.CheckAddMaterialCondition(data) && Missing > 0;

    public override bool CanGrowthUpgrade() => base.CanGrowthUpgrade() && PurchaseManager.CanPurchase(GetUpgradeCost());

    /// <summary>
    /// Looks at what the player owns instead of what is chosen, so the notification can appear
    /// before anything is selected.
    /// </summary>
    public override bool HasNotification() => HasData() && Data.CanAnySkillLevelUp() && HasAnyMaterial();

    /// <summary>
    /// The Guid keeps the creature from counting as its own material, since it shares its Key with
    /// itself.
    /// </summary>
    public bool HasAnyMaterial() =>
        ScrollSortingSkillUp.SkilItemKeys.Any(key => ScrollSortingSkillUp.CanTeach(key, Data))
        || User.Creature.CreatureDatas.Values.Any(other => other.Key == Data.Key && other.Guid != Data.Guid);

    /// <summary>
    /// Each piece costs the same: 3 pieces at 200 make 600, and an empty selection costs nothing.
    /// </summary>
    public Price GetUpgradeCost() => new(CurrencyKey.Currency_Gold, HasData() ? GrowthTempMaterial.GetTotalCount() * Data.TableRarityData.skillRankUpCost : 0);

    public override void Callback(IGrowthScrollData data)
    {
        var isBook = data is GrowthCurrencyData;
        // The smaller of stock and need: 10 books owned and 4 level-ups left allow 4. It is read
        // before the piece is added, so that one is included.
        uiCreatureGrowthSlider.OnActiveSlider(isBook, isBook ? MathF.Min(User.Currency.GetValue(data.GetKey()), Missing) : 0, data, OnRefreshCurrencyCount);
        GrowthTempMaterial.AddMaterial(data, 1);
        OnRefresh();
        uiMaterialSlots.OnActiveCurrencyFrame(Materials.Count, isBook);
    }

    public void OnClickUpgrade()
    {
        if (CanGrowthUpgrade()) PurchaseManager.Buy(GetUpgradeCost(), RSN.CreatureSkillUp, Data.Key, Grow);
    }

    void Grow()
    {
        // Taken before RemoveAll uses up the material, as SkillUp needs the number afterwards.
        var count = GrowthTempMaterial.GetTotalCount();
        GrowthMeal.RemoveAll();
        Logic.Creature.SkillUp(Data, count);
        OnEnter();
    }
}
