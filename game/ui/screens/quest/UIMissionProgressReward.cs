/*
 * Shows how far the current milestone of a line of missions has come, beside one reward cell for
 * each part. The panel passes the milestone rows and the kind to Initialize; Refresh then hands
 * the rows to the cells and reads the running milestone anew from the player's quests.
 */
using KOL.Vantor.Table;

/// <summary>The rewards for whole lines of missions, one for each part.</summary>
public class UIMissionProgressReward : Component, IWidget
{
    const int MostParts = 3;

    public UIText textPart;
    public UIText textProgress;
    public UIMissionProgressRewardCell[] cells;

    List<TableQuestData> quests = [];
    MissionKind type;

    QuestData Milestone => User.Quest.GetQuestContainer(type).MilestoneQuest;

    public void Initialize(List<TableQuestData> milestones, MissionKind kind)
    {
        (quests, type) = (milestones, kind);
        Refresh();
    }

    public void Refresh()
    {
        // Cells beyond the rows get null and hide themselves: with two milestones the third cell
        // disappears. Rows beyond the last cell are not shown.
        for (var i = 0; i < cells.Length; i++) cells[i].Initialize(i < quests.Count ? quests[i] : null);
        // Without a milestone both texts stay as they were.
        if (Milestone is not { } current) return;
        textPart.text = Localize.Format(LocalizeKey.Localize_Quest_Part, current.TableQuestData.tier, quests.Count);
        // A claimed milestone counts as full whatever Current says, for example 10/10.
        textProgress.text = $"{(current.IsClaimed() ? current.Destination : current.Current)}/{current.Destination}";
    }

    public SceneObject Layout() => new(nameof(UIMissionProgressReward), Place.Fill)
    {
        this,
        Look.Cell(),
        Look.Icon(Place.Left(92, 92).Offset(16, 2), "Quest_Crown"),
        Look.Title(Place.TopLeft(240, 44).Offset(120, -20), align: Align.Left).As(out textPart),
        Look.Number(Place.TopLeft(240, 36).Offset(120, -66), align: Align.Left, color: Look.SoftText).As(out textProgress),
        new SceneObject("Parts", Place.Fill.Inset(370, 10, 16, 14))
        {
            new RowLayout { Spacing = 12, Widths = Sizing.Fill, Heights = Sizing.Fill },
            Look.Elements(MostParts, out cells),
        },
    };
}
