/*
 * Shows the localized names of a stage's area and region. The area comes from the row handed in,
 * the region from the stage level, so the caller has to pass two values that belong together.
 */
using KOL.Vantor.Table;

/// <summary>Where a stage lies.</summary>
public partial class UISetterWorldMap : UISetter
{
    public Label txtWorldName;
    public Label txtAreaName;

    public void Set(TableAreaData tableAreaData, int stageLevel)
    {
        txtAreaName.Text = Localize.Get(tableAreaData.name);
        txtWorldName.Text = Localize.Get(Table.Region.GetData(StageUtility.ToRegionNumber(stageLevel)).name);
    }
}
