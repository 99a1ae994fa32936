namespace KOL.Vantor.Table;

public abstract partial class DataTableAsset
{
    /// <summary>How the content system reads an asset of whichever table.</summary>
    internal static DataTableAsset Unpack(AssetFile file)
    {
        try
        {
            var reader = new PackedReader(File.ReadAllBytes(file.File));
            var asset = Create(reader.String());
            asset.Read(reader);
            return asset;
        }
        catch (Exception error) when (error is IndexOutOfRangeException or ArgumentException)
        {
            throw new FormatException("It is no packed table, or one of another version of the game.", error);
        }
    }

    /// <summary>An empty asset for the rows of this class, such as "TableCreatureData".</summary>
    public static DataTableAsset Create(string rowClass)
    {
        var type = TypeNamed(rowClass["Table".Length..^"Data".Length] + "TableAsset");
        if (type is null || !type.IsSubclassOf(typeof(DataTableAsset))) throw new ArgumentException($"There is no table whose rows are {rowClass}.", nameof(rowClass));
        var asset = (DataTableAsset)Activator.CreateInstance(type);
        asset.Name = rowClass;
        return asset;
    }

    /// <summary>Nothing for a tab that the game wasn't built with.</summary>
    public static Type RowClass(string tab) => TypeNamed($"Table{tab}Data");

    public abstract byte[] Pack();

    private protected abstract void Read(PackedReader reader);

    static Type TypeNamed(string name) => typeof(DataTableAsset).Assembly.GetType($"{typeof(DataTableAsset).Namespace}.{name}");
}
