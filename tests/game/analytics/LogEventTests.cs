/*
 * Checks which analytics events come out of what happens in the game, and with which parameters.
 * Messages go through EventManager.LogEvent to LogEventListener, or straight to a LOG class, and
 * end in LogEventSystem, which passes them to the attached notes. Take hands over the events noted
 * since the last call as lines of text and forgets them, so each check sees only what is new.
 * Counters and marks of what was already sent live in the preferences, which are therefore cleared
 * before and after each test.
 */
namespace Tests;

public sealed class LogEventTests : PlayerTests
{
    readonly EventNotes notes = new();

    public LogEventTests()
    {
        Preferences.DeleteAll();
        // The player counts as returning; the tests on first steps set this to 1 themselves.
        LogPrefs.appSessionCount.Value = 2;
        LogEventSystem.Instance.Release();
        LogEventSystem.Instance.Initialize(new LogEventSystemConfiguration { @true = "YES", @false = "NO" }).AttachEventLogger(notes);
        // The game may have been started by a test before.
        EventManager.LogEvent.Clear();
        LogEventListener.Instance.Initialize();
        // Drops whatever the setup itself has sent.
        notes.Take();
    }

    public override void Dispose()
    {
        LogEventListener.Instance.Release();
        LogEventSystem.Instance.Release();
        Preferences.DeleteAll();
        base.Dispose();
    }

    /// <summary>
    /// The types of the arguments are part of the message: an int and a string in the same place
    /// reach different listeners.
    /// </summary>
    static void Send<T1, T2>(string message, T1 a, T2 b) => EventManager.LogEvent.Send(message, a, b);

    [Fact]
    public void WhatIsSpentAndGainedIsTold()
    {
        EventManager.LogEvent.Send(EventName.LogCheckPoint.UseItem, LogEventListener.LogItemData.NewUse("Item_Gold", RSN.Shop, 70, "Shop_1"));
        Assert.Equal(["USE_ITEM CAT=USE TYPE=Currency DTL=Item_Gold TYPE_KEY=Currency_Gold TARGET=Item_Gold RESULT=Shop_1 CHANGE=70 BALANCE=500 RSN=Shop"], notes.Take());
        EventManager.LogEvent.Send(EventName.LogCheckPoint.GetItem, LogEventListener.LogItemData.NewGet("Item_Gold", RSN.Shop, 0.1f, "Shop_1"));
        // The blank after the number matters: a float widened carelessly would show as
        // 0.10000000149.
        Assert.Contains("CHANGE=0.1 ", notes.Take()[0]);
        Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.Setting, 3);
        // Nobody listens for this message with an int, so nothing is noted.
        Assert.Empty(notes.Take());
        Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.Setting, "x");
        Assert.Equal(["TOUCH_EVENT TYPE=Setting DTL=x"], notes.Take());
    }

    static string Product => Table.Shop.Values.First(row => row.IsInAppPurchasesProduct()).Key;

    /// <summary>
    /// Plays a whole purchase: the checkpoint counts the payment, then the success is reported.
    /// Tells whether that one event called itself the first.
    /// </summary>
    bool BuysAsTheFirst()
    {
        EventManager.LogEvent.Send(EventName.LogCheckPoint.ShopPurchase, Product);
        LOG.PURCHASE.Send_PurchaseSuccess(Product, "ClickInShop");
        return Assert.Single(notes.Take(), text => text.StartsWith("PURCHASE_SUCCESS")).EndsWith("IS_FIRST=YES");
    }

    [Fact]
    public void TheFirstPaymentIsToldAsTheFirst()
    {
        Assert.True(BuysAsTheFirst());
        Assert.False(BuysAsTheFirst());
        // Two purchases were made, and the count is padded to four digits.
        Assert.Equal("0002", notes.Properties["PAYMENT_COUNT"]);
        LOG.PURCHASE.Send_PurchaseFail(Product, "ClickInShop");
        Assert.StartsWith("PURCHASE_FAIL CAT=FAIL", Assert.Single(notes.Take()));
    }

    [Fact]
    public void AfterAFirstPaymentThatCameLateTheNextIsNotTheFirst()
    {
        // No screen waits for it any more, so nothing tells of its success.
        EventManager.LogEvent.Send(EventName.LogCheckPoint.ShopPurchase, Product);
        // The checkpoint alone has already counted a payment, so this one is the second.
        Assert.False(BuysAsTheFirst());
    }

    [Fact]
    public void ALostBattleIsCounted()
    {
        var stage = Table.FieldStage.Values[1];
        LOG.BATTLE.SendBattleEnd(Table.Field.Values[0], stage, stage.CreateFormationData(), isWin: false, isExit: false);
        Assert.Equal(["BATTLE_END", "FTUES_STAMP", "ACHIEVEMENT_FIELD"], notes.Take().Select(text => text.Split(' ')[0]));
        Assert.Equal(1, User.Account.Statistics.failBattles);
        LOG.BATTLE.SendBattleEnd(Table.Field.Values[0], stage, stage.CreateFormationData(), isWin: true, isExit: true);
        // Leaving takes precedence over the result: the event says EXIT although isWin is true.
        Assert.Contains("TYPE=EXIT", notes.Take()[0]);
    }

    [Fact]
    public void TheFirstStepsAreRecordedOnceAndInOrder()
    {
        LogPrefs.appSessionCount.Value = 1;
        LOG.FTUE.JumpStep(1);
        foreach (var action in new[] { "PlayerLaunchedGame", "LoadingComplete", "LoadingComplete" }) LOG.FTUE.Send(action);
        // The repeated LoadingComplete is dropped and uses up no number.
        Assert.Equal(["001. PlayerLaunchedGame", "002. LoadingComplete"], notes.Take().Select(text => text.Split("CAT=")[1]));
        LOG.FTUES.Send(LOG.FIRST.RUNE_EQUIP);
        LOG.FTUES.Send(LOG.FIRST.RUNE_EQUIP);
        Assert.Single(notes.Take());
    }

    [Fact]
    public void TheFirstClickEverIsRecordedOnce()
    {
        LogPrefs.appSessionCount.Value = 1;
        // The first round must record the click. The second does the same with the mark already
        // set and must record nothing.
        for (var i = 0; i < 2; i++)
        {
            FirstInputAnalytics.Instance.Process();
            Loop.RunFrame();
            // Watching alone sends nothing; the pointer has to be pressed first.
            Assert.Empty(notes.Take());
            Input.PressPointer();
            Loop.RunFrame();
            Input.ReleasePointer();
            Loop.RunFrame();
            Assert.Equal(i == 0 ? 1 : 0, notes.Take().Count(text => text.StartsWith("FIRST_USER_INTERACTION value=")));
        }
    }

    [Theory]
    [InlineData(299, 2)]
    [InlineData(301, 3)]
    public void ALongAbsenceBeginsANewSession(int seconds, int sessions)
    {
        Analytics.OnApplicationPaused(true);
        // Steps of half a second, two for each second: 598 steps make 299 seconds. The limit lies
        // between 299 and 301, and the count starts at 2 from the constructor.
        for (var i = 0; i < seconds * 2; i++) Loop.Step(0.5f);
        Analytics.OnApplicationPaused(false);
        Assert.Equal(sessions, LogPrefs.SESSION_COUNT);
        Assert.Equal(sessions == 3, notes.Take().Exists(text => text.StartsWith("SESSION_START")));
    }

    /// <summary>
    /// A limit belongs to the class above it: 59.9 is still 01, and 60 is already 02.
    /// </summary>
    [Theory]
    [InlineData(59.9f, "01")]
    [InlineData(60, "02")]
    [InlineData(12 * 3600, "08")]
    public void TimesAreToldInClasses(float seconds, string expected) => Assert.Equal(expected, LOG.ClassOf(seconds));

    /// <summary>
    /// Times are rounded down, below 600 seconds to tens and from there on to whole minutes: 599.9
    /// gives 590, 659 gives 600, and 660 stays.
    /// </summary>
    [Theory]
    [InlineData(599.9f, 590)]
    [InlineData(601, 600)]
    [InlineData(659, 600)]
    [InlineData(660, 660)]
    public void PreciseTimesAreRounded(float seconds, int expected) =>
        Assert.Equal(expected, ((LogEventParam<long>)new LogEventData("x").Parameter_DISCRETE_TIME("t", seconds).Params[0]).Value);

    [Fact]
    public void TheHistoryHasAlsoWhatHappenedWhileSomebodyLookedAtIt()
    {
        EventLog.Write("first", []);
        // The open stream shares the file with nobody, so this event can't be written now. It must
        // be kept and appear before the third one.
        using (new FileStream(DataFolder.File("events.log"), FileMode.Open, FileAccess.Read, FileShare.None)) EventLog.Write("second", []);
        EventLog.Write("third", []);
        // Other tests may have written to the same log, so only the last three lines count.
        Assert.Equal(["first", "second", "third"], File.ReadLines(DataFolder.File("events.log")).TakeLast(3).Select(static line => line.Split("  ")[1]));
    }

    [Fact]
    public void MarksOfTimeAreHandedOutOneByOne()
    {
        // Marks lie ten apart, starting at 0. At 5 only mark 0 is due, so the second call gets
        // nothing; at 25 both 10 and 20 are due, and each call hands out one.
        var counter = new ChronographCounter(10, 0, 600);
        Assert.True(counter.Count(5, out var first));
        Assert.False(counter.Count(5, out _));
        Assert.True(counter.Count(25, out var second));
        Assert.True(counter.Count(25, out var third));
        Assert.Equal((0, 10, 20), (first, second, third));
    }
}
