/*
 * Checks how progress stores references to inventory items and finds the same items again when it
 * is read. Wardrobe refers to Armour through single members, lists, dictionaries and nested
 * Outfits, and passes its reads and writes on to its base class. A test hands a Deed to Do, which
 * wraps it in Doing, runs it on a freshly parsed Kept and copies the touched blocks back into the
 * blocks field. The next Kept is parsed from those, so an assertion on it sees what survived both
 * writing and reading.
 */
using System.Text;
using KOL.Base;
using KOL.Base.Test;
using qo.Service.GameRule;
using Sample;

namespace Tests;

/// <summary>
/// A member declared as Armour can hold a Helmet or Boots, so a bare id there does not say which
/// class is meant.
/// </summary>
public abstract class Armour : KolUnstackableItem
{
    [Field("power")] public int Power { get; set; }
    /// <summary>
    /// The setter is private, so tests set it through Forge, and reading has to fill it all the
    /// same.
    /// </summary>
    [Field("forged")] public string Forged { get; private set; }

    public void Forge(string when) => Forged = when;
}

[Item("helmet")]
public class Helmet : Armour;

[Item("boots")]
public class Boots : Armour;

[Item("ticket")]
public class Ticket : KolConsumableItem<long>;

[Item("rod")]
public class Rod : KolUnstackableItem
{
    [Field("hook")] public Armour Hook { get; set; }
    [Field("spare")] public Dictionary<string, Armour> Spare { get; set; }
    [Field("catch")] public KolItem Catch { get; set; }
}

/// <summary>
/// Its members carry no Field attribute and so appear in the JSON under their own names, as in
/// "Head":"1". Alike lets outfits nest to any depth or lead back to themselves.
/// </summary>
public class Outfit
{
    public Helmet Head { get; set; }
    public Armour Rest { get; set; }
    public IList<Armour> Spare { get; set; }
    public List<Outfit> Alike { get; set; }
}

/// <summary>Progress that refers to items in every way. It needs no class that is written ahead of time.</summary>
public class Wardrobe : KolUserGameData
{
    [Field("worn")] public Armour Worn { get => Read(nameof(Worn), field); set => Write(nameof(Worn), field = value); }
    [Field("shelf")] public IList<Armour> Shelf { get => Read(nameof(Shelf), field); set => Write(nameof(Shelf), field = value); }
    [Field("pegs")] public Dictionary<string, Boots> Pegs { get => Read(nameof(Pegs), field); set => Write(nameof(Pegs), field = value); }
    [Field("drawers")] public Dictionary<string, List<Armour>> Drawers { get => Read(nameof(Drawers), field); set => Write(nameof(Drawers), field = value); }
    [Field("outfits")] public List<Outfit> Outfits { get => Read(nameof(Outfits), field); set => Write(nameof(Outfits), field = value); }
    [Field("purse")] public Heart Purse { get => Read(nameof(Purse), field); set => Write(nameof(Purse), field = value); }
    [PlayData("guests")] public Stage Guests { get => Read(nameof(Guests), field); set => Write(nameof(Guests), field = value); }

    /// <summary>
    /// The getter reads its backing field before this call begins, so TryGetMember can't change
    /// what is returned; what it finds is discarded.
    /// </summary>
    T Read<T>(string name, T value)
    {
        TryGetMember(this, typeof(Wardrobe), name, out _);
        return value;
    }

    /// <summary>
    /// The setter's argument is an assignment, so the backing field already holds the new value
    /// when TrySetMember is called.
    /// </summary>
    void Write(string name, object value) => TrySetMember(this, typeof(Wardrobe), name, value);
}

public delegate void Deed(ref Wardrobe wardrobe, KolCommandHelper helper);

/// <summary>
/// Both checks let every deed through, so whatever result a test sees comes from the deed itself or
/// from what the engine does afterwards.
/// </summary>
public class Doing(Deed deed) : KolCommandInputParam<Wardrobe, KolCommandDefaultOutputParam>
{
    public override CheckParamResult CheckParameter() => CheckParamResult.Success();
    public override Dictionary<ushort, string> CheckCondition(Wardrobe data) => null;

    /// <summary>
    /// The data is passed on by reference, so a deed may put another Wardrobe in its place as well
    /// as change this one.
    /// </summary>
    public override KolCommandDefaultOutputParam Handle(ref Wardrobe data, KolCommandHelper helper)
    {
        deed(ref data, helper);
        return new();
    }
}

/// <summary>Items that progress refers to. Of each command only the blocks are kept that it touched.</summary>
public class ServiceReferenceTests
{
    readonly IKolCommandService engine = new KolCommandServiceBuilder().SetUserGameData<Wardrobe>().Build();
    readonly KolUserGameDataParserService parser = new();
    /// <summary>
    /// Stands for the stored progress. Kept parses it anew at each read, so two reads share no
    /// objects; xUnit makes a new instance for each case, so no test sees another's blocks.
    /// </summary>
    readonly GameRuleData blocks;

    /// <summary>What the next command finds.</summary>
    Wardrobe Kept => parser.ToKolUserGameData(KolUserGameData.CreateEmpty<Wardrobe>(), blocks.Data);

    public ServiceReferenceTests()
    {
        // The full version of empty progress comes first because Do indexes blocks.Data by type
        // and needs the entries to be there. Then helmet 1 is referred to by Worn and the outfit,
        // boots 2 by Shelf and Pegs.
        blocks = parser.ToGameRuleDataFullVersion(KolUserGameData.CreateEmpty<Wardrobe>());
        Do((ref wardrobe, _) =>
        {
            var (helmet, boots) = (new Helmet { Id = "1", Power = 1 }, new Boots { Id = "2", Power = 1 });
            wardrobe.Inventory.Add(helmet);
            wardrobe.Inventory.Add(boots);
            (wardrobe.Worn, wardrobe.Shelf, wardrobe.Pegs, wardrobe.Outfits) = (helmet, [boots], new() { ["door"] = boots }, [new() { Head = helmet }]);
        });
    }

    KolCommandResultType Do(Deed deed)
    {
        var result = engine.InvokeCommand(Kept, new Doing(deed), 1, null, "p1", 0, false);
        // A command without updated values leaves the blocks as they were, and the caller gets
        // only the result type.
        if (result.UpdatedValues is not { DataAccessHistory: var touched } values) return result.ResultType;
        // The updated data is complete before the loop starts, so an exception while it is made
        // leaves every block untouched. A touched key that is missing from it means the block is
        // gone and has to be removed; keys that were not touched stay, which shows up any access
        // that went unnoticed.
        foreach (var (type, after) in parser.ToGameRuleDataUpdated(values.UpdatedData, touched).Data)
            foreach (var key in touched[type])
                if (after.TryGetValue(key, out var block)) blocks.Data[type][key] = new GameRuleDataBlock { Value = block.Value, Hash = block.Hash };
                else blocks.Data[type].Remove(key);
        return result.ResultType;
    }

    public static TheoryData<Func<Wardrobe, Armour>> Ways => new()
    {
        wardrobe => wardrobe.Worn,
        wardrobe => wardrobe.Shelf[0],
        wardrobe => wardrobe.Pegs["door"],
        wardrobe => wardrobe.Outfits[0].Head,
        wardrobe => wardrobe.Inventory.GetList<Armour>().Last(),
        wardrobe => wardrobe.Inventory.GetList<Armour>().KolWhere(armour => armour.Id == "1").Single(),
    };

    /// <summary>
    /// Some ways lead to the helmet and some to the boots, but both begin with Power 1, so each
    /// expects 1 + 1000 = 1001. The item is looked up again in newly parsed progress, not in the
    /// object that was changed.
    /// </summary>
    [Theory]
    [MemberData(nameof(Ways))]
    public void AChangeIsKeptWhicheverWayTheItemWasFound(Func<Wardrobe, Armour> find)
    {
        Do((ref wardrobe, _) => find(wardrobe).Power += 1000);
        Assert.Equal(1001, find(Kept).Power);
    }

    /// <summary>
    /// Each pair puts the boots somewhere and finds them there again. The arrays are Boots[]
    /// standing in as IList&lt;Armour&gt;, and the null before the boots in one shelf has to keep
    /// its position.
    /// </summary>
    public static TheoryData<Action<Wardrobe, Boots>, Func<Wardrobe, Armour>> Places => new()
    {
        { (wardrobe, boots) => wardrobe.Worn = boots, wardrobe => wardrobe.Worn },
        { (wardrobe, boots) => wardrobe.Shelf = [null, boots], wardrobe => wardrobe.Shelf[1] },
        { (wardrobe, boots) => wardrobe.Shelf = new[] { boots }, wardrobe => wardrobe.Shelf[0] },
        { (wardrobe, boots) => wardrobe.Drawers = new() { ["top"] = [boots] }, wardrobe => wardrobe.Drawers["top"][0] },
        { (wardrobe, boots) => wardrobe.Outfits = [new() { Rest = boots }], wardrobe => wardrobe.Outfits[0].Rest },
        { (wardrobe, boots) => wardrobe.Outfits = [new() { Spare = new[] { boots } }], wardrobe => wardrobe.Outfits[0].Spare[0] },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void BootsStayBootsBesideAHelmetOfTheSameId(Action<Wardrobe, Boots> put, Func<Wardrobe, Armour> find)
    {
        Do((ref wardrobe, _) =>
        {
            // The id is the same as the helmet's, so the class has to be stored beside it or the
            // wrong item could be found.
            var boots = new Boots { Id = "1" };
            wardrobe.Inventory.Add(boots);
            put(wardrobe, boots);
        });
        Assert.IsType<Boots>(find(Kept));
    }

    /// <summary>
    /// Worn and Shelf are declared as Armour and get a class name with the id; Pegs and Head allow
    /// one class and get the id alone. Unset members are left out of the wardrobe but written as
    /// null inside an outfit.
    /// </summary>
    [Fact]
    public void AClassIsNamedOnlyWhereOthersCouldStand()
    {
        Assert.Equal("""
            {"worn":{"worn":{"helmet":"1"}},"shelf":[{"boots":"2"}],"pegs":{"door":"2"},"outfits":[{"Alike":null,"Head":"1","Rest":null,"Spare":null}],"_LII_":0}
            """, Encoding.UTF8.GetString(blocks.Data[KolDataType.playdata]["default"].Value));
        // Earlier versions never did.
        blocks.Data[KolDataType.playdata]["default"].Value = """{"worn":{"worn":"1"},"shelf":["2"]}"""u8.ToArray();
        // With bare ids the class is found through the inventory, where 1 belongs only to the
        // helmet and 2 only to the boots.
        Assert.Equal((typeof(Helmet), typeof(Boots)), (Kept.Worn.GetType(), Kept.Shelf[0].GetType()));
    }

    [Fact]
    public void AnItemIsKeptAlsoWhereOnlyItsKindIsNamed()
    {
        Do((ref wardrobe, _) =>
        {
            // The variable is deliberately typed as Armour: with var the test would no longer show
            // that the item is filed under its own class, where Get<Boots> looks for it.
            Armour boots = new Boots { Id = "9", Power = 5 };
            Assert.True(wardrobe.Inventory.Add(boots));
        });
        Assert.Equal(5, Kept.Inventory.Get<Boots>("9").Power);
    }

    [Fact]
    public void WhoeverGoesThroughItemsMayAddTheFirstOfAnotherClass()
    {
        var inventory = KolUserGameData.CreateEmpty<Wardrobe>().Inventory;
        inventory.Add(new Helmet { Id = "1" });
        var all = inventory.GetList<Armour>();
        // The first Boots arrive while the list is being walked, which must not throw. The list
        // was taken before that, yet shows both classes afterwards, so it is a live view.
        foreach (var armour in all) inventory.Add(new Boots { Id = armour.Id });
        Assert.Equal([typeof(Boots), typeof(Helmet)], all.Select(armour => armour.GetType()));
    }

    [Fact]
    public void WhichBlockCameFirstMakesNoDifference()
    {
        // Now both classes have an item with id 1 and the bare id below fits either. The test
        // doesn't fix which one wins, only that reversing the inventory blocks gives the same
        // answer.
        Do((ref wardrobe, _) => wardrobe.Inventory.Add(new Boots { Id = "1" }));
        blocks.Data[KolDataType.playdata]["default"].Value = """{"worn":{"worn":"1"}}"""u8.ToArray();
        var worn = Kept.Worn.GetType();
        blocks.Data[KolDataType.inventory] = blocks.Data[KolDataType.inventory].Reverse().ToDictionary();
        Assert.IsType(worn, Kept.Worn);
    }

    [Fact]
    public void AnotherClassOfTheSameIdIsAChange()
    {
        // Two reads give two separate object trees, so adding to one leaves the other as the state
        // before.
        var (before, after) = (Kept, Kept);
        after.Inventory.Add(new Boots { Id = "1" });
        Assert.NotEmpty(new JsonDiffHelper().ComparePlayDatas<Armour>(before.Worn, after.Inventory.Get<Boots>("1"), before, after));
    }

    [Fact]
    public void AnItemIsComparedByItsIdWhereOnlyItsClassCanStand()
    {
        var (before, after) = (Kept, Kept);
        after.Inventory.Add(after.Outfits[0].Head = new Helmet { Id = "2" });
        // The helmets differ in Power too, 1 against 0, but a single difference is reported, at
        // the reference itself and not inside the item. Compared directly, the same difference has
        // an empty path.
        Assert.Equal("[0].Head", Assert.Single(new JsonDiffHelper().ComparePlayDatas(before.Outfits, after.Outfits, before, after)).Path);
        Assert.Equal("", Assert.Single(new JsonDiffHelper().ComparePlayDatas(before.Outfits[0].Head, after.Outfits[0].Head, before, after)).Path);
    }

    [Fact]
    public void ProgressThatLeadsBackToItselfEndsItsCommandAlone()
    {
        Assert.Throws<Newtonsoft.Json.JsonSerializationException>(() => Do((ref wardrobe, _) =>
        {
            var outfit = wardrobe.Outfits[0];
            // The outfit is reached again after two steps. Such a loop may exist while the deed
            // runs; the exception comes later, and the stored outfit still has no Alike.
            outfit.Alike = [new() { Alike = [outfit] }];
            Assert.Same(outfit, wardrobe.Outfits[0].Alike[0].Alike[0]);
        }));
        Assert.Null(Kept.Outfits[0].Alike);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(31, false)]
    public void FriendsOfFriendsEndWhereNobodyCouldReadThem(int depth, bool isKept)
    {
        Deed befriend = (ref wardrobe, _) =>
        {
            // Each turn wraps the old outfits in one more object and array. With the root and the
            // first outfit, 30 turns make 1 + 2 × 31 = 63 levels and 31 turns make 65, on either
            // side of the 64 that System.Text.Json allows by default.
            for (var i = 0; i < depth; i++) wardrobe.Outfits = [new() { Alike = [.. wardrobe.Outfits] }];
        };
        if (isKept) Do(befriend);
        else Assert.ThrowsAny<System.Text.Json.JsonException>(() => Do(befriend));
        // The outermost outfit made by the loop has no Head, so a null Head means that the new
        // outfits were kept and a helmet that the old ones remain.
        Assert.Equal(isKept, Kept.Outfits[0].Head is null);
    }

    public static TheoryData<Rod> Rods => [new Rod { Hook = new Boots() }, new Rod { Spare = new() { ["a"] = new Boots() } }, new Rod { Catch = new Boots() }];

    [Theory]
    [MemberData(nameof(Rods))]
    public void AnItemThatCouldNotBeReadAgainIsNotWritten(Rod rod)
    {
        rod.Id = "1";
        // An item in the inventory may not hold another item, be it as a member, in a dictionary
        // or declared as plain KolItem. Once these are null or empty the same rod is accepted.
        Assert.EndsWith("Keep its id instead.", Assert.Throws<Newtonsoft.Json.JsonSerializationException>(() => Do((ref wardrobe, _) => wardrobe.Inventory.Add(rod))).Message);
        (rod.Hook, rod.Spare, rod.Catch) = (null, [], null);
        Assert.Equal(KolCommandResultType.Success, Do((ref wardrobe, _) => wardrobe.Inventory.Add(rod)));
        Assert.Null(Kept.Inventory.Get<Rod>("1").Hook);
    }

    [Fact]
    public void CountingAWholeFamilyLooksAtEachClass()
    {
        var wardrobe = Kept;
        // Clears what was noted before, so the history below comes from the counting alone. Both
        // classes have to be in it, as an item added to either would change the count.
        wardrobe.KolDataAccessMonitor.Inven.Reset();
        Assert.Equal(2, wardrobe.Inventory.GetList<Armour>().GetCount());
        Assert.Equal(["boots", "helmet"], wardrobe.KolDataAccessMonitor.Inven.GenerateInvenAccessHistory(null).Order());
    }

    [Theory]
    [InlineData("1")]
    [InlineData("2")]
    public void WhatProgressRefersToCantBeRemoved(string id)
    {
        // Removal is tried for both classes because the id belongs to the helmet in one case and
        // to the boots in the other. It succeeds once the references are cleared in the same
        // command, leaving one item of two.
        Assert.Equal(KolCommandResultType.RuntimeError, Do((ref wardrobe, _) => Assert.True(wardrobe.Inventory.Remove<Helmet>(id) || wardrobe.Inventory.Remove<Boots>(id))));
        Assert.Equal(KolCommandResultType.Success, Do((ref wardrobe, _) =>
        {
            (wardrobe.Worn, wardrobe.Shelf, wardrobe.Pegs, wardrobe.Outfits) = (null, [], [], []);
            Assert.True(wardrobe.Inventory.Remove<Helmet>(id) || wardrobe.Inventory.Remove<Boots>(id));
        }));
        Assert.Equal(1, Kept.Inventory.GetList<Armour>().GetCount());
    }

    [Theory]
    [InlineData("9", false)]
    [InlineData("", true)]
    public void WhatCouldNotBeFoundAgainIsNotWritten(string id, bool has) =>
        Assert.Throws<Newtonsoft.Json.JsonSerializationException>(() => Do((ref wardrobe, _) =>
        {
            // Helmet 9 is worn without being in the inventory, so its id would lead nowhere. The
            // other helmet is in the inventory and is refused all the same.
            wardrobe.Worn = new Helmet { Id = id };
            if (has) wardrobe.Inventory.Add((Helmet)wardrobe.Worn);
        }));

    [Fact]
    public void TextsThatLookLikeDatesStayTexts()
    {
        // Json.NET by default turns text of this shape into a date, which may come back written
        // differently. The text is tried as an id, as a field and in an item array on its own.
        const string Moment = "2026-01-02T03:04:05Z";
        Do((ref wardrobe, _) =>
        {
            var helmet = new Helmet { Id = Moment };
            helmet.Forge(Moment);
            wardrobe.Inventory.Add(helmet);
            wardrobe.Worn = helmet;
        });
        Assert.Equal((Moment, Moment), (Kept.Worn.Id, Kept.Worn.Forged));
        Assert.Equal(Moment, ((Helmet)KolInventoryJsonConvert.DeserializeItemArray(KolInventoryJsonConvert.SerializeItemArray([Kept.Worn]))[0]).Forged);
    }

    [Theory]
    [InlineData("$id")]
    [InlineData("$ref")]
    public void PlayersMayBeCalledAnything(string name)
    {
        // Json.NET gives these two names a meaning of its own for object references, so as
        // dictionary keys they could be swallowed instead of read.
        Do((ref wardrobe, _) => wardrobe.Pegs = new() { [name] = wardrobe.Pegs["door"] });
        Assert.Equal("2", Kept.Pegs[name].Id);
    }

    [Fact]
    public void ProgressHasItsOwnConsumables()
    {
        Do((ref wardrobe, _) => wardrobe.Purse = new Heart { Received = 5 });
        // The purse belongs to the progress and the other Heart to the inventory, so 5 received in
        // one leaves the other at 0.
        Assert.Equal((5, 0), (Kept.Purse.Current, Kept.Inventory.Get<Heart>().Current));
    }

    [Theory]
    [InlineData("""{"heart":{"rcv":1,"spt":0},"ticket":{"rcv":2,"spt":0}}""")]
    [InlineData("""{"ticket":{"rcv":2,"spt":0},"heart":{"rcv":1,"spt":0}}""")]
    public void ConsumablesKeepTheirOrder(string stored)
    {
        blocks.Data[KolDataType.inventory]["Consumable"].Value = Encoding.UTF8.GetBytes(stored);
        // Reading a Heart is enough to touch the block and have it written again; otherwise the
        // comparison would only see the stored text. Its opening brace is skipped, so something
        // may be written in front of the two entries.
        Do((ref wardrobe, _) => wardrobe.Inventory.Get<Heart>());
        Assert.EndsWith(stored[1..], Encoding.UTF8.GetString(blocks.Data[KolDataType.inventory]["Consumable"].Value));
    }

    [Fact]
    public void ACommandMayPutNewDataInThePlaceOfTheOld()
    {
        Do((ref wardrobe, helper) =>
        {
            wardrobe.Guests = helper.Factory.Create<Stage>();
            // The first id generated is 1, which gives Level 7; any other would give 0 and fail
            // below.
            wardrobe.Guests.Level = helper.IdGenerator.GenerateId() == 1 ? 7 : 0;
        });
        Assert.Equal(7, Kept.Guests.Level);
        Assert.Equal(KolCommandResultType.Success, Do((ref wardrobe, helper) =>
        {
            // Worn has to be read before the wardrobe is replaced. A wardrobe from the factory
            // keeps the inventory and the last id but loses Guests, whereas one from CreateEmpty
            // leaves no armour either.
            var worn = wardrobe.Worn;
            wardrobe = helper.Factory.Create<Wardrobe>();
            wardrobe.Worn = worn;
        }));
        Assert.Equal((null, "1", 1, 2), (Kept.Guests, Kept.Worn.Id, Kept.LastItemId, Kept.Inventory.GetList<Armour>().GetCount()));
        Assert.Equal(KolCommandResultType.Success, Do((ref wardrobe, _) => wardrobe = KolUserGameData.CreateEmpty<Wardrobe>()));
        Assert.Equal((null, 0), (Kept.Worn, Kept.Inventory.GetList<Armour>().GetCount()));
    }
}
