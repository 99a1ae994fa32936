/*
 * Shows four stones in full detail on the left and the complete sets of the starting creature on
 * the right. Open prepares an empty board and then adds the panel, whose two halves come from
 * Stones and Sets.
 */
namespace Gallery;

public class StoneDetailsPage : GalleryPage
{
    public override string Hint => "A stone with all that it gives, and the complete sets of a creature.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var board = new SceneObject("Details", Place.Fill);
        GameParts.Prepare(stage, canvas, board);
        board.Add(new SceneObject("Panel", Place.Center(1160, 560).Offset(0, -40)) { Look.Panel(), Stones(Place.LeftStrip(600).Inset(0, 24).Offset(20, 0)), Sets(Place.RightStrip(480).Inset(0, 24).Offset(-34, 0)) });
    }

    static SceneObject Stones(Place place)
    {
        // Two columns of 286 with a gap of 16 take 588 of the 600 given to this half.
        var stones = new SceneObject("Stones", place) { new GridLayout { CellSize = new Vector2(286, UIArtifactDetailView.Height), Spacing = new Vector2(16, 16), Columns = 2 } };
        // Takes the three stones with the most sub options, ties keeping their order, then the
        // first Moon stone. That one may repeat one of the three, and the list of Moon stones must
        // not be empty.
        foreach (var stone in User.Artifact.GetDatas(ArtifactPartType.All).OrderByDescending(static stone => stone.SubOptions.Count).Take(3).Append(User.Artifact.GetDatas(ArtifactPartType.Moon)[0]))
        {
            stones.Add(Look.Element(Place.Fill, out UIArtifactDetailView view));
            view.OnRefresh(stone.Guid);
        }
        return stones;
    }

    static SceneObject Sets(Place place)
    {
        var creature = User.Creature.GetStartingCreatureData();
        var sets = new SceneObject("Sets", place);
        sets.Add(Look.Element(Place.Fill, out UIRuneSetsPopover popover));
        // Four icons are made up front; the next line pairs them with the keys of the sets that
        // the worn stones complete.
        sets.Add(new SceneObject("Signs", Place.TopStrip(60)) { new RowLayout { Spacing = 12, Align = Align.Center, Heights = Sizing.Own }, Look.Elements(4, out UIArtifactSetIcon[] icons) });
        UIUtility.ActivateElements(icons, Logic.Artifact.SortingCompleteSets(creature.equipArtifacts.Values), static (_, icon, key) => icon.OnRefresh(key));
        popover.OnActive(creature);
        return sets;
    }
}
