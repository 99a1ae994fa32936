/*
 * Lists the player's creatures, filtered and sorted, in rows of rowCellCount, and turns a tap into
 * a TryInsert message. Initialize registers for UI events and creates the sorting that Creatures
 * depends on, so it has to run before the list is asked for cells. Release takes the registration
 * back.
 */
namespace UI;

public class UIFormationCreatureCollectionParam
{
    public FormationData formationData;
}

/// <summary>The player's creatures, to be called into the team or sent home by a tap.</summary>
public partial class UIFormationCreatureCollectionView : UICreatureScrollerView, IEventListener
{
    UIFormationCreatureCollectionParam _param;
    ScrollSortingBattleData battleSorting;

    /// <summary>
    /// Worked out anew at each access, so the number of rows and their contents follow the current
    /// filter and order.
    /// </summary>
    List<CreatureData> Creatures => battleSorting.GetData(filterData, User.Creature.GetSortedListByCreatureList());

    public void Initialize(object param)
    {
        EventManager.UI.Add(this);
        // A parameter of another type becomes null, and the rows then get no formation.
        _param = param as UIFormationCreatureCollectionParam;
        base.Initialize(battleSorting = new ScrollSortingBattleData());
        ReloadData(false);
    }

    public override void Release()
    {
        EventManager.UI.Remove(this);
        base.Release();
    }

    /// <summary>
    /// Rounded up, so a started row counts: with 7 to a row, 14 creatures give 2 rows, 15 give 3
    /// and none give 0.
    /// </summary>
    public override int GetNumberOfCells(ListView scroller) => (Creatures.Count + rowCellCount - 1) / rowCellCount;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var row = (UIFormationCreatureFrame)scroller.TakeCell(cellView);
        row.Initialize(dataIndex, Creatures, OnClickElement, _param?.formationData);
        return row;
    }

    /// <summary>The owner of the formation decides what becomes of it.</summary>
    public void OnClickElement(CreatureData creature) => EventManager.UI.Send(EventName.Formation.TryInsert, creature);
}
