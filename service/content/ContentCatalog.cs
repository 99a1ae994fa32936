using Newtonsoft.Json;

namespace qo;

/// <summary>Says which assets a content server has and in which files they lie.</summary>
public class ContentCatalog
{
    /// <summary>By name.</summary>
    public Dictionary<string, ContentBundle> Bundles { get; set; } = [];
    /// <summary>By the key that the game asks with.</summary>
    public Dictionary<string, ContentAsset> Assets { get; set; } = [];

    /// <summary>A hash becomes the name of a file, so nothing but a hash may stand there.</summary>
    public static ContentCatalog Parse(string text)
    {
        var catalog = JsonConvert.DeserializeObject<ContentCatalog>(text) ?? throw new JsonSerializationException("The catalogue is empty.");
        foreach (var (name, bundle) in catalog.Bundles)
            if (bundle.Hash is not { Length: 64 } hash || !hash.All(char.IsAsciiHexDigit)) throw new JsonSerializationException($"The bundle {name} has no proper hash.");
        foreach (var (key, asset) in catalog.Assets)
            if (!catalog.Bundles.ContainsKey(asset.Bundle ?? "")) throw new JsonSerializationException($"{key} lies in no bundle.");
        return catalog;
    }
}

/// <summary>A packed folder of assets.</summary>
public class ContentBundle
{
    /// <summary>Beside the catalogue.</summary>
    public string File { get; set; }
    /// <summary>SHA-256 of the file, which is its name on the device.</summary>
    public string Hash { get; set; }
    public long Size { get; set; }
    public bool IsEncrypted { get; set; }
}

public class ContentAsset
{
    public string Bundle { get; set; }
    /// <summary>Its place in the bundle.</summary>
    public string Path { get; set; }
    public string[] Labels { get; set; } = [];
}
