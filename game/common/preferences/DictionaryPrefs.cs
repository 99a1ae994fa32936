/// <summary>A stored dictionary. Each read is a copy: write it back to keep a change.</summary>
public class DictionaryPrefs<TKey, TValue>(string prefsName, Dictionary<TKey, TValue> defaultValue)
    : PrefsValue<Dictionary<TKey, TValue>>(prefsName, defaultValue)
{
    /// <summary>Empty when what is stored can't be read.</summary>
    public override Dictionary<TKey, TValue> Value
    {
        get
        {
            try
            {
                var text = UtilPrefs.GetString(m_Name, JsonHelper.SerializeObject(m_DefaultValue));
                return JsonHelper.DeserializeObject<Dictionary<TKey, TValue>>(text) ?? [];
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, $"the stored dictionary {m_Name}");
                return [];
            }
        }
        set
        {
            try
            {
                UtilPrefs.SetString(m_Name, JsonHelper.SerializeObject(value));
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, $"storing the dictionary {m_Name}");
            }
        }
    }
}
