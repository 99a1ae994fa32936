/*
 * Makes test data for four kinds of dungeon with 20 stages each and shows it in the group widgets.
 * Initialize builds Datas from kinds and m_Costs before it calls Refresh, which needs both Datas
 * and the groups that Layout fills.
 */
namespace Devtools;

public class UIArtifactBoxTestPopupParam;

/// <summary>The boxes of stones that dungeons drop, stage by stage, to open as many as one likes.</summary>
public partial class UIArtifactBoxTestPopup : BaseUIPopup<UIArtifactBoxTestPopupParam>
{
    /// <summary>Of the stages 1 to 20.</summary>
    static readonly int[] m_Costs = [8, 8, 8, 10, 10, 10, 10, 12, 12, 12, 12, 14, 14, 14, 14, 14, 16, 16, 16, 16];

    static readonly (string Dungeon, string[] Drops)[] kinds = [("A", ["A"]), ("B", ["B"]), ("C", ["C"]), ("D", ["D", "E", "F"])];

    public UIDungeonStageTestGroup[] groups;

    public List<DungeonTestGroupData> Datas { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        // Costs are indexed from 0 and stages from 1, so the fourth cost, 10, belongs to stage 4.
        // The icon number has five digits: the first kind gets Icon_DungeonBoss_00001.
        Datas = [.. kinds.Select(static (kind, i) => new DungeonTestGroupData(kind.Dungeon, [.. m_Costs.Select((cost, stage) => Stage(kind.Drops, stage + 1, cost, $"Icon_DungeonBoss_{i + 1:00000}"))]))];
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        UIUtility.ActivateElements(groups, Datas, static (_, group, data) => group.Refresh(data));
    }

    static DungeonTestElementData Stage(string[] drops, int stage, int cost, string icon) =>
        new(stage, cost, icon, [.. drops.Select(drop => RewardData.Create($"Item_ArtifactBox_{drop}_{stage}", 1))]);
}
