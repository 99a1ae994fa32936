/*
 * Feeds a creature with juice and other creatures and turns their experience into levels. Callback
 * puts one piece of the clicked material into GrowthTempMaterial, and for juice the slider then
 * reports the amount through OnRefreshCurrencyCount. Each OnRefresh lets levelSimulator work out
 * the result before level, experience and cost are shown. OnClickUpgrade pays, and Grow applies
 * the simulated levels and enters the page again. OnEnter has to run first, as it creates the
 * simulator.
 */
using KOL.Vantor.Table;

/// <summary>Juice and other creatures give experience.</summary>
public partial class UICreatureGrowthNavPanelLevel : UICreatureGrowthNavPanel
{
    public CreatureLevelSimulator levelSimulator;
    public UIText textTotalExp;
    public UICreatureLv uiCreatureLv;
    public UIPrice uiPrice;

    public override string[] currencyKeys => [CurrencyKey.Currency_ExpDrink_000, CurrencyKey.Currency_ExpDrink_001, CurrencyKey.Currency_ExpDrink_002, CurrencyKey.Currency_ExpDrink_003];

    RoleType Role => Data.TableCreatureData.role;

    public override void OnEnter()
    {
        sorting = new ScrollSortingLevelUpData(Data);
        // Created before base.OnEnter, because OnRefresh and CheckAddMaterialCondition use it
        // without a null check.
        levelSimulator = new CreatureLevelSimulator(Data);
        base.OnEnter();
        uiCreatureGrowthSlider.OnActiveSlider(false);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // Has to precede the lines below, which show what it worked out.
        levelSimulator.LevelUp();
        uiCreatureLv.Refresh(levelSimulator);
        uiMaterialSlots.OnRefreshExp(Materials);
        // The invariant culture keeps the comma on each system: 12500 shows as "12,500".
        textTotalExp.text = Materials.Count > 0 ? "Total XP : " + levelSimulator.GetTotalExp().ToString("##,###", System.Globalization.CultureInfo.InvariantCulture) : "";
        uiPrice.Refresh(levelSimulator.GetTotalCost());
    }

    /// <summary>
    /// Tells a creature held back by its present limit from one that has reached the last level in
    /// the rank table.
    /// </summary>
    public override string GetWarningText() =>
        Localize.Get(Data.Level.Level < Table.CreatureRank.GetLastMaxLevel() ? LocalizeKey.Localize_Growth_5 : LocalizeKey.Localize_Growth_24);

    public override bool IsMaxLevel() => Data.Level.IsMaxLevel();

    public override bool CheckGrowthCondition() => HasData() && !IsMaxLevel();

    /// <summary>
    /// Asks the simulator, not the creature: material already chosen may fill the last level while
    /// the creature itself is still below it.
    /// </summary>
    public override bool CheckAddMaterialCondition(IGrowthScrollData data) => base.CheckAddMaterialCondition(data) && !levelSimulator.IsMaxLevel();

    public override bool CanGrowthUpgrade() => base.CanGrowthUpgrade() && PurchaseManager.CanPurchase(levelSimulator.GetTotalCost());

    public override void Callback(IGrowthScrollData data)
    {
        var exp = GrowthUtility.LevelUp.CalcExp(data, Role);
        // Read before this material is added, so the slider's limit doesn't count it twice. With
        // 300 chosen and 50 already held it is 350.
        var before = levelSimulator.GetTotalExp() + (int)Data.Level.Exp;
        GrowthTempMaterial.AddExpMaterial(data, 1, exp);
        GrowthTempMaterial.SetCost(data, GrowthUtility.LevelUp.CalcCost(data));
        var isJuice = data is GrowthCurrencyData;
        // Only juice gets a slider, which starts quietly at 1 to match the piece just added. A
        // creature is fed whole.
        uiCreatureGrowthSlider.OnActiveSlider(isJuice, isJuice ? levelSimulator.GetMaxAmount(data.GetKey(), exp, before) : 0, data, OnRefreshCurrencyCount);
        OnRefresh();
        uiMaterialSlots.OnActiveCurrencyFrame(Materials.Count, isJuice);
        uiMaterialSlots.OnPlayExpAnim(Materials.Count - 1);
    }

    public override void OnRefreshCurrencyCount(IGrowthScrollData data, int amount)
    {
        // The amount is the slider's full value, not a step, so 5 juices of 100 each are entered
        // as 500.
        GrowthTempMaterial.AddExpMaterial(data, amount, amount * GrowthUtility.LevelUp.CalcExp(data, Role));
        GrowthTempMaterial.SetCost(data, amount * GrowthUtility.LevelUp.CalcCost(data));
        OnRefresh();
    }

    public void OnClickUpgrade()
    {
        if (!CanGrowthUpgrade()) return;
        // Juice is paid as part of the price. Chosen creatures are left out here and removed in
        // Grow.
        Price[] prices = [.. Materials.Where(static pair => pair.Value.data is GrowthCurrencyData).Select(static pair => new Price(pair.Key, pair.Value.count)), levelSimulator.GetTotalCost()];
        PurchaseManager.Buy(prices, RSN.CreatureLvUp, Data.Key, Grow);
    }

    void Grow()
    {
        // Battles that went on meanwhile have brought experience too.
        levelSimulator.LevelUp();
        var (levels, remainExp) = (levelSimulator.addLevel, levelSimulator.remainExp);
        // Has to be made before LevelUp changes the stats, and completed after it, or the popup
        // would have no difference to show.
        var difference = new UIDisplayDiffStat(Data);
        Logic.Creature.LevelUp(Data, levels, remainExp);
        difference.SetNextStatSystem();
        GrowthMeal.RemoveCreatures();
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Upgrade);
        if (levels > 0) UIPopupManager.Instance.OpenPopup<UILevelUpResultPopup>(new UILevelUpResultPopupParam(difference, Data));
        OnEnter();
    }
}
