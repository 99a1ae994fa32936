/// <summary>The enabled tags by name and key.</summary>
public static class TagManager
{
    const string NoKey = "";

    static readonly Dictionary<string, Dictionary<string, Tag>> s_TutoTags = [];

    /// <summary>Takes the place of a tag with the same name and key.</summary>
    public static void Add(string tag, string key, Tag tagObject)
    {
        if (!s_TutoTags.TryGetValue(tag, out var tags)) s_TutoTags[tag] = tags = [];
        tags[key] = tagObject;
    }

    public static void Remove(string tag, string key)
    {
        if (!s_TutoTags.TryGetValue(tag, out var tags)) return;
        tags.Remove(key);
        if (tags.Count == 0) s_TutoTags.Remove(tag);
    }

    /// <summary>Under any key.</summary>
    public static bool Contains(string tag) => s_TutoTags.ContainsKey(tag);

    /// <summary>The one without a key.</summary>
    public static Tag Get(string tag) => Find(tag, NoKey);

    public static Tag Find(string tag, string key) => s_TutoTags.TryGetValue(tag, out var tags) ? tags.GetValueOrDefault(key) : null;
}
