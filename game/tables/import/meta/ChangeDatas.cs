/*
 * Plain records that report which sheets and tabs were created, deleted or updated.
 */
namespace KOL.Vantor.Table;

public enum MetaChangeType
{
    Create = 0,
    Delete = 1,
    Update = 2,
}

public class TabChangeData
{
    public string Name;
    public MetaChangeType ChangeType;
    public bool ChangeSchema;
    public bool ChangeKey;
    public bool ChangeData;
}

public class SheetChangeData
{
    public string Name;
    public string Id;
    public MetaChangeType ChangeType;
    /// <summary>
    /// Stays empty when the sheet as a whole was created or deleted.
    /// </summary>
    public List<TabChangeData> Tabs = [];
}
