using Newtonsoft.Json;

namespace qo.Service.LocalSave;

/// <summary>Something that is kept on the device in a file of its own. What stands here is kept beside it, for all records together.</summary>
public abstract class LocalSave
{
    [JsonIgnore] public virtual string Version { get; set; }
    [JsonIgnore] public virtual DateTime CreatedAt { get; set; }
    [JsonIgnore] public virtual DateTime LastSaved { get; set; }
    /// <summary>Written with the manager's own settings, which keep the classes of values.</summary>
    [JsonIgnore] public virtual bool UseDefaultSerializerSetting { get; set; }
    /// <summary>Locked, whatever the settings say.</summary>
    [JsonIgnore] public virtual bool IsEncrypt => false;
}

/// <summary>The base of the record T. Overrides with values of their own set them where they are declared: the base looks at them first.</summary>
public abstract class LocalSave<T> : LocalSave where T : LocalSave<T>, new()
{
    protected LocalSave() => LocalSaveManager.GetInstance()?.Register(typeof(T), this);

    /// <summary>Makes this one the record; it is written soon.</summary>
    public void Save() => LocalSaveManager.GetInstance().Save(typeof(T), this);

    /// <summary>What is kept, or a new one.</summary>
    public static T Load() => LocalSaveManager.GetInstance().Load<T>();

    public static void Delete() => LocalSaveManager.GetInstance().Delete(typeof(T));
}
