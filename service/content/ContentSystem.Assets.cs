using System.IO.Compression;
using System.Text;
using Newtonsoft.Json;

namespace qo;

public static partial class ContentSystem
{
    /// <summary>A screen asks for many things of the same bundle, so the last one stays open.</summary>
    static (string Path, Task<byte[]> Content) lastRead;

    /// <summary>An asset by its key, null when there is none. Texts, bytes and sprites are read as such, all else as JSON.</summary>
    public static async Task<T> LoadAssetAsync<T>(string key) where T : class
    {
        if (FindLocation(key) is not { } location) return Assets.Load<T>(key) ?? Missing<T>(key, "nothing is called like that");
        // What was damaged on the device comes once more.
        for (var tries = 0; tries < 2; tries++)
        {
            var download = DownloadDependenciesAsync([key]);
            await download.Ended();
            if (!download.Succeeded) return Missing<T>(key, download.OperationException?.Message);
            if (await ReadBundle(location.Dependencies[0].Data) is { } bundle)
                return await Task.Run(() => Unpack(bundle, location.InternalId)) is { } content ? (T)ReadAsset(typeof(T), key, content) : Missing<T>(key, "its bundle doesn't have it");
            lastRead = default;
        }
        return Missing<T>(key, "its bundle is damaged");
    }

    static T Missing<T>(string key, string why) where T : class
    {
        Log.E("{0} can't be loaded: {1}.", key, why);
        return null;
    }

    static ResourceLocation FindLocation(object key) => locators.Select(locator => locator.Locations.GetValueOrDefault(key)?[0]).FirstOrDefault(location => location is not null);

    /// <summary>On another thread, because it takes longer than a frame. Null for one that was damaged: it is gone then.</summary>
    static Task<byte[]> ReadBundle(ContentBundle bundle)
    {
        var path = PathOf(bundle);
        if (lastRead.Path != path || lastRead.Content.IsFaulted) lastRead = (path, Task.Run(() => Unlock(bundle, path)));
        return lastRead.Content;
    }

    static byte[] Unlock(ContentBundle bundle, string path)
    {
        var content = File.ReadAllBytes(path);
        if (IsWhole(bundle, content)) return bundle.IsEncrypted ? Convert.FromBase64String(AES.Decrypt(Encoding.UTF8.GetString(content), BundleKey)) : content;
        File.Delete(path);
        return null;
    }

    static byte[] Unpack(byte[] bundle, string place)
    {
        using var zip = new ZipArchive(new MemoryStream(bundle));
        if (zip.GetEntry(place) is not { } entry) return null;
        using var content = new MemoryStream();
        using (var packed = entry.Open()) packed.CopyTo(content);
        return content.ToArray();
    }

    static object ReadAsset(Type type, string key, byte[] content)
    {
        if (type == typeof(byte[])) return content;
        if (type == typeof(Sprite)) return ReadSprite(key, content);
        var text = Encoding.UTF8.GetString(content);
        return type == typeof(string) ? text : JsonConvert.DeserializeObject(text, type);
    }

    /// <summary>Width and height, then the pixels as textures hold them.</summary>
    static Sprite ReadSprite(string name, byte[] content)
    {
        var (width, height) = (BitConverter.ToInt32(content, 0), BitConverter.ToInt32(content, 4));
        if (width <= 0 || height <= 0 || content.Length != 8 + 4L * width * height) throw new InvalidDataException($"{name} is no drawing.");
        return new Sprite(name, new Texture(name, width, height, content[8..]), new Rect(0, 0, width, height), new(width, height), new(0.5f, 0.5f));
    }
}
