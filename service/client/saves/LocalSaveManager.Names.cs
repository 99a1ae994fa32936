using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace qo.Service.LocalSave;

public partial class LocalSaveManager
{
    static readonly ILookup<string, Type> sameNames = ShortNames.All<LocalSave>().ToLookup(type => type.Name);

    /// <summary>Records whose files have the whole names of their classes.</summary>
    readonly HashSet<Type> wholeNames = [];

    /// <summary>Files are called like their classes, with the whole name where there are, or were, several of the short one.</summary>
    string NameOf(Type type) => wholeNames.Contains(type) ? WholeNameOf(type) : type.Name;

    /// <summary>Never the short one, which a class outside of all namespaces would have otherwise.</summary>
    static string WholeNameOf(Type type) => type.FullName == type.Name ? "global." + type.Name : type.FullName;

    /// <summary>Once, at the start. Who has a file with the whole name keeps it, whichever others come and go; one with the short name goes to the one of the others that it fits best.</summary>
    void FindNames(IGrouping<string, Type> same)
    {
        wholeNames.UnionWith(same.Where(type => File.Exists(FileCalled(WholeNameOf(type)))));
        if (same.Count() == 1) return;
        Type[] others = [.. same.Except(wholeNames)];
        // Up to here the others all go by the short name, so the file of any of them is the one in question.
        var record = others.Length > 0 ? Read(others[0], mustBeLocked: false, JObject.Parse) : null;
        wholeNames.UnionWith(same);
        if (record is null) return;
        // Where it fits several alike nobody can tell whose it was, and each gets it.
        Type[] owners = [.. others.GroupBy(type => Likeness(type, record)).MaxBy(alike => alike.Key)];
        TryMove(owners[0], () => GiveFile(same.Key, owners));
        // Until it can be moved, it is used where it is.
        if (File.Exists(FileCalled(same.Key))) wholeNames.Remove(owners[0]);
    }

    /// <summary>With its copy, and behind what is noted of it: perhaps nothing else is saved before the next start.</summary>
    void GiveFile(string name, Type[] owners)
    {
        foreach (var notes in (Dictionary<string, bool>[])[_localSaveMeta.defaultSettings, _localSaveMeta.isEncrypt])
            if (notes?.TryGetValue(name, out var flag) == true)
                foreach (var owner in owners)
                    notes[NameOf(owner)] = flag;
        WriteMetaFile();
        foreach (var twin in owners[1..]) SafeFile.Write(FileOf(twin), File.ReadAllBytes(FileCalled(name)));
        SafeFile.Move(FileCalled(name), FileOf(owners[0]));
        if (File.Exists(BackupCalled(name))) SafeFile.Move(BackupCalled(name), BackupOf(owners[0]));
    }

    /// <summary>How many members of the file the class knows; among equals, the fewer others the better.</summary>
    (int, int) Likeness(Type type, JObject record)
    {
        var members = ((JsonObjectContract)JsonSerializer.CreateDefault(SettingsOf(type)).ContractResolver.ResolveContract(type)).Properties.Where(member => !member.Ignored).ToArray();
        return (members.Count(member => record.ContainsKey(member.PropertyName)), -members.Length);
    }
}
