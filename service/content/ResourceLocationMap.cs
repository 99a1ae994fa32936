namespace qo;

/// <summary>Where something lies: an asset in its bundle, a bundle on the server.</summary>
/// <param name="InternalId">The address of a bundle, or the place of an asset within one.</param>
/// <param name="Data">Null for assets.</param>
public record ResourceLocation(string PrimaryKey, string InternalId, ResourceLocation[] Dependencies, ContentBundle Data = null);

/// <summary>Finds the locations of a catalogue by the keys and labels of its assets.</summary>
public class ResourceLocationMap
{
    /// <summary>The address that it came from.</summary>
    public string LocatorId { get; }
    public Dictionary<object, IList<ResourceLocation>> Locations { get; } = [];
    public IEnumerable<object> Keys => Locations.Keys;
    public IEnumerable<ContentBundle> Bundles { get; }

    /// <summary>To see whether the server has another one.</summary>
    internal string Text { get; }

    internal ResourceLocationMap(string locatorId, string text)
    {
        (LocatorId, Text) = (locatorId, text);
        var catalog = ContentCatalog.Parse(text);
        Bundles = catalog.Bundles.Values;
        var folder = locatorId[..(locatorId.LastIndexOf('/') + 1)];
        var bundles = catalog.Bundles.ToDictionary(bundle => bundle.Key, bundle => new ResourceLocation(bundle.Key, folder + bundle.Value.File, [], bundle.Value));
        foreach (var (key, asset) in catalog.Assets)
        {
            var location = new ResourceLocation(key, asset.Path, [bundles[asset.Bundle]]);
            foreach (var name in asset.Labels.Prepend(key))
                if (Locations.TryGetValue(name, out var same)) same.Add(location);
                else Locations[name] = [location];
        }
    }
}
