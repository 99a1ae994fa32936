namespace KOL.Vantor.Table;

/// <summary>A table of whatever rows, with the steps of the load that it runs over them.</summary>
public interface IDataTable
{
    void LateBinding();

    /// <summary>Makes the columns readable by number; a table of constants has none.</summary>
    void InitColumnInfo(Type columns);

    void PostProcessing();
    void Initialize();
    void OnCreate();
}
