/*
 * Shows the collection book, the page of one creature in it and the news of a new entry. The first
 * two share a Prepare that makes progress on the starting creature's page, which the info popup
 * then shows. The third needs only a fixed key and leaves the book as it is.
 */
namespace Gallery;

/// <summary>Somebody who has begun to fill the collection book.</summary>
public abstract class BookPage<T> : PopupPage<T> where T : BaseUIPopup
{
    protected static CreatureIndexData Page => User.CreatureIndex.GetCreatureIndexData(User.Creature.GetStartingCreatureData().Key);

    protected override void Prepare()
    {
        for (var i = 0; i < 4; i++) Page.ReportMission(IndexMissionType.Capture);
        Page.ReportEvolution(2);
        // The pages at 3, 7, 11 and so on count as not owned, so the book shows both kinds.
        foreach (var page in User.CreatureIndex.Datas.Where(static (_, i) => i % 4 == 3)) page.Owned = false;
    }
}

public class CreatureIndexPage : BookPage<UICreatureIndexPopup>;

public class CreatureIndexInfoPage : BookPage<UICreatureIndexInfoPopup>
{
    protected override object Param => new UICreatureIndexInfoPopupParam(Page);
}

public class CreatureIndexNewPage : PopupPage<UICreatureIndexNewPopup>
{
    protected override object Param => new UICreatureIndexNewPopupParam("CreatureEvo_10010_3");
}
