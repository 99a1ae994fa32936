using Newtonsoft.Json;

/// <summary>How a game keeps its records on the device.</summary>
public interface IKolLocalSaveSetting
{
    bool IsEncrypt { get; }
    /// <summary>For records that don't use the platform's own. <see cref="CollectionsAsWritten.Settings"/> are a good start: with others, lists that a constructor fills grow each time.</summary>
    JsonSerializerSettings JsonSerializerSettings { get; }
}

public class DefaultLocalSaveSetting : IKolLocalSaveSetting
{
    public bool IsEncrypt => true;
    public JsonSerializerSettings JsonSerializerSettings { get; } = CollectionsAsWritten.Settings;
}

/// <summary>A start for a game's own: readable files.</summary>
public class MygameLocalSaveSetting : IKolLocalSaveSetting
{
    public bool IsEncrypt => false;
    public JsonSerializerSettings JsonSerializerSettings { get; } = CollectionsAsWritten.Settings;
}
