/*
 * Works the growth screen's tabs and compares what they announce with the creature and the
 * currencies afterwards. The constructor starts the gallery show, lets it run and unlocks the
 * creatures. A typical test opens a tab, sends the choice of a material, sets the slider and
 * presses upgrade. What is chosen lies in the static GrowthTempMaterial, which the screen fills
 * and the tests read, so forecasts have to be taken before the upgrade empties it.
 */
using Gallery;
using KOL.Vantor.Table;

namespace Tests;

/// <summary>What the growth screen promises is what the player then has.</summary>
public class CreatureGrowthTests : WorldTests
{
    readonly CreatureData creature;

    public CreatureGrowthTests()
    {
        GalleryShow.Start("creaturegrowth");
        Loop.Run(0.3f);
        creature = User.Creature.GetStartingCreatureData();
        // A locked creature would bring up the unlock question when chosen; the test about that
        // question locks one again.
        foreach (var other in User.Creature.CreatureDatas.Values) other.SetLock(false);
    }

    static UICreatureGrowthPopup Popup => UIPopupManager.Instance.GetPopup<UICreatureGrowthPopup>();

    /// <summary>
    /// The tab has to be selected before its panel is used. Its number is also the index of its
    /// binder, and a T that doesn't match the tab fails in the cast.
    /// </summary>
    T Open<T>(UICreatureGrowthNavSwitch.State tab) where T : UICreatureGrowthNavPanel
    {
        Popup.selector.OnSelect(tab);
        return (T)Popup.selector.uiNavBinders[(int)tab].panel;
    }

    /// <summary>
    /// Sends the event itself, so no cell has to be in view. Currencies and creatures both travel
    /// as IGrowthScrollData.
    /// </summary>
    static void Choose(string currency) => EventManager.Send<IGrowthScrollData>(EventName.UICreatureGrowthPopup.OnSelectGrowthItem, new GrowthCurrencyData(Table.Currency.GetData(currency)));

    static float Gold => User.Currency.GetValue(CurrencyKey.Currency_Gold);

    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(250)]
    public void JuiceGivesTheLevelsThatWereShown(int amount)
    {
        var page = Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp);
        Choose(CurrencyKey.Currency_ExpDrink_003);
        page.uiCreatureGrowthSlider.slider.Value = amount;
        // The forecast is read before the upgrade, which clears the chosen material. What was used
        // is counted there instead of taken from amount, so the test also holds if the slider
        // stops sooner.
        var (level, exp, gold, used) = (page.levelSimulator.Level, page.levelSimulator.remainExp, Gold - page.levelSimulator.GetTotalCost().price, GrowthTempMaterial.GetTotalCount());
        page.OnClickUpgrade();

        Assert.Equal((level, gold, 250f - used), (creature.Level.Level, Gold, User.Currency.GetValue(CurrencyKey.Currency_ExpDrink_003)));
        // At the highest level no experience is left standing, whatever the simulator had over.
        Assert.Equal(creature.Level.IsMaxLevel() ? 0 : exp, creature.Level.Exp);
        Assert.Empty(GrowthTempMaterial.TempData);
    }

    /// <summary>The most that can be chosen is what is of use: a unit less wouldn't reach the highest level.</summary>
    [Theory]
    [InlineData(2, 1, 45)]
    [InlineData(5, 7, 0)]
    public void NoJuiceIsWasted(int rank, int level, int exp)
    {
        creature.RankUp.SetLevel(rank);
        creature.Level.SetLevel(level);
        creature.Level.Exp = exp;
        // Enough juice that the level and not the stock sets the maximum.
        User.Currency.SetValue(CurrencyKey.Currency_ExpDrink_003, 1000);
        var page = Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp);
        Choose(CurrencyKey.Currency_ExpDrink_003);
        page.uiCreatureGrowthSlider.OnClickMaxAmount();
        Assert.True(page.levelSimulator.IsMaxLevel());
        // Together the two checks show that the maximum is the smallest sufficient amount: with it
        // the highest level is reached, with one less it isn't.
        page.uiCreatureGrowthSlider.OnClickChangeAmount(-1);
        Assert.False(page.levelSimulator.IsMaxLevel());
    }

    /// <summary>However much there was of the juice before, and however little more is of use.</summary>
    [Fact]
    public void EachJuiceBeginsWithOne()
    {
        var slider = Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp).uiCreatureGrowthSlider;
        Choose(CurrencyKey.Currency_ExpDrink_003);
        slider.OnClickMaxAmount();
        // Leaves the first juice well above one, so that an amount carried over to the second
        // would be noticed.
        slider.OnClickChangeAmount(-5);
        Choose(CurrencyKey.Currency_ExpDrink_002);
        // The slider and the chosen material are kept apart, so both have to start again at one.
        Assert.Equal((1f, 1f), (slider.slider.Value, GrowthTempMaterial.GetMaterialCount(CurrencyKey.Currency_ExpDrink_002)));
    }

    [Fact]
    public void ExperienceFromABattleMeanwhileIsKept()
    {
        // All experience since level 1. Exp alone counts within the present level and couldn't be
        // compared across a level-up.
        float Worth() => GrowthUtility.LevelUp.GetCurLvToTargetLvExp(creature, 1, creature.Level.Level) + creature.Level.Exp;
        var page = Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp);
        Choose(CurrencyKey.Currency_ExpDrink_003);
        // Taken before the battle: what the creature has, what the juice gives and the 7 still to
        // come.
        var expected = Worth() + page.levelSimulator.GetTotalExp() + 7;
        // Arrives after the simulator has made its forecast. An upgrade that simply wrote the
        // forecast level and rest back would lose these 7.
        creature.Level.AddXp(7);
        page.OnClickUpgrade();
        Assert.Equal(expected, Worth());
    }

    [Fact]
    public void AFullGrownCreatureRisesARankForMedals()
    {
        creature.Level.SetLevel(1000);
        // Price and currency belong to the present rank, so they are read before the upgrade
        // changes it.
        var (rank, medals) = (creature.RankUp.Level, creature.RankUp.Data.needAmount);
        var page = Open<UICreatureGrowthNavPanelRank>(UICreatureGrowthNavSwitch.State.RankUp);
        var medal = creature.RankUp.Data.currencyKey;
        Choose(medal);
        page.uiCreatureGrowthSlider.OnClickMaxAmount();
        page.OnClickUpgrade();
        // The new rank starts again at level 1, and only the medals needed are gone from the 250.
        Assert.Equal((rank + 1, 1, 250f - medals), (creature.RankUp.Level, creature.Level.Level, User.Currency.GetValue(medal)));
    }

    [Fact]
    public void ABookTrainsOneSkill()
    {
        var page = Open<UICreatureGrowthNavPanelSkill>(UICreatureGrowthNavSwitch.State.SkillUp);
        // The sum is compared because any of the skills may be the one that rises: levels 1, 1 and
        // 2 go from 4 to 5 whichever it is.
        var levels = creature.SkillDatas.Sum(skill => skill.Level);
        Choose(CurrencyKey.Currency_SkillUp_002);
        page.OnClickUpgrade();
        Assert.Equal(levels + 1, creature.SkillDatas.Sum(skill => skill.Level));
    }

    [Theory]
    [InlineData(UICreatureGrowthNavSwitch.State.SkillUp)]
    [InlineData(UICreatureGrowthNavSwitch.State.Ascend)]
    public void ASkillIsExplainedBesideItsIcon(UICreatureGrowthNavSwitch.State tab)
    {
        var icon = Open<UICreatureGrowthNavPanel>(tab).SceneObject.InChildren<UISkillIconElement>();
        // The icon needs its place on the canvas before it can be tapped.
        Loop.Run(0.1f);
        Hand.Tap(icon);
        Loop.Run(0.5f);
        var bubble = UIPopupManager.Instance.GetPopup<UICreatureGrowthSkillDescPopup>().popupArea.WorldRect;
        var place = icon.SceneObject.RectTransform.WorldRect;
        Assert.False(bubble.Overlaps(place));
        // Beside means clear of the icon, yet touching it once the bubble is grown by 0.3 world
        // units.
        Assert.True(bubble.Grown(0.3f).Overlaps(place));
    }

    /// <summary>Whoever is locked and wears stones goes only after both questions.</summary>
    [Fact]
    public void ALockedCreatureWithStonesIsAskedAboutTwice()
    {
        var dressed = User.Creature.CreatureDatas.Values.First(other => other != creature);
        dressed.SetLock(true);
        // A stone without an owner, so that dressing this creature undresses no other.
        var worn = User.Artifact.GetDatas(ArtifactPartType.All).First(stone => !stone.HasOwner());
        Logic.Artifact.Equip(dressed, worn);
        Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp);
        EventManager.Send<IGrowthScrollData>(EventName.UICreatureGrowthPopup.OnSelectGrowthItem, CreatureShortData.Convert(dressed));
        UIPopupManager.Instance.GetPopup<UIAskCreatureUnlockPopup>().OnBtnUnLock();
        Assert.False(dressed.IsLock);
        // The first answer only unlocks. The creature isn't chosen yet, because the question about
        // its stones is still open.
        Assert.Empty(GrowthTempMaterial.TempData);

        UIPopupManager.Instance.GetPopup<UIArtifactAllRemovePopup>().OnBtnRemove();
        // The second answer takes the stones off and chooses the creature, filed under its guid.
        Assert.Equal(dressed.Guid, Assert.Single(GrowthTempMaterial.TempData).Key);
        Assert.False(worn.HasOwner());
    }

    [Fact]
    public void TheCreatureBesideThePageGrowsWithIt()
    {
        var page = Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp);
        var power = Popup.uiCreatureSelector.uiSetterCreatureInfo.textPower;
        // The label itself stays the same object, so its text is kept for the comparison.
        var before = power.Text;
        Choose(CurrencyKey.Currency_ExpDrink_003);
        page.uiCreatureGrowthSlider.OnClickMaxAmount();
        page.OnClickUpgrade();
        Assert.NotEqual(before, power.Text);
    }

    [Fact]
    public void AFilterCanBeForgottenOnceItIsClosed()
    {
        var filter = Open<UICreatureGrowthNavPanelLevel>(UICreatureGrowthNavSwitch.State.LevelUp).uiCreatureScrollerView.m_Filter;
        filter.OnActive(true);
        // Any pressed option will do. It leaves the exit toggler off, hiding the filter turns it
        // on, and the exit then clears both the toggler and the filter.
        filter.groups.OfType<UICreatureIntTypeGroup>().First().elements[0].OnBtn();
        Assert.False(filter.togglerExit._Toggle);
        filter.OnBtnHide();
        Assert.True(filter.togglerExit._Toggle);
        filter.OnBtnExit();
        Assert.Equal((false, false), (filter.togglerExit._Toggle, filter.isOn));
    }

    /// <summary>Also where it has room neither above the icon nor below.</summary>
    [Theory]
    [InlineData(250)]
    [InlineData(0)]
    [InlineData(-250)]
    public void ASkillIsExplainedInsideTheWindowBesideItsIcon(float height)
    {
        // An icon of the test's own, right of the centre, at a height where the bubble has to move
        // up, down or aside.
        var icon = new SceneObject("Icon", Place.Center(76, 76).Offset(300, height));
        Popup.SceneObject.Add(icon);
        var popup = UIPopupManager.Instance.OpenPopup<UICreatureGrowthSkillDescPopup>(new UICreatureGrowthSkillDescPopupParam(creature.SkillDatas[0].Key, 1, true, icon.Transform, null));
        Loop.Run(0.5f);
        var (window, bubble) = (popup.popupRect.WorldRect, popup.popupArea.WorldRect);
        // With both corners inside, the whole bubble is inside the window. The icon's centre must
        // stay uncovered.
        Assert.Equal((true, true, false), (window.Contains(bubble.Min), window.Contains(bubble.Max), bubble.Contains(icon.RectTransform.WorldRect.Center)));
    }
}
