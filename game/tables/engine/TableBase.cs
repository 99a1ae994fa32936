/*
 * Holds the load state that Table.Load checks and advances, and the loader that Table.Rows asks
 * for rows.
 */
namespace KOL.Vantor.Table;

/// <summary>The state of the registry and the loader that it asks.</summary>
public abstract class TableBase
{
    static ITableSpecialLoader tableSpecialLoader;

    public static TableState State { get; set; }

    public static ITableSpecialLoader TableSpecialLoader
    {
        get
        {
            // The default is made on first reading, so setting null brings it back at the next
            // one.
            if (tableSpecialLoader is null) SetDefaultLoader();
            return tableSpecialLoader;
        }
    }

    public static void SetTableSpecialLoader(ITableSpecialLoader loader) => tableSpecialLoader = loader;

    public static void SetDefaultLoader() => SetTableSpecialLoader(new TableLoaderForClient());

    public static void SetUserSegment(string userSegment)
    {
        // Goes through the property, so a missing loader is created before its type is checked.
        if (TableSpecialLoader is not ITableSpecialLoaderForClient client)
            throw new InvalidOperationException("TableSpecialLoader's SetUserSegment only available on client side.");
        client.SetUserSegment(userSegment);
    }
}
