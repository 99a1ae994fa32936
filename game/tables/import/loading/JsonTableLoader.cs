/*
 * Reads exported sheets from a folder and hands out the rows of a tab as typed arrays. Given a
 * root path, the constructor reads the list of names and then each sheet at once, so Load works
 * from memory and leaves the cells to Import and ImportDefineTable. Load needs those sheets: it
 * can't be used on a loader made without a path or after Dispose.
 */
using System.Reflection;

namespace KOL.Vantor.Table;

/// <summary>Rows from exported sheets, their cells read by the parsers of H.</summary>
public partial class JsonTableLoader<H> : ITableLoader
{
    static readonly string DefaultJsonPath = Path.Combine(TableReference.TableJsonSavePath, TableReference.RootTableJsonFileName);
    /// <summary>
    /// Formatted in two steps: the name pattern goes into the file pattern here, and ReadSheet puts
    /// the sheet's name into the result.
    /// </summary>
    static readonly string SheetJsonPlaceHolder = string.Format(TableReference.JsonFileFormat, TableReference.TableNameFormat);

    readonly string _rootPath;
    KolSpreadSheet[] _sheets;

    /// <summary>Without a folder it only imports tabs that are handed to it.</summary>
    public JsonTableLoader(string rootPath = null)
    {
        _rootPath = rootPath;
        if (!string.IsNullOrEmpty(rootPath)) LoadAllSheets();
    }

    /// <summary>All exported sheets, in the order of their list.</summary>
    public IReadOnlyList<KolSpreadSheet> Sheets => _sheets;

    /// <summary>
    /// Sheet and tab come from the DataTab attribute of T; without one the answer is null.
    /// </summary>
    public I[] Load<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() =>
        typeof(T).GetCustomAttribute<DataTabAttribute>() is { } tab ? Load<I>(tab.SheetName, tab.TabName, tab.IsDefine) : null;

    public T[] Load<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new()
    {
        var sheet = _sheets.FirstOrDefault(sheet => sheet.Name == sheetName);
        // An unknown sheet or tab gives an empty array, whereas columns that don't fit give null,
        // so callers can tell the two apart.
        if (sheet?.Tabs.Find(tab => tab.Name == tabName) is not { } tab) return [];
        return isDefine ? ImportDefineTable<T>(tab) : Import<T>(tab);
    }

    public Task<I[]> LoadAsync<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => throw new NotImplementedException();

    public Task<T[]> LoadAsync<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new() => throw new NotImplementedException();

    public void Dispose() => _sheets = null;

    void LoadAllSheets()
    {
        var names = JsonConvertHelper.DeserializeObject<string[]>(Read(Path.Combine(_rootPath, DefaultJsonPath), DefaultJsonPath));
        _sheets = new KolSpreadSheet[names.Length];
        for (var i = 0; i < names.Length; i++) _sheets[i] = JsonConvertHelper.DeserializeObject<KolSpreadSheet>(ReadSheet(names[i]));
    }

    string ReadSheet(string name)
    {
        // A name with a folder in it, such as a/b, has the file name b and is refused before a
        // path is built.
        if (name != Path.GetFileName(name)) throw new InvalidDataException($"\"{name}\" in {DefaultJsonPath} is no name of a sheet.");
        var file = string.Format(SheetJsonPlaceHolder, name);
        return Read(Path.Combine(_rootPath, TableReference.TableJsonSavePath, file), file);
    }

    string Read(string path, string location) => File.Exists(path) ? File.ReadAllText(path)
        : throw new FileNotFoundException($"Json file not found at: {path}\nroot Directory: {_rootPath}\nJson Location: {location}");
}
