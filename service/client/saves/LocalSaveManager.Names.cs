using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace qo.Service.LocalSave;

public partial class LocalSaveManager
{
    static readonly ILookup<string, Type> sameNames = ShortNames.All<LocalSave>().ToLookup(type => type.Name);

    /// <summary>Files are called like their classes, with the whole name only where two records have the same short one.</summary>
    static string NameOf(Type type) => sameNames[type.Name].Count() > 1 ? type.FullName : type.Name;

    /// <summary>A title that got a second record of a name, or gave one up, has files that are called as before.</summary>
    void FindFiles(IGrouping<string, Type> same)
    {
        var before = same.Count() > 1 ? same.Key : same.Single().FullName;
        if (!File.Exists(FileCalled(before)) || same.Any(type => File.Exists(FileOf(type)))) return;
        if (TryRead(same.First(), FileCalled(before), mustBeLocked: false, JObject.Parse) is not { } record) return;
        TryMove(same.First(), () =>
        {
            foreach (var type in OwnersOf(record, same)) SafeFile.Write(FileOf(type), File.ReadAllBytes(FileCalled(before)));
            File.Delete(FileCalled(before));
            File.Delete(BackupCalled(before));
        });
    }

    /// <summary>The class whose members are the most like those of the file. Where several are, nobody can tell any more, and each takes it.</summary>
    IEnumerable<Type> OwnersOf(JObject record, IEnumerable<Type> types) => types.GroupBy(type =>
    {
        var members = ((JsonObjectContract)JsonSerializer.CreateDefault(SettingsOf(type)).ContractResolver.ResolveContract(type)).Properties;
        var names = members.Where(member => !member.Ignored).Select(member => member.PropertyName).ToHashSet();
        names.SymmetricExceptWith(record.Properties().Select(member => member.Name));
        return names.Count;
    }).MinBy(alike => alike.Key);
}
