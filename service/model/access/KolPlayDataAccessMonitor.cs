namespace KOL.Base;

/// <summary>Which play data was touched. Each member has a place in a flat list, so that noting a write is marking a range.</summary>
public class KolPlayDataAccessMonitor
{
    readonly PlayDataHierarchy hierarchy;

    /// <summary>For each entry of the list, whether it was touched.</summary>
    public bool[] AccessHistory { get; private set; }

    public KolPlayDataAccessMonitor(Type userGameDataType)
    {
        hierarchy = PlayDataHierarchy.Of(userGameDataType);
        Reset();
    }

    public void Reset() => AccessHistory = new bool[hierarchy.Items.Count];

    /// <summary>Paths that nobody knows are passed over.</summary>
    public void PropertyRead(string path)
    {
        if (hierarchy.Places.TryGetValue(path, out var place)) AccessHistory[place.Start] = true;
    }

    /// <summary>Writing a group writes all that is in it.</summary>
    public void PropertyWrite(string path)
    {
        if (hierarchy.Places.TryGetValue(path, out var place)) AccessHistory.AsSpan(place.Start, place.End - place.Start + 1).Fill(true);
    }

    /// <summary>The ids of the categories that hold what was touched.</summary>
    public HashSet<string> GeneratePlayDataAccessHistory()
    {
        var groups = new Stack<string>();
        HashSet<string> touched = [];
        for (var i = 0; i < AccessHistory.Length; i++)
        {
            var item = hierarchy.Items[i];
            if (item is { IsGroup: true, IsStart: true }) groups.Push(item.CategoryId);
            else if (item.IsGroup) groups.Pop();
            // The end of the root lies outside of all groups.
            if (AccessHistory[i] && groups.TryPeek(out var group)) touched.Add(group);
        }
        return touched;
    }

    public List<PlayDataHierarchyItem> GetPlayDataHierarchyItems() => [.. hierarchy.Items.Where((_, i) => AccessHistory[i])];
}
