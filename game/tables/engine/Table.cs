namespace KOL.Vantor.Table;

/// <summary>The game's tables. Their properties are made from the list of sheets; Load fills them once, at the start.</summary>
public partial class Table : TableBase
{
    static InvalidOperationException failure;

    /// <summary>Each step runs over all tables, in the order of the list, before the next one starts.</summary>
    public static void Load(bool isServer)
    {
        if (failure is not null) throw failure;
        if (State != TableState.NotInitialized) return;
        State = TableState.Initializing;
        (TableUtil.isServer, TableUtil.isClient) = (isServer, !isServer);

        var tables = new IDataTable[tabs.Length];
        var columns = ColumnTypes();
        Run("making it from its rows", i => tables[i] = Create(i));
        NameMissingConstants();
        Run("late binding", i => tables[i].LateBinding());
        Run("reading its columns", i => tables[i].InitColumnInfo(columns[i]));
        Run("post-processing", i => tables[i].PostProcessing());
        Run("building its indexes", i => tables[i].Initialize());
        Run("preparing its rows", i => tables[i].OnCreate());
        State = TableState.Initialized;
    }

    static void Run(string step, Action<int> stepOf)
    {
        for (var i = 0; i < tabs.Length; i++)
            try
            {
                stepOf(i);
            }
            catch (Exception error)
            {
                failure = new InvalidOperationException($"The tables can't be loaded: {tabs[i]} fails at {step}. {error.Message}", error);
                EngineLog.Error(failure.Message);
                throw failure;
            }
    }

    // Whoever reads one would fail in the middle of a game.
    static void NameMissingConstants()
    {
        foreach (var name in TableKeyStringMap.NamesOf(typeof(DefineKey)))
            if (!_Define.Contains(name)) EngineLog.Error($"Define has no row {name}.");
    }

    static T[] Rows<DT, K, T>() where DT : DataTable<K, T> where T : KolTableItem, new() => TableSpecialLoader.CreateInstance<DT, K, T>();
}
