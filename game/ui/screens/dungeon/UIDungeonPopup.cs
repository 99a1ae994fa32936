/*
 * Lists the dungeons in the order of the table's sorting list and scrolls to the one that opens
 * today. Initialize reads the rows, fills the doors and starts listening for a change of day, upon
 * which all doors are filled anew. Release undoes this and releases the doors, whose timers would
 * otherwise run on.
 */
using KOL.Vantor.Table;

public class UIDungeonPopupParam;

/// <summary>All dungeons. Some open only on their days.</summary>
public class UIDungeonPopup : BaseUIPopup<UIDungeonPopupParam>
{
    /// <summary>
    /// The doors are created once in Layout, so a row beyond the tenth would have none.
    /// </summary>
    const int Most = 10;

    public UIDungeonElement[] uiElements;

    public IReadOnlyList<TableDungeonData> TableDungeonDatas { get; private set; }

    public override CurrencyState[] Currencies => CurrencyState.Dungeon;

    public override void Initialize()
    {
        base.Initialize();
        TableDungeonDatas = Table.Dungeon.GetSortingList();
        Refresh();
        // A static event holds on to its listeners, so Release has to take this one off again.
        TimeManager.OnDayChanged += OnDayChanged;
        LOG.FTUES.Send(LOG.FIRST.OPEN_DUNGEON);
        // Started after Refresh, as it searches the doors by the rows they were given.
        StartRoutine(ShowToday());
    }

    public override void Release()
    {
        base.Release();
        TimeManager.OnDayChanged -= OnDayChanged;
        foreach (var element in uiElements) element.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        UIUtility.ActivateElements(uiElements, TableDungeonDatas, static (_, element, row) => element.Initialize(row));
    }

    public void OnDayChanged() => Refresh();

    /// <summary>The door of the day may lie further down than one sees at first.</summary>
    IEnumerator<Wait> ShowToday()
    {
        var scroll = SceneObject.AllInChildren<ScrollView>()[0];
        // All of it counts as seen until the first layout.
        while (scroll.SeenPart.Y == 1) yield return Wait.Frame;
        // Leaves the list where it is during a tutorial.
        if (TutorialManager.IsValid() && TutorialManager.Instance.TableTutorialData is not null) yield break;
        var day = FixedDateTime.UtcNow.DayOfWeek.ToFlags();
        // Compares for equality, so only a door with today as its single day is found: one open on
        // Tuesday and Friday does not match on Tuesday. Active is checked first, because an unused
        // door may have no row.
        if (Array.Find(uiElements, door => door.SceneObject.Active && door.Data.openDayOfWeek == day) is { } today) scroll.Show(today.SceneObject.RectTransform);
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_ContentName_Dungeon, OnClosePopup,
            Look.Scroll(Place.Fill.Inset(24, 90, 24, 24), new SceneObject("Dungeons", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(270, 400), Spacing = new Vector2(16, 16), Align = Align.Top },
                Look.Elements(Most, out uiElements),
            })),
    ];
}
