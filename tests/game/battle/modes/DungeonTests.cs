/*
 * Plays the first stage of one dungeon, singly or as a series, and checks the popups, the energy
 * spent and the rewards. The constructor puts three creatures into the dungeon team; Enter goes
 * straight into battle, and Result plays on until the result popup is open, while PrepareDungeon
 * leads through the formation popup. A series lives in Logic.MultiBattle and not in the battle, so
 * tests begin it before they enter, and Dispose ends it.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>A strong team in the first stage of a dungeon, from the lobby on.</summary>
public class DungeonTests : WorldTests
{
    const string Pond = "Dungeon_001";

    static IPvEStageData First => Table.DungeonStage.GetData(Pond, 1);

    /// <summary>New tamer levels fill it up, so what was spent counts.</summary>
    static int EnergySpent => User.Currency.GetCurrencyData(CurrencyKey.Currency_Energy).GetSpending();

    /// <summary>
    /// Formations are kept by mode and group, so the team has to be stored under the group of this
    /// stage to be found there.
    /// </summary>
    public DungeonTests() => NewGame.StartWithTeam(ModeType.Dungeon, First.Group, "Creature_10006", "Creature_10019", "Creature_10002");

    public override void Dispose()
    {
        // The battle still listens.
        GameManager.Instance?.Release();
        // The series and the sound device are held outside this object and would otherwise reach
        // into the next test.
        Logic.MultiBattle.EndMultiBattle();
        Sounds.Device = null;
        base.Dispose();
    }

    static void Enter() => GameManager.Instance.Transition(new BattleState(new GameDungeonBattleStateParameter(Pond, 1)));

    static UIBattleResultPopup Result()
    {
        NewGame.PlayUntil(static () => UIPopupManager.Instance.IsOpen<UIBattleResultPopup>());
        return UIPopupManager.Instance.GetPopup<UIBattleResultPopup>();
    }

    [Fact]
    public void AfterAVictoryOneFightsAgainOrGoesBackToTheList()
    {
        var (energy, price) = (EnergySpent, First.GetEnterPrice(false).price);
        Enter();
        Assert.True(Result().IsVictory);
        Assert.Equal((energy + price, true), (EnergySpent, User.Dungeon.IsCleared(Pond, 1)));

        Result().buttonReplay.OnClick();
        // The old popup is still open for a while after the press. Result would take it for that
        // of the second battle if the test didn't wait until it is gone.
        NewGame.PlayUntil(static () => !UIPopupManager.Instance.IsOpen<UIBattleResultPopup>());
        Result().OnClickClose();
        NewGame.PlayUntil(static () => GameManager.Instance.GetState<FieldState>() is not null);
        // Two battles cost two prices: the replay is paid for like the first, and going back costs
        // nothing.
        Assert.Equal(energy + 2 * price, EnergySpent);
        Assert.True(UIPopupManager.Instance.IsOpen<UIDungeonPopup>() && UIPopupManager.Instance.IsOpen<UIDungeonStagePopup>());
    }

    /// <summary>Its buttons cost energy, and stand where creatures were pressed a moment ago.</summary>
    [Fact]
    public void TheResultTakesNoPressAtFirst()
    {
        Enter();
        var input = Result().Get<CanvasGroup>();
        Assert.False(input.TakesInput);
        Loop.Run(0.6f);
        // The popup begins to take input at some time within these 0.6 seconds; a longer delay
        // there breaks this test.
        Assert.True(input.TakesInput);
    }

    [Fact]
    public void TheBossIsAsStrongAsItLooksBefore()
    {
        Logic.Dungeon.PrepareDungeon(Pond, 1);
        var formation = UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>();
        // Index 1 is the side of the enemies. The text has to be read now, before the formation is
        // applied and the battle begins.
        var power = formation.uiPlayerStatuses[1].textCp.text;
        formation.OnFormationApplied();
        var boss = Assert.Single(UnitManager.Instance.FindUnits(Team.Player2));
        // Works out the power from the stats of the boss on the field and writes it as the popup
        // does, so differences that the shortened number hides go unnoticed.
        Assert.Equal(UtilNumber.ToString(CombatPower.CalculatePowerFromStats(boss.StatSystem), 2), power);
    }

    /// <summary>The field is there before the team is chosen.</summary>
    [Theory]
    [InlineData(EventName.Dungeon.Next)]
    [InlineData(EventName.Dungeon.EditTeam)]
    public void TheNextBattleHasItsMusic(string way)
    {
        var heard = new Ear();
        Sounds.Device = heard;
        Enter();
        NewGame.PlayUntil(static () => GameMode.InProgress);
        // Ends the battle at once, as only the way from its result to the next formation matters.
        GameMode.Current.Defeat(Team.Player2);
        Result().OnClosePopup();
        EventManager.Send(way);
        NewGame.PlayUntil(NewGame.IsInTheField);
        Assert.True(UIPopupManager.Instance.IsOpen<UIBattleFormationPopup>());
        // Other sounds are heard as well, so only these two clips count. If "Meadow" had started
        // after "Battle", it would be the last.
        Assert.Equal("Battle", heard.Played.Last(static played => played.Clip is "Battle" or "Meadow").Clip);
    }

    /// <summary>Somebody says "No" to free places after the settings of a series, and then presses a button of the formation.</summary>
    [Theory]
    [InlineData("Start")]
    [InlineData("Leave")]
    public void ASeriesThatNeverBeganEndsWithTheNextButton(string button)
    {
        Logic.Dungeon.PrepareDungeon(Pond, 1);
        Logic.MultiBattle.BeginMultiBattle(First, [], false, true, true, false, 3);
        var formation = UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>();
        // The name may belong to the button itself or to the object around it. If neither matches,
        // Find gives null and the next line fails.
        var pressed = formation.SceneObject.AllInChildren<Button>().Find(found => found.SceneObject.Name == button || found.SceneObject.Parent.Name == button);
        pressed.Clicked();
        Assert.False(Logic.MultiBattle.IsInMultiBattle());
    }

    /// <summary>The summary stays, and nobody pays for a battle that they have just called off.</summary>
    [Fact]
    public void ASeriesTurnedOffAtZeroStartsNothingMore()
    {
        User.Currency.SetValue(CurrencyKey.Currency_MultiBattleToken, 3);
        Logic.MultiBattle.BeginMultiBattle(First, [], false, true, true, false, 3);
        Enter();
        Result();
        // The first battle is paid for by now, so any further spending would come from a second
        // one.
        var spent = EnergySpent;
        var countdown = UIPopupManager.Instance.GetPopup<UIBattleMultiBattleProgressPopup>();
        NewGame.PlayUntil(() => countdown.textCountdown.text == Localize.Format(LocalizeKey.Localize_MultiBattle_NextBattleStart, 0));
        // Waits until the second in which the countdown shows 0 is nearly over, so that the series
        // is turned off just before the next battle would start.
        Loop.Run(0.9f);
        countdown.OnTurnOffClick();
        // Time enough for a battle that was still on its way to start and take its price.
        Loop.Run(0.5f);
        Assert.Equal((true, spent), (UIPopupManager.Instance.IsOpen<UIBattleMultiBattleCompletePopup>(), EnergySpent));
        Assert.True(UIPopupManager.Instance.IsOpen<UIBattleResultPopup>());
    }

    /// <summary>Nobody is there at night to press the button.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheEndOfTimeHoldsUpNoSeries(bool isSeries)
    {
        if (isSeries) Logic.MultiBattle.BeginMultiBattle(First, [], false, true, true, false, 3);
        UIPopupManager.Instance.OpenPopup<UITimeOverPopup>();
        // In a series the popup closes by itself between 2.5 and 3.5 seconds after it has opened;
        // without one it stays until somebody presses.
        Loop.Run(2.5f);
        Assert.True(UIPopupManager.Instance.IsOpen<UITimeOverPopup>());
        Loop.Run(1);
        Assert.Equal(!isSeries, UIPopupManager.Instance.IsOpen<UITimeOverPopup>());
    }

    [Fact]
    public void EnergyThatIsBoughtOnTheResultShowsThere()
    {
        Enter();
        var result = Result();
        // The result is already open when the energy changes, so its element has to follow: from
        // 0, a reward of 33 must make the text begin with "33 /".
        User.Currency.SetValue(CurrencyKey.Currency_Energy, 0);
        RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(ItemKey.Item_Energy, 33)).Receive(RSN.BuyEnergy, "");
        Assert.StartsWith("33 /", result.uiCurrencyElement.textAmount.text);
    }

    [Fact]
    public void AllThatASuperRaidBringsHasItsPlace()
    {
        Enter();
        // Looks for the stage with the most rewards left after merging, over the whole table and
        // with attempt 2. The popup needs an element for each of them, and the lower bound of 1
        // fails if the tables give no rewards at all.
        var most = Table.DungeonStage.Values.Max(static stage => RewardManager.Instance.Merge(stage.GetRewardDatas(isVictory: true, attempt: 2)).Count);
        Assert.InRange(most, 1, Result().uiRewardElements.Length);
    }

    [Fact]
    public void GemsKeepASeriesGoingWhenEnergyRunsOut()
    {
        User.Currency.SetValue(CurrencyKey.Currency_Gem, 5000);
        User.Currency.SetValue(CurrencyKey.Currency_MultiBattleToken, 2);
        // The last flag lets the series buy energy with gems; the other series here have it off.
        Logic.MultiBattle.BeginMultiBattle(First, [], false, true, true, true, 2);
        Enter();
        // What has come back with time is spent, too.
        Loop.Run(2);
        User.Currency.SetValue(CurrencyKey.Currency_Energy, 0);
        NewGame.PlayUntil(static () => UIPopupManager.Instance.IsOpen<UIBattleMultiBattleCompletePopup>());
        var series = UIPopupManager.Instance.GetPopup<UIBattleMultiBattleCompletePopup>().MultiBattle;
        // The first battle was paid for before the energy was taken away, so only the second needs
        // gems, and one purchase covers it.
        Assert.Equal((2, Table.Define.CURRENCY_ENERGY_PRICE), (series.CurrentAttempt, series.TotalUsedGem));
    }

    [Fact]
    public void ALongSeriesShowsWhatItBroughtBesidesItsBoxes()
    {
        Logic.MultiBattle.BeginMultiBattle(First, [], false, true, true, false, 40);
        var boxes = Enumerable.Range(0, 40).Select(static _ => RewardData.Create("Item_ArtifactBox_A_1", 1));
        // The gold goes in first but has to be shown last, after the boxes. These aren't merged
        // into one, so 40 boxes and the gold need 41 elements.
        Logic.MultiBattle.GetMultiBattle().AddRewards([RewardData.Create(ItemKey.Item_Gold, 900), .. boxes]);
        var summary = UIPopupManager.Instance.OpenPopup<UIBattleMultiBattleCompletePopup>();
        var shown = summary.uiRewardElements.Where(static element => element.SceneObject.Active).ToList();
        Assert.Equal((41, ItemKey.Item_Gold), (shown.Count, shown[^1].Data.Key));
    }

    [Fact]
    public void ASeriesAddsUpToTheLastNumber()
    {
        const int Battles = 500;
        // Energy and tokens have to last for all battles, since this series may not use gems.
        User.Currency.SetValue(CurrencyKey.Currency_Energy, Battles * 10);
        User.Currency.SetValue(CurrencyKey.Currency_MultiBattleToken, Battles);
        // Read after the currencies have been set, so that setting them doesn't count as a change.
        var (spent, gold, tokens) = (EnergySpent, User.Currency.GetValue(CurrencyKey.Currency_Gold), User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken));
        var team = User.Formation.Get(ModeType.Dungeon, First.Group).GetSlots().ConvertAll(static slot => User.Creature.GetCreatureData(slot.unitInfo.guid));
        Logic.MultiBattle.BeginMultiBattle(First, team, false, true, true, false, Battles);
        Enter();
        // So many battles need far more than the usual patience of PlayUntil, hence the highest
        // limit.
        NewGame.PlayUntil(static () => UIPopupManager.Instance.IsOpen<UIBattleMultiBattleCompletePopup>(), int.MaxValue);

        var series = UIPopupManager.Instance.GetPopup<UIBattleMultiBattleCompletePopup>().MultiBattle;
        Assert.Equal((Battles, Battles, 0), (series.CurrentAttempt, series.WinCount, series.LoseCount));
        // Each battle costs one entry price and one token.
        Assert.Equal((spent + Battles * First.GetEnterPrice(false).price, tokens - Battles), (EnergySpent, User.Currency.GetValue(CurrencyKey.Currency_MultiBattleToken)));
        // The sum kept by the series must match what the player really received, without any
        // tolerance, so gold that is counted twice or dropped on either side shows up here.
        Assert.Equal(gold + series.TotalEarnedGold, User.Currency.GetValue(CurrencyKey.Currency_Gold));
        Assert.False(Logic.MultiBattle.IsInMultiBattle());
    }
}
