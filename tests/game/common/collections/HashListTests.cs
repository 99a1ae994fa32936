/*
 * Pins how HashList keeps an ordered list beside a set that answers Contains. Removing by index
 * moves the last item into the gap, and the two sides can drift apart until Synchronize rebuilds
 * the set from the list.
 */
using Newtonsoft.Json;

public class HashListTests
{
    [Fact]
    public void TheLastItemFillsTheGap()
    {
        HashList<int> list = [3, 5, 7];
        list.RemoveAt(0);
        Assert.Equal([7, 5], list);
        Assert.Equal((false, true), (list.Contains(3), list.Contains(7)));
        list.RemoveAt(1);
        Assert.Equal([7], list);
        Assert.Throws<ArgumentOutOfRangeException>(() => list.RemoveAt(1));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.RemoveAt(-1));
    }

    [Fact]
    public void SynchronizeFindsWhatTheSetLost()
    {
        // Remove leaves [1, 2], but the set has already let go of 1. The write by index makes it
        // [1, 9] without telling the set, which still answers for 2.
        HashList<int> list = [1, 1, 2];
        Assert.True(list.Remove(1));
        list[1] = 9;
        Assert.Equal((false, false, true), (list.Contains(1), list.Contains(9), list.Contains(2)));
        list.Synchronize();
        Assert.Equal((true, true, false), (list.Contains(1), list.Contains(9), list.Contains(2)));
    }

    [Fact]
    public void IsStoredAsAnArray()
    {
        var list = JsonConvert.DeserializeObject<HashList<int>>("[4,2]");
        Assert.Contains(2, list);
        Assert.Equal("[4,2]", JsonConvert.SerializeObject(list));
    }
}
