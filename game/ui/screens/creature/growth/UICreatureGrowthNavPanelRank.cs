/*
 * Raises a creature's rank with medals or with creatures of its own rank, for gold. Callback
 * collects the material in GrowthTempMaterial, and Missing compares the count with what the
 * present rank needs. A single BestMedal replaces the selection and fulfils the need at once.
 * After the purchase Grow uses up the material, raises the rank by one or through FeastRankUp, and
 * enters the page again.
 */
using KOL.Vantor.Table;

/// <summary>At its highest level a creature can rise a rank. The best medal raises it to the top at once.</summary>
public partial class UICreatureGrowthNavPanelRank : UICreatureGrowthNavPanel
{
    public UIAscendStarElement uiAscendStarElement;
    public UIPrice uiPrice;

    public override string[] currencyKeys => [CurrencyKey.Currency_RankUp_000, CurrencyKey.Currency_RankUp_001, CurrencyKey.Currency_RankUp_002, CurrencyKey.Currency_RankUp_003, CurrencyKey.Currency_RankUp_004];

    static string BestMedal => Table.CreatureRank.GetLastCurrencyData();

    /// <summary>
    /// With 5 needed and 3 chosen it is 2. It reads Data, so a creature must be there.
    /// </summary>
    int Missing => Data.RankUp.Data.needAmount - GrowthTempMaterial.GetTotalCount();

    public override void OnEnter()
    {
        sorting = new ScrollSortingCreatureRankUpData(Data);
        // The selection is static and shared with the other pages; what was left there would count
        // as material here.
        GrowthTempMaterial.Clear();
        base.OnEnter();
        uiCreatureGrowthSlider.OnActiveSlider(false);
        if (HasData()) uiMaterialSlots.Lock(CheckGrowthCondition() ? Data.RankUp.Data.needAmount : -1);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        uiAscendStarElement.SceneObject.Active = HasData();
        uiPrice.Refresh(GetUpgradeCost());
        if (!HasData()) return;
        // A creature of rank 2 shows 3 as its goal, or the highest rank when the best medal is
        // chosen.
        var target = HasMaxRankUpMaterial() ? Data.RankUp.GetMaxLevel() : Data.RankUp.Level + 1;
        uiAscendStarElement.OnRefresh(target, Data.Ascend.Level);
        uiAscendStarElement.OnPlayAnim(Data.RankUp.Level, target);
    }

    public override string GetWarningText() => IsMaxLevel() ? Localize.Get(LocalizeKey.Localize_Growth_25) : Localize.Format(LocalizeKey.Localize_Growth_7, Data.Level.GetMaxLevel());

    public override bool IsMaxLevel() => Data.RankUp.IsMaxLevel();

    public override bool CheckGrowthCondition() => HasData() && Data.RankUp.CanLevelUp();

    /// <summary>
    /// Closes the list once the need is met, and also after the best medal, which has to stay
    /// alone.
    /// </summary>
    public override bool CheckAddMaterialCondition(IGrowthScrollData data) => base.CheckAddMaterialCondition(data) && !HasMaxRankUpMaterial() && Missing > 0;

    public override bool CanGrowthUpgrade() => base.CanGrowthUpgrade() && (HasMaxRankUpMaterial() || Missing <= 0);

    /// <summary>What was chosen on another page doesn't count.</summary>
    public override bool HasNotification() => SceneObject.Active && CanGrowthUpgrade();

    /// <summary>
    /// Zero without a creature, since OnRefresh shows the price before it returns for missing data.
    /// </summary>
    public Price GetUpgradeCost() => new(CurrencyKey.Currency_Gold, HasData() ? Data.RankUp.Data.cost : 0);

    public bool HasMaxRankUpMaterial() => Materials.ContainsKey(BestMedal);

    public override void Callback(IGrowthScrollData data)
    {
        // Creatures of another rank are turned away before the selection or the slider is touched.
        if (data is CreatureShortData creature && creature.RankLevel != Data.RankUp.Level) return;
        var isMedal = data is GrowthCurrencyData && data.GetKey() != BestMedal;
        if (data.GetKey() == BestMedal) GrowthTempMaterial.Clear();
        // Missing is read before the piece is added, so the limit includes it: with 5 needed, 2
        // chosen and 10 owned it is 3.
        uiCreatureGrowthSlider.OnActiveSlider(isMedal, isMedal ? MathF.Min(User.Currency.GetValue(data.GetKey()), Missing) : 0, data, OnRefreshCurrencyCount);
        GrowthTempMaterial.AddMaterial(data, 1);
        OnRefresh();
    }

    public void OnClickUpgrade()
    {
        if (CanGrowthUpgrade()) PurchaseManager.Buy(GetUpgradeCost(), RSN.CreatureRankUp, Data.Key, Grow);
    }

    void Grow()
    {
        // Asked before RemoveAll, because the answer depends on the material that is about to be
        // used up.
        var toTheTop = HasMaxRankUpMaterial();
        GrowthMeal.RemoveAll();
        if (toTheTop) Logic.Creature.FeastRankUp(Data);
        else Logic.Creature.RankUp(Data, 1);
        OnEnter();
    }
}
