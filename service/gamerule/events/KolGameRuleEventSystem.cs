/*
 * Compares the player's data before and after a command and calls those who subscribed to what
 * differs. SaveAccessMonitor first keeps the record of what was touched; DataDiff then goes
 * through the inventory and the play data and drops the record. Both look up their nodes in the
 * two trees under InventoryRoot and PlayDataRoot and skip what has no listener. InvokeAllEvent
 * needs no record and compares nothing.
 */
namespace qo;

public interface IKolGameRuleEventSystem_Handle
{
    /// <summary>
    /// SaveAccessMonitor has to run before each call. A failure shows as an exception, not as
    /// false.
    /// </summary>
    bool DataDiff(KolUserGameData orgData, KolUserGameData newData);
}

/// <summary>
/// Has no members and only marks the class.
/// </summary>
public interface IKolGameRuleEventSystem_Subscript;

/// <summary>
/// Tells the game what changed in the player's data as soon as a command has run on the device. Only what the command
/// touched and somebody listens to is compared.
/// </summary>
public partial class KolGameRuleEventSystem : IKolGameRuleEventSystem_Handle, IKolGameRuleEventSystem_Subscript
{
    /// <summary>A new one begins without subscribers.</summary>
    public static KolGameRuleEventSystem Instance { get; private set; }

    readonly JsonDiffHelper jsonDiff = new();

    /// <summary>
    /// Below it stand categories, items and fields; below the other root, groups and their fields.
    /// </summary>
    public GameRuleDataChangeEvent_Root InventoryRoot { get; } = new() { Layer = EventLayer.Root };
    public GameRuleDataChangeEvent_Root PlayDataRoot { get; } = new() { Layer = EventLayer.Root };

    /// <summary>What changed in the present pass, in the order in which it was found.</summary>
    public HashSet<GameRuleDataChangeEvent_PlayData> PlayDataEventHashSet { get; } = [];

    /// <summary>
    /// Both are null outside the time between SaveAccessMonitor and the end of DataDiff.
    /// </summary>
    Dictionary<KolItemAccessLogKey, KolDataAccessType> InvenAccess;
    List<PlayDataHierarchyItem> PlayAccess;

    static KolUserGameData CurrentData => KolClient.Instance.GetGameRuleService().GetUserGameData();

    /// <summary>
    /// Subscriptions made before still point to the lists of the old instance, so disposing them
    /// doesn't touch the new one.
    /// </summary>
    public static KolGameRuleEventSystem OnInit() => Instance = new KolGameRuleEventSystem();

    /// <summary>Keeps what a command touched: the monitors go on noting.</summary>
    public void SaveAccessMonitor(KolUserGameData orgData, KolUserGameData newData)
    {
        InvenAccess = new(newData.KolDataAccessMonitor.Inven.InvenAccess);
        PlayAccess = newData.KolDataAccessMonitor.PlayData.GetPlayDataHierarchyItems();
    }

    /// <summary>Needs what <see cref="SaveAccessMonitor"/> kept.</summary>
    public bool DataDiff(KolUserGameData orgData, KolUserGameData newData)
    {
        // The record is dropped even if a callback throws, so the next pass can't run on an old
        // one.
        try
        {
            InventoryDataDiff(orgData, newData);
            PlayDataDiff(orgData, newData);
            return true;
        }
        finally
        {
            (InvenAccess, PlayAccess) = (null, null);
        }
    }

    /// <summary>Tells everybody how things are now, changed or not.</summary>
    public void InvokeAllEvent()
    {
        InventoryRoot.InvokeAllEvent();
        PlayDataRoot.InvokeAllEvent();
    }

    /// <summary>
    /// Items and fields are told while the keys are gone through, categories only afterwards, so
    /// one with several changed items is called once.
    /// </summary>
    void InventoryDataDiff(KolUserGameData orgData, KolUserGameData newData)
    {
        HashSet<GameRuleDataChangeEvent_Catergory> touched = [];
        foreach (var key in InvenAccess.Keys)
        {
            if (InventoryRoot.DataChangeEvent.GetValueOrDefault(Util.GetCategory(key.itemClassType)) is not GameRuleDataChangeEvent_Catergory category) continue;
            // May be empty although somebody listens to a single item of the block.
            GameRuleDataChangeEvent_Catergory[] listening = [.. category.SameBlock.Where(node => node.Check)];
            touched.UnionWith(listening);
            var itemKey = string.IsNullOrEmpty(key.itemId) ? KolItemTypeHelper.NameOf(key.itemClassType) : key.itemId;
            if (category.DataChangeEvent.GetValueOrDefault(itemKey) is GameRuleDataChangeEvent_Item { CheckItemAndField: true } item) ItemDiff(key, item, listening, orgData, newData);
        }
        foreach (var category in touched) category.Invoke(newData);
    }

    void ItemDiff(KolItemAccessLogKey key, GameRuleDataChangeEvent_Item node, GameRuleDataChangeEvent_Catergory[] categories, KolUserGameData orgData, KolUserGameData newData)
    {
        var newItem = newData.Inventory.GetHeld(key.itemClassType, key.itemId);
        var differences = jsonDiff.CompareObjects(orgData.Inventory.GetHeld(key.itemClassType, key.itemId), newItem);
        // Touched doesn't mean changed: a command may have only read the item.
        if (differences.Count == 0) return;
        node.Invoke(newItem);
        // A single difference without a path concerns the item as a whole. It counts as a change
        // of the list, and the fields aren't told.
        if (differences is [{ Path: "" }])
        {
            foreach (var category in categories) category.SetListDirt();
            return;
        }
        foreach (var category in categories) category.SetDataDirt();
        foreach (var difference in differences)
            if (node.DataChangeEvent.GetValueOrDefault(difference.Path) is GameRuleDataChangeEvent_Field field) field.Invoke(difference.NewValue);
    }

    /// <summary>
    /// First marks everything that changed, then tells. If "a.b" changed and both are listened to,
    /// b's entry is compared first and marks "b" and the group "a"; a's own entry is then skipped
    /// without a comparison.
    /// </summary>
    void PlayDataDiff(KolUserGameData orgData, KolUserGameData newData)
    {
        try
        {
            // The innermost first: a changed field marks the groups around it.
            foreach (var entry in PlayAccess.Where(entry => entry.FullName is not null).OrderByDescending(entry => entry.Depth))
            {
                var path = Steps(entry.FullName);
                if (path.Length == 0 || NodeAt(path) is not GameRuleDataChangeEvent_PlayData { Check: true, Dirt: false } node) continue;
                if (jsonDiff.ComparePlayDatas(ValueAt(orgData, path), ValueAt(newData, path), orgData, newData).Count > 0) node.SetDirt();
            }
            // Groups marked from below may have no subscribers; Tell passes over those. The copy
            // keeps the loop intact if a callback marks more.
            foreach (var node in PlayDataEventHashSet.ToArray()) node.Invoke(newData);
        }
        finally
        {
            // Has to happen even after an exception: a node left marked would be skipped in the
            // next pass.
            foreach (var node in PlayDataEventHashSet) node.Dirt = false;
            PlayDataEventHashSet.Clear();
        }
    }

    /// <summary>Without the "default" that all paths begin with.</summary>
    static string[] Steps(string path)
    {
        // "default.a.b" and "a.b" both give a and b; "default" alone gives no steps.
        var steps = path.Split('.');
        return steps[0] == PlayDataHierarchy.Root ? steps[1..] : steps;
    }

    /// <summary>
    /// Gives null as soon as a step is missing, and the root for an empty path.
    /// </summary>
    GameRuleDataChangeEvent NodeAt(string[] path)
    {
        GameRuleDataChangeEvent node = PlayDataRoot;
        foreach (var step in path) node = (node as GameRuleDataChangeEventRoot)?.DataChangeEvent.GetValueOrDefault(step);
        return node;
    }
}
