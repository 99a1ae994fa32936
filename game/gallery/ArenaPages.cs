/*
 * Fills the arena, the ranking and a board of single cells with invented entries, to look at them
 * without other players. The two popup pages let their base open the popup, fetch it from
 * UIPopupManager and then give each list element its data. The board page makes its cells itself
 * and fills them row by row.
 */
using KOL.Vantor.Table;

namespace Gallery;

/// <summary>The arena with tamers in it, and the ranking. Nobody touches the database.</summary>
public class PvPUserPage : PopupPage<UIPvPUserPopup>
{
    public override void Open(SceneObject stage, SceneObject canvas)
    {
        base.Open(stage, canvas);
        var arena = UIPopupManager.Instance.GetPopup<UIPvPUserPopup>();
        // Twelve opponents who differ in name alone: all share the user data of the player.
        UIUtility.ActivateElements(arena.uiElements, Enumerable.Range(1, 12).ToList(), static (_, element, number) => element.Initialize(new PvPUserData($"Tamer {number}") { userData = DataManager.UserData }));
    }
}

public class RankingPage : PopupPage<UIRankingPopup>
{
    public override void Open(SceneObject stage, SceneObject canvas)
    {
        base.Open(stage, canvas);
        var ranking = UIPopupManager.Instance.GetPopup<UIRankingPopup>();
        // Whole-number division lets the score fall with the rank: 1,284,500 for the first,
        // 428,166 for the third, 128,450 for the tenth.
        UIUtility.ActivateElements(ranking.uiElements, Enumerable.Range(1, 10).ToList(), static (_, element, rank) => element.Initialize(new PlayerScore($"{rank}") { PlayerName = "Old Wren", Rank = rank, Score = 1_284_500 / rank }));
    }
}

public class ArenaCellsPage : BoardPage
{
    public override string Hint => "Doors and tabs of dungeons, and places in the league.";

    protected override IEnumerable<SceneObject> Panels() => [Panel(0, 760, Cells())];

    /// <summary>
    /// What follows a yield runs when the next row is asked for, so a row is handed over before its
    /// cells are filled. Whoever reads the rows has to read to the end, or the last one stays
    /// without its texts.
    /// </summary>
    static IEnumerable<SceneObject> Cells()
    {
        yield return Row(92, Shown(300, 92, out UIModesStateElement open), Shown(300, 92, out UIModesStateElement closed));
        open.Initialize();
        // Set before Initialize, so that the cell is set up for this dungeon; the other one keeps
        // the key it has from the start.
        closed.dungeonsKey = DungeonKey.Dungeon_006;
        closed.Initialize();
        yield return Row(64, Shown(220, 64, out UIDungeonElemental first), Shown(220, 64, out UIDungeonElemental second));
        first.Initialize("Crystals", isLock: false);
        second.Initialize("Stones", isLock: true);
        yield return Row(84, Shown(680, 84, out UIPvPLeaderboardElement place));
        (place.textRank.text, place.textName.text, place.textRating.text, place.textCp.text) = ("3", "Old Wren", "1620", "408.6K");
    }
}
