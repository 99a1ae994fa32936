/*
 * Turns cells that hold asset names into engine objects. Three generic methods do the work, for
 * one name, a list and a list of lists: they get the text with GetString, GetStringList or
 * Converted and load by name with Assets.Load<T>. The typed methods only fix T and pass their
 * arguments on, so a change to a generic method reaches each kind of asset.
 */
namespace Vantor.Table;

/// <summary>Templates, pictures, materials and sounds, which cells name.</summary>
public static partial class DBHelper
{
    /// <summary>
    /// The default stands in only for a cell without text. Once there is a name, the result of
    /// Assets.Load&lt;T&gt; is returned as it is.
    /// </summary>
    public static T GetEngineObject<T>(object data, T defaultVal) where T : class => GetString(data, "") is { Length: > 0 } name ? Assets.Load<T>(name) : defaultVal;

    public static List<T> GetEngineObjectList<T>(object data, List<T> defaultVal) where T : class => GetStringList(data, null).ConvertAll(Assets.Load<T>);

    public static List<List<T>> GetEngineObjectTwoDList<T>(object data, List<List<T>> defaultVal) where T : class => Converted<string, T>(data, Assets.Load<T>, defaultVal);

    /// <summary>
    /// T is inferred from the declared type of defaultVal, so it is Template even when null is
    /// passed.
    /// </summary>
    public static Template GetGameObject(object data, Template defaultVal) => GetEngineObject(data, defaultVal);

    public static List<Template> GetGameObjectList(object data, List<Template> defaultVal) => GetEngineObjectList(data, defaultVal);

    public static List<List<Template>> GetGameObjectTwoDList(object data, List<List<Template>> defaultVal) => GetEngineObjectTwoDList(data, defaultVal);

    public static Texture GetTexture2D(object data, Texture defaultVal) => GetEngineObject(data, defaultVal);

    public static List<Texture> GetTexture2DList(object data, List<Texture> defaultVal) => GetEngineObjectList(data, defaultVal);

    public static List<List<Texture>> GetTexture2DTwoDList(object data, List<List<Texture>> defaultVal) => GetEngineObjectTwoDList(data, defaultVal);

    public static Material GetMaterial(object data, Material defaultVal) => GetEngineObject(data, defaultVal);

    public static List<Material> GetMaterialList(object data, List<Material> defaultVal) => GetEngineObjectList(data, defaultVal);

    public static List<List<Material>> GetMaterialTwoDList(object data, List<List<Material>> defaultVal) => GetEngineObjectTwoDList(data, defaultVal);

    public static SoundClip GetAudioClip(object data, SoundClip defaultVal) => GetEngineObject(data, defaultVal);

    public static List<SoundClip> GetAudioClipList(object data, List<SoundClip> defaultVal) => GetEngineObjectList(data, defaultVal);

    public static List<List<SoundClip>> GetAudioClipTwoDList(object data, List<List<SoundClip>> defaultVal) => GetEngineObjectTwoDList(data, defaultVal);
}
