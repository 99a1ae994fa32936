/*
 * Checks how a player's objects become named text blocks and come back, how access to them is
 * noted block by block, and how cash, counts and regrowing quantities add up. NewPlayer builds the
 * sample player, the parser turns it into blocks, and Text flattens those into lines that can be
 * compared. Inventory blocks are named after an item class or a shared group such as Consumable,
 * progress blocks after their path, such as stage.boss. The access monitor belongs to the player
 * data, so a test that reads its history has to reset it first.
 */
using System.Globalization;
using System.Text;
using KOL.Base;
using qo.Service.GameRule;
using Sample;

namespace Tests;

/// <summary>A player's data as objects and as blocks.</summary>
public class ServiceDataTests
{
    readonly KolUserGameDataParserService parser = new();
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so a test may change this player
    /// freely.
    /// </summary>
    readonly SampleData player = NewPlayer();

    static SampleData NewPlayer()
    {
        var data = KolUserGameData.CreateEmpty<SampleData>();
        // Groups come from this factory and not from a plain new, so that touching them later is
        // noted in the monitor of this data.
        var factory = KolDataFactory.CreateAccessMonitoringFactory(data);
        data.Name = "Mira";
        data.Stage = factory.Create<Stage>();
        data.Stage.Level = 3;
        data.Stage.Boss = factory.Create<Boss>();
        data.Stage.Boss.Kills = new() { ["troll"] = 2 };
        data.Stage.Boss.Beaten = new DateTime(2026, 1, 2, 3, 4, 5, DateTimeKind.Utc);
        data.Inventory.Get<Gem>().Receive(GemKind.Free, 5);
        data.Inventory.Add(new Stuff { Id = "gem_shard", Received = 7 });
        data.Inventory.Add(new Potion { Id = "red_1", Received = 2 });
        // Inventory and Weapon share one object. The default block stores the weapon only as the
        // id "1", and reading has to find the sword in the inventory again.
        data.Inventory.Add(data.Weapon = new Sword { Id = "1", Power = 9 });
        // Building the player touched nearly everything. Without the resets those accesses would
        // count as the test's own.
        data.KolDataAccessMonitor.Inven.Reset();
        data.KolDataAccessMonitor.PlayData.Reset();
        return data;
    }

    [Fact]
    public void APlayersDataBecomesBlocksAndComesBackTheSame()
    {
        var blocks = parser.ToGameRuleDataFullVersion(player);
        Assert.Equal("""
            Consumable {"gem_Paid":{"rcv":0,"spt":0},"gem_Free":{"rcv":5,"spt":0},"heart":{"rcv":0,"spt":0},"ticket":{"rcv":0,"spt":0}}
            Resource {"gem_shard":{"id":"gem_shard","rcv":7,"spt":0}}
            potion {"red_1":{"id":"red_1","rcv":2,"spt":0}}
            sword {"1":{"id":"1","power":9}}
            stage {"level":3}
            stage.boss {"kills":{"troll":2},"beaten":"2026-01-02T03:04:05Z"}
            default {"name":"Mira","weapon":{"weapon":"1"},"_LII_":0}
            """, Text(blocks.Data));

        // Text is compared a second time after the round trip, and Assert.Same shows that the
        // weapon is the inventory's own sword and not a second object with equal values.
        var copy = parser.ToKolUserGameData(KolUserGameData.CreateEmpty<SampleData>(), blocks.Data);
        Assert.Equal(Text(blocks.Data), Text(parser.ToGameRuleDataFullVersion(copy).Data));
        Assert.Same(copy.Inventory.Get<Sword>("1"), copy.Weapon);
        Assert.Equal(7, Assert.Single(copy.Inventory.GetList<Stuff>()).Current);
    }

    [Fact]
    public void WhatIsNotStoredYetIsThereAllTheSame()
    {
        var blocks = parser.ToGameRuleDataFullVersion(player);
        // Gem and Heart both live in the Consumable block. Without it they must still be there
        // with a quantity of 0, ready to receive.
        blocks.Data[KolDataType.inventory].Remove("Consumable");
        var copy = parser.ToKolUserGameData(KolUserGameData.CreateEmpty<SampleData>(), blocks.Data);
        copy.Inventory.Get<Heart>().Receive(1);
        Assert.Equal((0, 1), (copy.Inventory.Get<Gem>().GetQuantity(), copy.Inventory.Get<Heart>().GetQuantity()));
    }

    [Fact]
    public void CashOfWhichOneKindWasStoredCountsTheOthersAsNone()
    {
        // Only the free kind is stored. Writing gives back exactly this text, so the kind that was
        // missing isn't added as a zero. After that 3 free + 2 received - 4 spent leaves 1.
        var stored = new Dictionary<string, string> { ["Consumable"] = """{"gem_Free":{"rcv":3,"spt":0}}""" };
        var inventory = KolInventoryJsonConvert.DeserializeInventory(null, null, stored);
        Assert.Equal(3, inventory.Get<Gem>().GetQuantity());
        Assert.Equal(stored, KolInventoryJsonConvert.SerializeInventory(inventory, null));
        inventory.Get<Gem>().Receive(2);
        inventory.Get<Gem>().Spend(4);
        Assert.Equal(1, inventory.Get<Gem>().GetQuantity());
    }

    /// <summary>
    /// One text lacks its last brace, one stops after a comma and one is an array instead of an
    /// object. Reading has to throw for them and not hand over the items found so far.
    /// </summary>
    [Theory]
    [InlineData("""{"1":{"id":"1"}""")]
    [InlineData("""{"1":{"id":"1"},""")]
    [InlineData("""[{"id":"1"}]""")]
    public void HalfAnInventoryIsNone(string stored) =>
        Assert.ThrowsAny<Newtonsoft.Json.JsonException>(() => KolInventoryJsonConvert.DeserializeInventory(null, null, new() { ["sword"] = stored }));

    [Fact]
    public void ThousandsOfItemsAreReadOneByOne()
    {
        const int Count = 5000;
        var inventory = new KolInventory();
        for (var id = 0; id < Count; id++) inventory.Add(new Sword { Id = id.ToString() });
        var swords = KolInventoryJsonConvert.SerializeInventory(inventory, null);
        // The first pass pays for what is allocated only once, such as cached type data, so that
        // the second measures the items alone.
        KolInventoryJsonConvert.DeserializeInventory(null, null, swords);
        var before = GC.GetAllocatedBytesForCurrentThread();
        KolInventoryJsonConvert.DeserializeInventory(null, null, swords);
        // The limit is an average of 1000 bytes for a sword, so a reader that copies the rest of
        // the text for each item would go far beyond it.
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / Count, 0, 1000);
    }

    /// <summary>
    /// Holds its own type. The monitor lays out the groups from the types, not from objects, so
    /// this would have no end; its constructor has to refuse and name the member.
    /// </summary>
    class Doll : KolPlayData
    {
        [PlayData("inner")] public Doll Inner { get; set; }
    }

    class DollHouse : KolUserGameData
    {
        [PlayData("doll")] public Doll Doll { get; set; }
    }

    [Fact]
    public void AGroupCantStandInItself() =>
        Assert.StartsWith("Doll.Inner ", Assert.Throws<InvalidOperationException>(() => new KolDataAccessMonitor(typeof(DollHouse))).Message);

    class Coin<T> : KolCash<GemKind>;

    /// <summary>
    /// The coin gets one cash value so that there is something to write. Only then is the missing
    /// name noticed.
    /// </summary>
    [Fact]
    public void CashWithoutANameIsNotWritten() =>
        Assert.Contains("needs a name: mark it with Item.", Assert.Throws<InvalidOperationException>(() => KolInventoryJsonConvert.SerializeItemArray([new Coin<int> { CashValues = [new()] }])).Message);

    /// <summary>
    /// In an array an item stands under the name of its class, here "stuff" and not the block name
    /// Resource, while cash brings the names of its kinds. Reading needs these names to choose the
    /// class again.
    /// </summary>
    [Fact]
    public void ItemsOfMixedClassesStandInOneText()
    {
        var text = KolInventoryJsonConvert.SerializeItemArray([player.Weapon, player.Inventory.Get<Gem>(), player.Inventory.GetResourceItem("gem_shard")]);
        Assert.Equal("""[{"sword":{"id":"1","power":9}},{"gem_Paid":{"rcv":0,"spt":0},"gem_Free":{"rcv":5,"spt":0}},{"stuff":{"id":"gem_shard","rcv":7,"spt":0}}]""", text);
        Assert.Equal(text, KolInventoryJsonConvert.SerializeItemArray(KolInventoryJsonConvert.DeserializeItemArray(text)));
    }

    /// <summary>
    /// The names differ in case, punctuation, digits and script, where sorting rules disagree.
    /// Expected is "_" before letters, "max" before "Max", and "maximum" before "maxRain", because
    /// i comes before r when case is ignored. Plain ordinal order would put "maxRain" first. The
    /// class has no Item mark and is written under its own name.
    /// </summary>
    class Weather : KolUnstackableItem
    {
        [Field("maxWind")] public int A { get; set; }
        [Field("maximum")] public int B { get; set; }
        [Field("Max")] public int C { get; set; }
        [Field("max")] public int D { get; set; }
        [Field("max-wind")] public int E { get; set; }
        [Field("max_wind")] public int F { get; set; }
        [Field("max2")] public int G { get; set; }
        [Field("maxRain")] public int H { get; set; }
        [Field("_max")] public int I { get; set; }
        [Field("최대")] public int J { get; set; }
    }

    /// <summary>DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 takes the culture data away.</summary>
    [Fact]
    public void MembersHaveTheSameOrderWithAndWithoutCultureData() =>
        Assert.Equal("""[{"Weather":{"_max":0,"id":null,"max":0,"Max":0,"max_wind":0,"max-wind":0,"max2":0,"maximum":0,"maxRain":0,"maxWind":0,"최대":0}}]""", KolInventoryJsonConvert.SerializeItemArray([new Weather()]));

    [Fact]
    public void ItemsAreSortedTheSameInEveryLanguage()
    {
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("ko-KR");
        // The spread runs the whole query here, while the Korean culture is still set. Expected is
        // ordinal order: "B" before "r" before Hangul.
        string[] ids = [.. new[] { "빨강", "red", "Blue" }.Select(id => new Potion { Id = id }).Sort().Select(potion => potion.Id)];
        CultureInfo.CurrentCulture = before;
        Assert.Equal(["Blue", "red", "빨강"], ids);
    }

    [Fact]
    public void WhichModuleWasLoadedFirstMakesNoDifference()
    {
        // Distinct keeps the order in which the assemblies first appear, so this compares the
        // order of the types themselves with a sorted one.
        string[] modules = [.. ServiceTypes.All.Select(type => type.Assembly.FullName).Distinct()];
        Assert.Equal(modules.Order(StringComparer.Ordinal), modules);
    }

    /// <summary>
    /// A row gives the block names that must be noted, separated by spaces, and the access that
    /// causes them. Lookups and filters that find nothing note nothing. Counting through the
    /// inventory is free, while counting a fetched list notes its block. Assigning a group notes
    /// the group, those inside it and the block that holds it.
    /// </summary>
    public static TheoryData<string, Action<SampleData>> Accesses => new()
    {
        { "", _ => { } },
        { "default", data => data.Name = "Bo" },
        { "stage", data => Assert.Equal(3, data.Stage.Level) },
        { "stage stage.boss", data => data.Stage.Boss.Kills["troll"]++ },
        { "stage stage.boss default", data => data.Stage = data.Stage },
        { "default", data => data.Weapon = null },
        { "sword", data => data.Inventory.Remove<Sword>("1") },
        { "Consumable", data => data.Inventory.Get<Gem>().Spend(1) },
        { "Resource", data => data.Inventory.GetResourceItem("gem_shard") },
        { "", data => data.Inventory.GetResourceItem("none") },
        { "potion", data => data.Inventory.GetList<Potion>().KolWhere(potion => potion.Id != "x").ToList() },
        { "", data => data.Inventory.GetCount<Sword>() },
        { "sword", data => data.Inventory.GetList<Sword>().GetCount() },
        { "sword", data => data.Inventory.Get<Sword>("1") },
        { "", data => data.Inventory.Get<Sword>("2") },
        { "sword", data => data.Inventory.Add(new Sword { Id = "2" }) },
        { "", data => data.Inventory.GetList<Potion>().KolWhere(potion => potion.Id == "x").ToList() },
        { "default", data => new KolItemIdGenerator(data).GenerateId() },
    };

    /// <summary>Also where items are read only when somebody asks for them.</summary>
    [Theory]
    [MemberData(nameof(Accesses))]
    public void WhatIsTouchedIsNoted(string blocks, Action<SampleData> access)
    {
        // A weapon refers to a sword, so it is cleared before the blocks are made. No reference
        // then has to be resolved while reading.
        player.Weapon = null;
        var readLater = parser.ToKolUserGameData(KolUserGameData.CreateEmpty<SampleData>(), parser.ToGameRuleDataFullVersion(player), isNew: _ => false);
        // Both sides are sorted, so the order of the notes doesn't matter, but a block noted twice
        // would fail.
        string[] expected = [.. blocks.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order()];
        foreach (var data in new[] { player, readLater })
        {
            var monitor = data.KolDataAccessMonitor;
            monitor.Inven.Reset();
            monitor.PlayData.Reset();
            access(data);
            Assert.Equal(expected, monitor.PlayData.GeneratePlayDataAccessHistory().Concat(monitor.Inven.GenerateInvenAccessHistory(null)).Order());
        }
        // The access ran once on both players, so they must still give equal blocks, including
        // items that nobody has read so far.
        Assert.Equal(Text(parser.ToGameRuleDataFullVersion(player).Data), Text(parser.ToGameRuleDataFullVersion(readLater).Data));
    }

    [Fact]
    public void AnInnerGroupIsWrittenAndReadWithoutTheOneAroundIt()
    {
        player.Stage.Boss.Kills["troll"] = 5;
        // Only the named block is written. The other player keeps its level 8, since the stage
        // block isn't among those read, and takes over the 5 trolls.
        var blocks = KolPlayDataJsonConvert.Serialize(player, player.Inventory, ["stage.boss"]);
        Assert.Equal("stage.boss", Assert.Single(blocks).Key);
        var other = NewPlayer();
        other.Stage.Level = 8;
        KolPlayDataJsonConvert.Deserialize<KolUserGameData>(other, other.Inventory, blocks);
        Assert.Equal((8, 5), (other.Stage.Level, other.Stage.Boss.Kills["troll"]));
    }

    [Fact]
    public void ChangedBlocksAreToldFromEqualOnes()
    {
        // The old blocks have to be taken before the changes. Then the stage is altered, the only
        // potion and the resources go, and the sword is struck from the old blocks so that it
        // looks new. Consumable, default and stage.boss are equal on both sides and must drop out
        // of the result.
        var before = parser.ToGameRuleDataFullVersion(player);
        player.Stage.Level++;
        player.Inventory.Remove<Potion>("red_1");
        player.Inventory._resourceMap.Clear();
        before.Data[KolDataType.inventory].Remove("sword");
        var after = parser.ToGameRuleDataUpdated(player, new() { [KolDataType.inventory] = ["Consumable", "Resource", "potion", "sword"], [KolDataType.playdata] = ["default", "stage", "stage.boss"] });
        parser.CheckChangedDataBlocks(ref after, before);
        Assert.Equal("Resource D, potion D, stage U, sword C", string.Join(", ", after.Data.Values.SelectMany(blocks => blocks).Select(block => $"{block.Key} {block.Value.UpdateType}").Order(StringComparer.Ordinal)));
    }

    /// <summary>
    /// With 5 paid and 3 free, a price of 4 takes the 3 free and 1 paid, which leaves 4 and 0. A
    /// price of 2 leaves the paid ones alone. A paidLeft of -1 marks the price that must be
    /// refused, as 9 is more than 8.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 4, 4, 0)]
    [InlineData(5, 3, 2, 5, 1)]
    [InlineData(5, 3, 9, -1, 0)]
    public void CashThatWasWonIsSpentFirst(long paid, long free, long price, long paidLeft, long freeLeft)
    {
        var gem = KolUserGameData.CreateEmpty<SampleData>().Inventory.Get<Gem>();
        gem.Receive(paid);
        gem.Receive(GemKind.Free, free);
        if (paidLeft >= 0) gem.Spend(price);
        else Assert.Equal("Not enough cash. Type : Gem, Amount : 9, Current Quantity : 8.", Assert.Throws<InvalidOperationException>(() => gem.Spend(price)).Message);
        if (paidLeft >= 0) Assert.Equal([paidLeft, freeLeft], gem.CashValues.Select(value => value.Current));
    }

    [Fact]
    public void CountsStopAtTheEndOfTheirRange()
    {
        // Current is 2 here, though both counters stand near the limit. Receiving 10 would
        // overflow Received, yet Current must become 12. The tuple below reads Current before it
        // spends.
        var heart = new Heart { Received = int.MaxValue - 1, Spent = int.MaxValue - 3 };
        heart.Receive(10);
        Assert.Equal((12, true), (heart.Current, heart.Spend(12)));
        // From 0 the first call fills the range, and the second must stay at the limit instead of
        // wrapping round to a negative count.
        heart.Receive(int.MaxValue);
        heart.Receive(int.MaxValue);
        Assert.Equal(int.MaxValue, heart.Current);
        Assert.Throws<InvalidOperationException>(() => new Heart { Received = 1 }.Spend(2));
    }

    class Energy : KolRegenLife
    {
        public override long IncreaseMax => 5;
        public override long IncreaseTermSec => 600;
    }

    /// <summary>
    /// 1500 seconds hold two terms of 600, so 2 becomes 4 and the next is due in 300. Three terms
    /// reach the maximum of 5, and -1 says that nothing more is coming. A start in the future adds
    /// nothing yet, and 7 stays 7 although it is above the maximum.
    /// </summary>
    [Theory]
    [InlineData(2, -1500, 4, 900)]
    [InlineData(2, -1800, 5, -1)]
    [InlineData(4, 86400, 4, 87000)]
    [InlineData(7, 0, 7, -1)]
    public void EnergyComesBackInTerms(long had, int startedSecondsFromNow, long has, long nextIn)
    {
        var now = TimeUtility.CurrentTimestampInMillis;
        var energy = new Energy { Received = had, IncreaseStartTimeMil = now + startedSecondsFromNow * 1000L };
        Assert.Equal(has, energy.GetQuantity());
        var next = energy.CalculateTime_MilliSeconds();
        // CalculateTime_MilliSeconds gives a point in time, not a span. For a start in the past
        // the test adds one term, so the first row expects 300 + 600 = 900.
        Assert.Equal(nextIn, next < 0 ? next : (next - now) / 1000 + (startedSecondsFromNow < 0 ? 600 : 0));
    }

    /// <summary>
    /// Keeps the order of the dictionaries, so a changed order of blocks fails a comparison too.
    /// </summary>
    static string Text(Dictionary<KolDataType, Dictionary<string, GameRuleDataBlock>> data) =>
        string.Join("\n", data.Values.SelectMany(blocks => blocks).Select(block => $"{block.Key} {Encoding.UTF8.GetString(block.Value.Value)}"));
}
