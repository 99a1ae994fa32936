/*
 * Checks that a stored record is written to the preferences only after it was marked as changed,
 * and that bytes survive the address-friendly Base64 form. The constructor places the root and the
 * StoreManager before each test.
 */
using qo;

namespace Tests;

public sealed class StoredRecordTests : WorldTests
{
    class Purse : KStorableGameData<Purse>
    {
        public long gold;
        public override void Init() => gold = 5;
    }

    public StoredRecordTests() => new SceneObject("Root") { new KManagerRoot { isGlobal = true }, new StoreManager() }.Place();

    [Fact]
    public void ARecordIsKeptWhenItHasChanged()
    {
        var purse = Purse.Load();
        Assert.Equal((5, false), (purse.gold, purse.CheckAndSave()));
        purse.gold = 70;
        purse.Dirt();
        // The first call writes and takes the mark away, so the second has nothing to do.
        Assert.Equal((true, false), (purse.CheckAndSave(), purse.CheckAndSave()));
        Assert.Equal("{\"gold\":70}", Preferences.Get("qel3_Purse", ""));
        Assert.Equal(70, Purse.Load().gold);

        purse.Reset();
        Assert.Equal((5, 5), (purse.gold, Purse.Load().gold));
        Assert.False(Preferences.Has("qel3_Purse"));
    }

    [Fact]
    public void BytesAreWrittenForAddresses()
    {
        var converter = new KBase64UrlConverter();
        // The bits 111110 111111 1111(00) are 62, 63 and 60: '-', '_' and '8', without padding.
        Assert.Equal("-_8", converter.ToString([0xFB, 0xFF]));
        for (var length = 0; length < 5; length++)
            Assert.Equal(new byte[length], converter.ToBytes(converter.ToString(new byte[length])));
        // One character carries six bits, too few for a byte.
        Assert.Throws<FormatException>(() => converter.ToBytes("a"));
    }
}
