/*
 * Runs commands of the sample game directly on a player's data in memory. xunit makes a new
 * instance for each case, so each begins with a fresh player for whom the constructor has begun a
 * game. Commands go through Run, which keeps the updated data, so that later ones build on earlier
 * ones. The rest covers the random numbers that commands draw, and services built on the spot with
 * event handlers or competition plugins.
 */
using KOL.Base;
using KOL.Base.Test;
using Sample;

namespace Tests;

/// <summary>Commands alone, without a server.</summary>
public class ServiceCommandTests
{
    readonly IKolCommandService engine = SampleCommandConfig.Build();
    SampleData player = KolUserGameData.CreateEmpty<SampleData>();

    public ServiceCommandTests() => Run(new BeginGame { ProfileName = "Mira" });

    /// <summary>
    /// A refused command has no UpdatedValues; the player then stays as it was, and the next
    /// command works on the old data.
    /// </summary>
    KolCommandResult Run(KolCommandInputParam command, int offset = 0, bool force = false)
    {
        var result = engine.InvokeCommand(player, command, 7, null, "p1", offset, force);
        player = (SampleData)result.UpdatedValues?.UpdatedData ?? player;
        return result;
    }

    [Fact]
    public void ACommandTellsWhatItTouchedAndHowOftenItDrew()
    {
        var values = Run(new OpenChest()).UpdatedValues;
        Assert.Equal((1, "sword"), (values.GenerateCount, Assert.Single(values.DataAccessHistory[KolDataType.inventory])));
        Assert.Equal("default", Assert.Single(values.DataAccessHistory[KolDataType.playdata]));
        // The offset isn't counted: a command that draws nothing reports 0 even when it begins at
        // 5.
        Assert.Equal(0, Run(new BuyPotion(), offset: 5).UpdatedValues.GenerateCount);
    }

    /// <summary>
    /// The player begins with 10 gems and no stone, so taking 11 gems or one stone is just one too
    /// many.
    /// </summary>
    public static TheoryData<KolCommandResultType, KolCommandInputParam> Refused => new()
    {
        { KolCommandResultType.BadParameter, new WinStage { Boss = "" } },
        { KolCommandResultType.InvalidOperation, new SellSword() },
        { KolCommandResultType.RuntimeError, new KolUpdateMyItemsInputParam<SampleData> { Items = [new() { ItemClassType = "gem", AmountChange = -11 }] } },
        { KolCommandResultType.RuntimeError, new KolUpdateMyItemsInputParam<SampleData> { Items = [new() { ItemClassType = "stuff", Id = "stone", AmountChange = -1 }] } },
        { KolCommandResultType.BadParameter, new KolUpdateMyItemsInputParam<SampleData> { Items = [] } },
        { KolCommandResultType.BadParameter, new DailyGift { LastSeasonIdx = 3, CurrentSeasonIdx = 3 } },
    };

    [Theory]
    [MemberData(nameof(Refused))]
    public void WhatCantBeDoneSaysWhy(KolCommandResultType type, KolCommandInputParam command)
    {
        var result = Run(command);
        Assert.Equal((type, true), (result.ResultType, result.UpdatedValues is null));
    }

    [Fact]
    public void ForcedCommandsRunAgainstTheirConditions()
    {
        // The gems last for three potions; the fourth is refused by its condition, before it runs.
        Run(new BuyPotion());
        Run(new BuyPotion());
        Run(new BuyPotion());
        var refused = Run(new BuyPotion());
        Assert.Equal((KolCommandResultType.ConditionCheckFailure, "Not enough gems.", null), (refused.ResultType, refused.ConditionCheckResult[1], refused.OutputParam));
        // Force skips only the condition. The command then runs and fails on the missing gems,
        // hence another result type.
        Assert.Equal(KolCommandResultType.RuntimeError, Run(new BuyPotion(), force: true).ResultType);
    }

    /// <summary>
    /// From 10 gems, taking 4 leaves 6. Taking 20 with the error ignored stops at 0 instead of
    /// going below.
    /// </summary>
    [Theory]
    [InlineData("stuff", "stone", 5, false, 5)]
    [InlineData("potion", "blue", 2, false, 2)]
    [InlineData("heart", null, 4, false, 4)]
    [InlineData("gem", null, -20, true, 0)]
    [InlineData("gem", null, -4, false, 6)]
    public void ItemsOfAnyClassAreGivenAndTaken(string type, string id, int change, bool ignore, long left)
    {
        var update = new KolItemUpdate { ItemClassType = type, Id = id, AmountChange = change };
        Assert.Equal(KolCommandResultType.Success, Run(new KolUpdateMyItemsInputParam<SampleData> { Items = [update], IgnoreNotEnoughError = ignore }).ResultType);
        var item = player.Inventory.GetAnyItem(update.Type, id);
        // Some classes count in int and others in long, so the item is asked for the one it has.
        Assert.Equal(left, item is ISpendable<int> few ? few.GetQuantity() : ((ISpendable<long>)item).GetQuantity());
    }

    [Fact]
    public void AnItemThatThePlayerLacksCantBeTaken()
    {
        Run(new KolUpdateMyItemsInputParam<SampleData> { Items = [new() { ItemClassType = "sword", Id = "9", AmountChange = -1 }], IgnoreNotEnoughError = true });
        Assert.Equal(0, player.Inventory.GetCount<Sword>());
    }

    /// <summary>
    /// An empty subclass already counts as a command of the game, while the generic class it
    /// derives from must not be listed.
    /// </summary>
    class Refund : KolUpdateMyItemsInputParam<SampleData>;

    [Fact]
    public void OnlyThePlatformsOwnCommandIsLeftOut() =>
        Assert.Equal([nameof(Refund)], engine.CustomCommandTypes.Values.Where(typeof(IKolUpdateMyItemsInputParam).IsAssignableFrom).Select(type => type.Name));

    /// <summary>
    /// Starting at 3 equals drawing three numbers first, but the skipped ones aren't counted: 4
    /// against 1. Seed 0 acts as seed 1, since shifting and mixing a zero would give zero for ever.
    /// From 1 the steps are 8193, 8257 and 1082269761.
    /// </summary>
    [Fact]
    public void TheSameSeedGivesTheSameNumbersWhereverOneBegins()
    {
        var (all, rest) = (new KolRandom(-5), new KolRandom(-5, 3));
        for (var i = 0; i < 3; i++) all.Random();
        Assert.Equal(all.Random(), rest.Random());
        Assert.Equal((4, 1), (all.GenerateCount, rest.GenerateCount));
        // The first number of the seed 1: 1 shifted and mixed by 13, 7 and 17.
        Assert.Equal(1082269761UL, new KolRandom(0).GetRandomNum());
    }

    [Fact]
    public void NumbersStayInTheirRange()
    {
        var random = new KolRandom(99);
        for (var i = 0; i < 1000; i++)
        {
            // The upper bound is left out: -3 to 4 gives at most 3. For BigNum below, the check
            // would let the upper bound itself pass.
            Assert.InRange(random.Random(-3, 4), -3, 3);
            // The width of this range doesn't fit into an int, so a difference taken in int would
            // overflow.
            Assert.InRange(random.Random(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1);
            Assert.InRange(random.Random(-10L, 5L), -10, 4);
            Assert.InRange(random.Random(-1L << 40, 1L << 50), -1L << 40, (1L << 50) - 1);
            Assert.InRange(random.Random((byte)3, (byte)5), 3, 4);
            Assert.InRange(random.Random((BigNum)1, (BigNum)2), (BigNum)1, (BigNum)2);
        }
        var drawn = random.GenerateCount;
        // An empty or reversed range gives its first bound, and chances of 1 and 0 are certain.
        // None of these may use up a number, or the count would move.
        Assert.Equal((5, 5, true, false), (random.Random(5, 5), random.Random(5, 3), random.RandomBool(1), random.RandomBool(0)));
        Assert.Equal(drawn, random.GenerateCount);
    }

    [GameEvent("Main", "Shop", null)]
    class Bought : KolGameEventBase<Bought>
    {
        public int Hearts { get; set; }

        public override U HandleEvents<U>(U userGameData, int currentRevision, Bought evt, KolGameEventHandlerHelper helper)
        {
            // Multiplied by the revision, so that the sum shows which revision each event was
            // given.
            userGameData.Inventory.Get<Heart>().Receive(evt.Hearts * currentRevision);
            return userGameData;
        }
    }

    [Fact]
    public void EventsFromOutsideReachTheirHandler()
    {
        // Sword is an item and handles no event; it must not disturb the building.
        var service = new KolCommandServiceBuilder().SetUserGameData<SampleData>().AddGameEventHandlers([typeof(Bought), typeof(Sword)]).Build();
        // Case doesn't matter in any of the names, and the last is that of the class, as the
        // attribute gives null for it.
        var handler = service.GetEventHandler("main", "SHOP", "bought");
        Assert.Same(handler, service.GetEventHandlerByParamType(typeof(Bought)));
        KolGameEventContext[] events = [Event(2), Event(3)];
        service.ApplyPlayDataEvents(player, handler, 10, events, "p1", out var revision);
        // Both events get revision 10: 2 * 10 + 3 * 10 = 50. Raised after each event it would be
        // 20 + 33 = 53. The whole batch raises it by one.
        Assert.Equal((11, 50), (revision, player.Inventory.Get<Heart>().Current));

        static KolGameEventContext Event(int hearts) => new() { Data = new KolGameEventData { Payload = System.Text.Encoding.UTF8.GetBytes($$"""{"Hearts":{{hearts}}}""") } };
    }

    /// <summary>
    /// Names the interface again although the base is a plugin already: C# demands it for the
    /// explicit method, which then answers calls through the interface.
    /// </summary>
    class Cup : DefaultTournamentServicePlugin<SampleData>, IKolTournamentServicePlugin<SampleData>
    {
        /// <summary>
        /// Whole-number division: rank 4 and score 1 give 100 / 4 + 1 = 26. The season goes into
        /// the id, so the test can see that it arrived.
        /// </summary>
        KolItemSelection IKolTournamentServicePlugin<SampleData>.SelectTournamentSeasonFinishRewards(string seasonId, long rank, long score) =>
            new() { Items = [new() { ItemClassType = "gem", Id = seasonId, AmountChange = 100 / rank + score }] };
    }

    [Fact]
    public void TheGameDecidesInItsCompetitions()
    {
        var service = new KolCommandServiceBuilder().SetUserGameData<SampleData>()
            .AddPlugins("cup", [typeof(Cup)]).AddPlugins("default", [typeof(DefaultUserBattleServicePlugin<SampleData>)]).Build();
        var prize = Assert.Single(service.SelectUpdateItems(KolUpdateItemType.TournamentSeasonFinish, """{"SeasonId":"s","Rank":4,"Score":1}""", "cup").Items);
        Assert.Equal(("s", (BigNum)26), (prize.Id, prize.AmountChange));
        // Without a content id the plugin under "default" answers.
        Assert.Empty(service.SelectUpdateItems(KolUpdateItemType.UserBattleEntranceTicketConsume, "{}", null).Items);
        Assert.Null(service.SelectUpdateItems(KolUpdateItemType.TournamentSeasonFinish, "null", "cup"));
        Assert.Equal("default", service.GetCompeterGroup(KolServiceType.Tournament, "cup", "{}", player).GroupId);
        Assert.Equal("ELITE", service.CalcMatchingCompeterHint("default", "1", 3).Competers[2].Tags[0]);
        // An unknown id, on the other hand, doesn't fall back to "default" but throws, so a
        // misspelt one is noticed.
        Assert.Equal("Can't find UserBattle plugin for contentId=cupp", Assert.Throws<InvalidOperationException>(() => service.CalcMatchingCompeterHint("cupp", "1", 3)).Message);
    }
}
