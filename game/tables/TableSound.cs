/*
 * Lists the sounds with how each is played and how many may overlap. Rows are found by the string
 * that a SoundKey converts to, and an unknown name gives null.
 */
namespace KOL.Vantor.Table;

public partial class Table
{
    public static TableSound Sound { get; } = new();
}

public enum PlayType
{
    BGM = 0,
    PlayOneShot = 1,
}

/// <summary>Every sound of the game by name.</summary>
public class TableSound
{
    readonly Dictionary<string, TableSoundData> rows = new TableSoundData[]
    {
        new(SoundKey.Sound_Common_Button_Default, "Click", PlayType.PlayOneShot, limit: 3),
    }.ToDictionary(row => row.Key);

    public TableSoundData Get(string key) => rows.GetValueOrDefault(key);
}

public class TableSoundData(string key, string clip_name, PlayType play_type, int limit)
{
    public string Key { get; } = key;
    public PlayType play_type { get; } = play_type;

    /// <summary>So many of it sound at once at most; 0 allows all.</summary>
    public int limit { get; } = limit;
    /// <summary>
    /// Fetched when the row is made, so building the table asks for every clip in it, not the first
    /// playing.
    /// </summary>
    public SoundClip Clip { get; } = ResourceManager.GetClip(clip_name);
}

public sealed class SoundKey : TableKeyBase<SoundKey>
{
    public static readonly TableItemKey<SoundKey>
        Sound_Common_Button_Default = new(4);

    static SoundKey() => SetKeyMap(typeof(SoundKey));
}
