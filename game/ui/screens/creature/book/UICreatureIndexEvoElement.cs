/*
 * Shows one form of a creature as a figure that can be chosen. The choice is kept by the
 * ISelectablePanel, not here: a press passes DataIndex to Select, and IsSelected compares it with
 * the panel's SelectIndex. The mark changes only in Refresh, so elements must be refreshed after a
 * new choice.
 */
using KOL.Vantor.Table;

/// <summary>A form to choose. What the player has not reached yet is a shadow.</summary>
public partial class UICreatureIndexEvoElement : UKolTableItemElement<TableCreatureEvoData>
{
    /// <summary>Points to the next form.</summary>
    public SceneObject goNext;
    public ActiveToggler toggleSelect;
    public Skeleton skeleton;

    public ISelectablePanel SelectablePanel { get; private set; }
    public int DataIndex { get; private set; }
    public CreatureIndexData CreatureIndexData { get; private set; }

    public bool IsSelected => SelectablePanel.SelectIndex == DataIndex;

    public void Initialize(ISelectablePanel selectablePanel, int dataIndex, TableCreatureEvoData row)
    {
        // Sets the row. Refresh has to wait until the panel, the index and the page are set too,
        // since it reads them all.
        Initialize(row);
        (SelectablePanel, DataIndex) = (selectablePanel, dataIndex);
        CreatureIndexData = User.CreatureIndex.GetCreatureIndexData(row.creatureKey);
        Refresh();
    }

    public void Refresh()
    {
        goNext.Active = !Data.IsMaxEvo;
        toggleSelect.SetToggle(IsSelected);
        skeleton.SetSkeletonAnimation(Data.spine, loop: true, "Idle");
        skeleton.FitInto(FigureSize, FigureSize);
        // Black makes the shadow. The first form is shown even if it was never reached; with an
        // EvolutionStep of 2, steps 1 and 2 are white and step 3 is black.
        skeleton.Tint = Data.evoStep == 1 || CreatureIndexData.EvolutionStep >= Data.evoStep ? Color.White : Color.Black;
    }

    public void OnSelectClick() => SelectablePanel.Select(DataIndex);
}
