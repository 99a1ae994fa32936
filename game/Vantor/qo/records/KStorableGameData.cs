using Newtonsoft.Json;

namespace qo;

/// <summary>A record that is kept among the preferences, under the name of its class. It needs the store manager.</summary>
public abstract class KStorableGameData<T> : KGameData where T : KStorableGameData<T>, new()
{
    /// <summary>Changed since it was last saved.</summary>
    [JsonIgnore] public bool isDirt;

    public static string Key => typeof(T).Name;

    static string StoredKey => StoreManager.Instance.PLAYERPREF_PREFIX + Key;

    public void Dirt() => isDirt = true;

    public static T Load()
    {
        var text = Preferences.Get(StoredKey, "");
        if (text.Length > 0) return JsonConvert.DeserializeObject<T>(text);
        var made = new T();
        made.Init();
        return made;
    }

    /// <returns>Whether there was anything to save.</returns>
    public virtual bool CheckAndSave()
    {
        if (!isDirt) return false;
        Preferences.Set(StoredKey, JsonConvert.SerializeObject(this));
        isDirt = false;
        return true;
    }

    public override void Reset()
    {
        Preferences.Delete(StoredKey);
        Init();
        isDirt = false;
    }
}
