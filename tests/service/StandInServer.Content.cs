/*
 * Keeps the gateway's answer and the content files in memory and serves them by path. PutContent
 * packs a table and a text, then writes the catalogue with the hash and size of each bundle.
 * PlainAnswer picks the gateway for "/" and otherwise a file, and SendFile can stop halfway to let
 * a test watch a download. Tests change Gateway and the files directly, and the next request sees
 * it.
 */
using System.IO.Compression;
using System.Net;
using System.Text;
using KOL.Base;
using Newtonsoft.Json;
using qo;

namespace Tests;

/// <summary>The gateway and the content, which both speak plain HTTP.</summary>
public sealed partial class StandInServer
{
    /// <summary>
    /// Keyed by the full request path. Downloads filters the calls by these keys, so the catalogue
    /// counts as a download too.
    /// </summary>
    readonly Dictionary<string, byte[]> files = [];

    public GateWayInfo Gateway { get; private set; }

    /// <summary>The files that were asked for.</summary>
    public string[] Downloads => [.. Calls.Select(call => call.Path).Where(files.ContainsKey)];

    public const string ContentFolder = "/content/qa/aos/7";

    void AnswerContent()
    {
        Gateway = new GateWayInfo
        {
            Stage = EStage.qa,
            BaseAdress = new AddressInfo { ServerAddress = Address, CdnAddress = Address + "/content" },
            AOS = [new AppInfo { Version = new VersionInfo { GameVersion = Device.Version, DataVersion = "7" } }],
        };
        PutContent("""{"Troll":{"Power":9}}""", "A troll lives here.");
    }

    /// <summary>A table in a plain bundle, a text in an encrypted one.</summary>
    public void PutContent(string table, string text)
    {
        var tables = Put("tables", Zip("monsters.json", Encoding.UTF8.GetBytes(table)));
        // The zip is turned into Base64 first because the encryption works on text. Put then
        // hashes the encrypted bytes, which are what the device receives.
        var texts = Put("texts", Encoding.UTF8.GetBytes(AES.Encrypt(Convert.ToBase64String(Zip("troll.txt", Encoding.UTF8.GetBytes(text))), Secret)));
        texts.IsEncrypted = true;
        // Has to come last, when both hashes are known and IsEncrypted is set. Damage later
        // replaces a file but not its entry here, so the two no longer agree.
        files[ContentFolder + "/catalog_7.json"] = Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(new ContentCatalog
        {
            Bundles = new() { ["tables"] = tables, ["texts"] = texts },
            Assets = new()
            {
                ["Tables/Monsters"] = new ContentAsset { Bundle = "tables", Path = "monsters.json", Labels = ["TableData"] },
                ["Texts/Troll"] = new ContentAsset { Bundle = "texts", Path = "troll.txt" },
            },
        }));
    }

    /// <summary>Something else than what the catalogue promises.</summary>
    public void Damage(string file) => files[$"{ContentFolder}/{file}"] = [1, 2, 3];

    /// <summary>Until it is set, files come only up to their middle.</summary>
    public ManualResetEventSlim SecondHalf { get; } = new(true);

    void SendFile(HttpListenerContext context, byte[] file)
    {
        if (!SecondHalf.IsSet)
        {
            // The full length is announced before the first half, so the device can work out its
            // progress. Of 9 bytes, 4 go out at once and the other 5 after the event is set.
            context.Response.ContentLength64 = file.Length;
            context.Response.OutputStream.Write(file, 0, file.Length / 2);
            SecondHalf.Wait();
            file = file[(file.Length / 2)..];
        }
        Send(context, 200, file);
    }

    ContentBundle Put(string name, byte[] content)
    {
        files[$"{ContentFolder}/{name}"] = content;
        return new ContentBundle { File = name, Hash = KolGameRuleHash.GetHash(content), Size = content.Length };
    }

    static byte[] Zip(string name, byte[] content)
    {
        using var file = new MemoryStream();
        // The archive writes its directory only when it is disposed, so this block must end before
        // the bytes are taken. The entry is closed before the archive.
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
        {
            using var entry = zip.CreateEntry(name).Open();
            entry.Write(content);
        }
        return file.ToArray();
    }

    /// <summary>Null for what belongs to the services.</summary>
    byte[] PlainAnswer(string path) => path == "/" ? Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(Gateway)) : files.GetValueOrDefault(path);
}
