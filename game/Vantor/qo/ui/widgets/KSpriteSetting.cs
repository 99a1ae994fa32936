using KOL.Base;

namespace qo;

public enum SpriteType
{
    Training = 0,
    Character = 1,
    CharacterProfile = 2,
    Monster = 3,
    Stat = 4,
    Item = 5,
}

public class KSpriteKey
{
    public SpriteType type;
    public string key;
}

/// <summary>The name by which a drawing is asked for, and the drawing's own.</summary>
public class KSpriteMap
{
    public string name;
    public string sprite;

    public string Name => name;
    public Sprite Sprite => Assets.Load<Sprite>(sprite);
}

/// <summary>Drawings by type and name.</summary>
public class KSpriteSetting : KScriptableSingleton<KSpriteSetting>
{
    public KSpriteMap[] training = [];
    public KSpriteMap[] character = [];
    public KSpriteMap[] characterProfile = [];
    public KSpriteMap[] monster = [];
    public KSpriteMap[] stat = [];
    public KSpriteMap[] item = [];

    readonly Dictionary<SpriteType, Dictionary<string, Sprite>> maps = [];

    /// <summary>Null for a type that there isn't; a name that there isn't is an error.</summary>
    public Sprite Get(SpriteType type, string key) => maps.TryGetValue(type, out var map) ? map[key] : null;

    public Sprite Get(KSpriteKey key) => Get(key.type, key.key);

    // Types and items have no drawings.
    public Sprite Get(Type type, string key) => null;
    public Sprite Get<T>(string key) => Get(typeof(T), key);
    public Sprite Get(KolItem item) => null;

    protected override void OnInit()
    {
        Fill(SpriteType.Training, training);
        Fill(SpriteType.Character, character);
        Fill(SpriteType.CharacterProfile, characterProfile);
        Fill(SpriteType.Monster, monster);
        Fill(SpriteType.Stat, stat);
        Fill(SpriteType.Item, item);
    }

    void Fill(SpriteType type, KSpriteMap[] from) => maps[type] = from.ToDictionary(map => map.Name, map => map.Sprite);
}

/// <summary>Shows the drawing of an item.</summary>
public class KolItemIconSetter : ValueSetter<Image, KolItem>
{
    public override void UpdateTargetValue(Image image, KolItem item)
    {
        if (image is not null && item is not null) image.Sprite = KSpriteSetting.Instance.Get(item);
    }
}
