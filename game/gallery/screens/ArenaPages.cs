/*
 * Opens the arena and ranking popups and fills their lists with made-up players. Both pages let
 * the base class open the popup, then fetch it from the popup manager and fill its elements, so
 * base.Open has to come first.
 */
namespace Gallery;

/// <summary>The arena with tamers in it, and the ranking. Nobody touches the database.</summary>
public class PvPUserPage : PopupPage<UIPvPUserPopup>
{
    public override void Open(SceneObject stage, SceneObject canvas)
    {
        base.Open(stage, canvas);
        var arena = UIPopupManager.Instance.GetPopup<UIPvPUserPopup>();
        // All twelve tamers share the local player's user data and differ in the name passed to
        // the constructor.
        UIUtility.ActivateElements(arena.uiElements, Enumerable.Range(1, 12).ToList(), static (_, element, number) => element.Initialize(new PvPUserData($"Tamer {number}") { userData = DataManager.UserData }));
    }
}

public class RankingPage : PopupPage<UIRankingPopup>
{
    public override void Open(SceneObject stage, SceneObject canvas)
    {
        base.Open(stage, canvas);
        var ranking = UIPopupManager.Instance.GetPopup<UIRankingPopup>();
        // Integer division makes scores fall with rank: 1284500 for the first, 642250 for the
        // second, 428166 for the third.
        UIUtility.ActivateElements(ranking.uiElements, Enumerable.Range(1, 10).ToList(), static (_, element, rank) => element.Initialize(new PlayerScore($"{rank}") { PlayerName = "Old Wren", Rank = rank, Score = 1_284_500 / rank }));
    }
}
