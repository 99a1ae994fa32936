using System.Collections;
using Newtonsoft.Json;
using Vantor.Experimentals;

/// <summary>A save made of named parts, and their life from opening to the last write.</summary>
/// <remarks>A part is new, then either initialised, for a new player, or filled from the file, and then started.</remarks>
[JsonObject(MemberSerialization.OptIn)]
public abstract class LocalData(string filename, string version, bool flag)
{
    readonly OrderedDictionary<string, IUserProcess> m_Dictionary = [];

    protected readonly LocalSave m_LocalSave = new(filename, version, flag);

    /// <summary>Nobody sets it, and every save has it.</summary>
    [JsonProperty] public string m_Filename;

    /// <summary>That of the program which wrote the file; empty without a file.</summary>
    public string Version => m_LocalSave.LoadVersion();

    /// <summary>Makes all parts anew and registers them.</summary>
    public abstract void CreateData();

    /// <summary>Takes the parts back out of the registry.</summary>
    public abstract void UpdateData();

    /// <summary>Registers the parts under their names.</summary>
    public abstract void SetData();

    public abstract void SaveData();

    /// <summary>Takes over what the file holds. False when nothing in it could be used.</summary>
    public abstract bool LoadData();

    public T SetData<T>(string key, T data) where T : class, IUserProcess
    {
        if (data is not null) m_Dictionary[key] = data;
        return data;
    }

    public T GetData<T>(string key) where T : class, IUserProcess => m_Dictionary.GetValueOrDefault(key) as T;

    /// <summary>Takes over those parts that this save has too.</summary>
    public void SetData(IDictionary other)
    {
        foreach (var key in m_Dictionary.Keys.ToArray()) SetData(key, other[key] as IUserProcess);
        UpdateData();
    }

    public void SetData(LocalData other)
    {
        other.SetData();
        SetData((IDictionary)other.m_Dictionary);
    }

    public void Import(LocalData other) => SetData(other);
    public void Import(IDictionary other) => SetData(other);

    /// <summary>Opens the save and writes it at once, so that a new player leaves a whole file behind.</summary>
    public void QuickStart()
    {
        do Open();
        while (!TryStart());
        SaveData();
    }

    /// <summary>False when it failed and another save can be opened in its place.</summary>
    protected virtual bool TryStart()
    {
        Start();
        return true;
    }

    /// <summary>Whether it is a new one.</summary>
    public bool Open()
    {
        CreateData();
        if (HasData() && LoadData()) return false;
        Initialize();
        return true;
    }

    public bool HasData() => m_LocalSave.Open();

    public void Delete()
    {
        if (HasData()) m_LocalSave.DeleteData();
    }

    public string GetDataVersion() => Version;

    public void Initialize() => Loop(static part => part.Initialize());
    public void Start() => Loop(static part => part.Start());

    public void Patch(string version)
    {
        var parsed = new VersionCode(version);
        Loop(part => part.Patch(parsed));
    }

    public void StartDay() => LoopWith<IDay>(static part => part.StartDay());
    public void StartWeek() => LoopWith<IWeek>(static part => part.StartWeek());
    public void StartMonth() => LoopWith<IMonth>(static part => part.StartMonth());

    protected void Loop(Action<IUserProcess> action) => LoopWith(action);

    protected void LoopWith<T>(Action<T> action)
    {
        foreach (var part in m_Dictionary.Values)
            if (part is T fitting) action(fitting);
    }
}
