/*
 * Writes an album as JSON and reads it back, through the inventory converter and through two local
 * save settings. The collections of Album start filled, each in another shape, so a reader that
 * adds to them instead of replacing their content shows up at once.
 */
using KOL.Base;
using Newtonsoft.Json;

namespace Tests;

[Item("album")]
public class Album : KolUnstackableItem
{
    /// <summary>
    /// One list for all albums: a reader that empties and fills it in place would change every
    /// later album.
    /// </summary>
    static readonly List<int> shared = [1, 2];

    [Field("pages")] public List<int> Pages { get; set; } = [1, 2, 3];
    /// <summary>
    /// Has no setter, so a reader can only change the list that is already there.
    /// </summary>
    [Field("loose")] public List<int> Loose { get; } = [1, 2];
    [Field("sizes")] public IReadOnlyList<int> Sizes { get; set; } = [1, 2];
    [Field("colours")] public List<int> Colours { get; set; } = shared;
    [Field("names")] public Dictionary<string, int> Names { get; set; } = new(StringComparer.OrdinalIgnoreCase) { ["cover"] = 1, ["back"] = 2 };
    [Field("tags")] public IReadOnlySet<string> Tags { get; set; } = new HashSet<string>(StringComparer.OrdinalIgnoreCase) { "old", "new" };
}

/// <summary>What a constructor puts into lists must not come back each time that they are read.</summary>
public class ServiceCollectionTests
{
    public static TheoryData<Func<Album, Album>> Ways => new()
    {
        album => (Album)KolInventoryJsonConvert.DeserializeItemArray(KolInventoryJsonConvert.SerializeItemArray([album]))[0],
        album => ReadAgain(album, new DefaultLocalSaveSetting()),
        album => ReadAgain(album, new MygameLocalSaveSetting()),
    };

    static Album ReadAgain(Album album, IKolLocalSaveSetting setting) =>
        JsonConvert.DeserializeObject<Album>(JsonConvert.SerializeObject(album, setting.JsonSerializerSettings), setting.JsonSerializerSettings);

    [Theory]
    [MemberData(nameof(Ways))]
    public void TheyHoldWhatWasWritten(Func<Album, Album> readAgain)
    {
        var album = new Album { Id = "1", Sizes = [7], Colours = [8] };
        album.Pages.Remove(2);
        album.Loose.Add(5);
        album.Names.Remove("back");
        album.Tags = new HashSet<string> { "new" };
        // Read twice, as entries that come back would pile up with each round.
        album = readAgain(readAgain(album));
        Assert.Equal([1, 3], album.Pages);
        Assert.Equal([1, 2, 5], album.Loose);
        Assert.Equal([7, 8], album.Sizes.Concat(album.Colours));
        Assert.Equal([1, 2], new Album().Colours);
        // "COVER" is found only if the comparer of the constructor's dictionary survives the
        // reading.
        Assert.Equal((1, 1), (album.Names.Count, album.Names["COVER"]));
        // The set that was written minds upper and lower case; the one read back doesn't, so its
        // comparer comes from the constructor.
        Assert.Equal((1, true), (album.Tags.Count, album.Tags.Contains("NEW")));
    }
}
