/// <summary>Makes its object known by name and key while it is enabled, for the arrows and frames of the tutorial.</summary>
public class Tag : Component
{
    /// <summary>What the tutorial acts on; the tag's own object unless set.</summary>
    [MayBeMissing] public SceneObject targetObject;

    /// <summary>Tells the object apart from others of its name. Without it, the element of a list on the same object does.</summary>
    public string m_CustomKey;

    IKeyIndexer keyIndexer;
    string registeredKey;

    public SceneObject TargetObject => targetObject != null ? targetObject : SceneObject;

    /// <summary>What the tag is registered as; empty while it is disabled.</summary>
    public string ObjectName { get; set; } = "";

    public string Key => string.IsNullOrEmpty(m_CustomKey) ? KeyIndex : m_CustomKey;

    public string KeyIndex => (keyIndexer ??= Get<IKeyIndexer>())?.Key ?? "";

    /// <summary>The name without the marks of copies: "Button" of "Button (2)(Clone)".</summary>
    public static string GetCropString(string s)
    {
        var name = GetCropClone(s);
        var number = name.IndexOf(" (", StringComparison.Ordinal);
        return number < 0 ? name : name[..number];
    }

    public static string GetCropClone(string s) => s.Replace("(Clone)", "");

    protected override void WhenEnabled()
    {
        ObjectName = GetCropString(SceneObject.Name);
        keyIndexer = Get<IKeyIndexer>();
        FollowKey();
    }

    protected override void EachFrame() => FollowKey();

    protected override void WhenDisabled()
    {
        if (registeredKey is not null) TagManager.Remove(ObjectName, registeredKey);
        registeredKey = null;
        ObjectName = "";
        keyIndexer = null;
    }

    /// <summary>Lists give their elements data later, and other data when they are scrolled.</summary>
    void FollowKey()
    {
        var isReady = keyIndexer is null || !string.IsNullOrEmpty(keyIndexer.Key);
        var key = isReady ? Key : null;
        // One with the same name and key takes this one out of the list with itself.
        if (key == registeredKey && (key is null || TagManager.Find(ObjectName, key) is not null)) return;
        // Another element may have taken the old key by now.
        if (registeredKey is not null && ReferenceEquals(TagManager.Find(ObjectName, registeredKey), this)) TagManager.Remove(ObjectName, registeredKey);
        registeredKey = key;
        if (key is not null) TagManager.Add(ObjectName, key, this);
    }
}
