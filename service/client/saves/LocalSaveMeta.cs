namespace qo.Service.LocalSave;

/// <summary>What is kept about all records. They go by their short names.</summary>
public class LocalSaveMeta
{
    /// <summary>Of the game that wrote it.</summary>
    public string Version { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime LastSaved { get; set; }
    public Dictionary<string, LocalSaveMetaData> MetaDatas { get; set; } = [];
    /// <summary>These two go by the names of the files: a class can get a longer one when another comes.</summary>
    public Dictionary<string, bool> defaultSettings { get; set; }
    public Dictionary<string, bool> isEncrypt { get; set; }
}

public class LocalSaveMetaData
{
    public string Version { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime LastSaved { get; set; }
}
