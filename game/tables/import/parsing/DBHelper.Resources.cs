/*
 * Turns the names in cells into assets through Assets.Load. Single values and lists start from
 * text, which the list methods split at commas. The TwoDList methods need a value that is already
 * a list of lists of names. Each public method fixes the asset type and leaves the work to one of
 * three private helpers.
 */
namespace KOL.Vantor.Table;

/// <summary>Pictures, sounds and templates, which cells name.</summary>
public partial class DBHelper
{
    /// <summary>
    /// In this and the next four methods an empty cell gives defaultVal, and meta is not used.
    /// </summary>
    public static Template GetGameObject(CellPlace meta, object data, Template defaultVal) => GetResource(data, defaultVal);

    public static Texture GetTexture2D(CellPlace meta, object data, Texture defaultVal) => GetResource(data, defaultVal);

    public static Sprite GetSprite(CellPlace meta, object data, Sprite defaultVal) => GetResource(data, defaultVal);

    public static Material GetMaterial(CellPlace meta, object data, Material defaultVal) => GetResource(data, defaultVal);

    public static SoundClip GetAudioClip(CellPlace meta, object data, SoundClip defaultVal) => GetResource(data, defaultVal);

    /// <summary>
    /// The list methods use neither defaultVal nor nullable: an empty cell gives a new empty list.
    /// </summary>
    public static List<Template> GetGameObjectList(CellPlace meta, object data, List<Template> defaultVal, bool nullable) => GetResources<Template>(data);

    public static List<Texture> GetTexture2DList(CellPlace meta, object data, List<Texture> defaultVal, bool nullable) => GetResources<Texture>(data);

    public static List<Sprite> GetSpriteList(CellPlace meta, object data, List<Sprite> defaultVal, bool nullable) => GetResources<Sprite>(data);

    public static List<Material> GetMaterialList(CellPlace meta, object data, List<Material> defaultVal, bool nullable) => GetResources<Material>(data);

    public static List<SoundClip> GetAudioClipList(CellPlace meta, object data, List<SoundClip> defaultVal, bool nullable) => GetResources<SoundClip>(data);

    /// <summary>
    /// A text cell gives defaultVal here, however it is written.
    /// </summary>
    public static List<List<Template>> GetGameObjectTwoDList(CellPlace meta, object data, List<List<Template>> defaultVal) => Converted(data, Assets.Load<Template>, defaultVal);

    public static List<List<Texture>> GetTexture2DTwoDList(CellPlace meta, object data, List<List<Texture>> defaultVal) => Converted(data, Assets.Load<Texture>, defaultVal);

    public static List<List<Sprite>> GetSpriteTwoDList(CellPlace meta, object data, List<List<Sprite>> defaultVal) => Converted(data, Assets.Load<Sprite>, defaultVal);

    public static List<List<Material>> GetMaterialTwoDList(CellPlace meta, object data, List<List<Material>> defaultVal) => Converted(data, Assets.Load<Material>, defaultVal);

    public static List<List<SoundClip>> GetAudioClipTwoDList(CellPlace meta, object data, List<List<SoundClip>> defaultVal) => Converted(data, Assets.Load<SoundClip>, defaultVal);

    /// <summary>
    /// Null becomes empty text first, so it leads to defaultVal too. Other text goes to Assets.Load
    /// as it stands, with its spaces.
    /// </summary>
    static R GetResource<R>(object data, R defaultVal) where R : class => TextOf(data) is { Length: > 0 } name ? Assets.Load<R>(name) : defaultVal;

    /// <summary>
    /// Empty pieces are dropped before loading, so "a,,b" loads two assets and the positions after
    /// the gap move up.
    /// </summary>
    static List<R> GetResources<R>(object data) where R : class => ParserList<string>(data).ConvertAll(Assets.Load<R>);

    /// <summary>
    /// Fixes the source type as string, so that the callers' type follows from defaultVal. The two
    /// type arguments in the call are needed: they select the general Converted, where a call with
    /// one would come back here.
    /// </summary>
    static List<List<R>> Converted<R>(object data, Converter<string, R> load, List<List<R>> defaultVal) => Converted<string, R>(data, load, defaultVal);
}
