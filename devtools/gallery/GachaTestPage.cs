/*
 * Draws from three kinds of eggs and shows the results next to how long the rare groups took to
 * come. GachaTest starts with 100 draws of each kind, and its buttons add more. The draws go
 * through Logic.Gacha, whose pity event fills waits, while DrawDebug reads the counts from the
 * user's data.
 */
using Gallery;
using KOL.Vantor.Table;

namespace Devtools;

public class GachaTestPage : GalleryPage
{
    public override string Hint => "What comes out of eggs in the long run, and how long one waits for the rare groups.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Has to come first, as GachaTest draws as soon as it starts.
        GameParts.PrepareData();
        stage.Add(new SceneObject("Test") { new GachaTest() });
    }
}

public class GachaTest : Component
{
    static readonly (string Name, string Key)[] kinds = [("Basic", GachaKey.Gacha_Basic_1), ("Advanced", GachaKey.Gacha_Advanced_1), ("Premium", GachaKey.Gacha_Premium_1)];
    static readonly int[] counts = [1, 10, 100, 10_000];

    /// <summary>How many draws each wait took, by kind; the latest first.</summary>
    readonly Dictionary<string, List<string>> waits = kinds.ToDictionary(static kind => kind.Key, static _ => new List<string>());

    Rect place = new(40, 110, 1200, 560);

    /// <summary>
    /// The draws in WhenStarted are recorded only if this has run before them.
    /// </summary>
    protected override void WhenEnabled() => Logic.Gacha.OnPityReseted.Add(OnPityReseted);

    protected override void WhenDisabled() => Logic.Gacha.OnPityReseted.Remove(OnPityReseted);

    protected override void WhenStarted()
    {
        foreach (var (_, key) in kinds) Logic.Gacha.Execute(key, 100);
    }

    protected override void DrawDebug()
    {
        // Three columns of 388 take 1164 of the 1200 in the window, and four buttons of 88 take
        // 352 of a column.
        using (DebugGui.Window("Eggs", ref place))
        using (DebugGui.Row())
            foreach (var (name, key) in kinds)
                using (DebugGui.Column(DebugStyle.Box, width: 388)) Draw(name, key);
    }

    void Draw(string name, string key)
    {
        var gacha = User.Gacha.GetData(key);
        DebugGui.Label($"{name}: {gacha.Pity} drawn", DebugStyle.Title);
        using (DebugGui.Row())
            foreach (var count in counts)
                if (DebugGui.Button($"x{count}", width: 88)) Logic.Gacha.Execute(key, count);
        foreach (var line in gacha.ToString().Split('\n')) DebugGui.Label(line, DebugStyle.Label with { TextSize = 16 });
        DebugGui.Space(8);
        // New waits are added at the end, so this shows the latest six, newest on top.
        // AsEnumerable picks the Reverse of Linq; the one of List would turn the list itself
        // round.
        foreach (var wait in waits[key].AsEnumerable().Reverse().Take(6)) DebugGui.Label(wait, DebugStyle.Label with { TextSize = 16 });
    }

    void OnPityReseted(GachaData gacha, PityGroupData group)
    {
        // A key that is not among kinds has no list and is passed over.
        if (waits.TryGetValue(gacha.Key, out var known)) known.Add($"{group.Key} ({group.Pity})");
    }
}
