/*
 * Shows list rows of stones under set titles, next to the stones that the starting creature wears.
 * List builds titles and rows from the player's stones, and Worn fills one widget from the
 * creature. Within List, the rows share one selection and one array of stones.
 */
namespace Gallery;

public class StoneCellsPage : GalleryPage
{
    public override string Hint => "Stones as lists show them: chosen, for sale, new, worn, and the title of a set.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // The board goes to Prepare while still empty; the stone widgets are created and filled
        // after that call.
        var board = new SceneObject("Cells", Place.Fill);
        GameParts.Prepare(stage, canvas, board);
        board.Add(new SceneObject("Panel", Place.Center(1160, 590).Offset(0, -40)) { Look.Panel(), List(Place.LeftStrip(UIArtifactScrollFrame.Width).Inset(0, 24).Offset(20, 0)), Worn(Place.Right(340, 370).Offset(-34, 0)) });
    }

    static SceneObject List(Place place)
    {
        var list = new SceneObject("List", place) { new ColumnLayout { Spacing = 4 } };
        var stones = User.Artifact.GetDatas(ArtifactPartType.All);
        var chosen = new UISelectArtifactData();
        // The second stone is the chosen one, while the first and third go into the set of ids
        // passed to Initialize, so the states fall on different cells. At least three stones are
        // needed.
        chosen.Select(isEquip: false, stones[1].Guid);
        list.Add(Title(ArtifactSetType.ATK, TribeType.None, isFolded: false));
        list.Add(Row(stones.Take(6), isSelling: false));
        list.Add(Title(ArtifactSetType.NONE, TribeType.Fire, isFolded: true));
        list.Add(Row(stones.Take(4), isSelling: true));
        return list;

        // Captures stones and chosen, so the selling row repeats the first four stones of the row
        // above with the same selection.
        SceneObject Row(IEnumerable<ArtifactData> some, bool isSelling)
        {
            var row = Look.Element(Place.TopStrip(ArtifactItemGroupItem.Height), out UIArtifactScrollFrame frame);
            frame.Initialize([.. some], isSelling, chosen, new HashSet<string> { stones[0].Guid, stones[2].Guid });
            return row;
        }
    }

    static SceneObject Title(ArtifactSetType set, TribeType tribe, bool isFolded)
    {
        var item = new ArtifactSetHeaderItem { SetType = set, TribeType = tribe, IsExpanded = isFolded };
        // The height comes from the item, so the item has to exist before the cell is placed.
        var title = Look.Element(Place.TopStrip(item.GetCellHeight()), out UIArtifactSetHeaderCell cell);
        cell.Initialize(item, null, null);
        return title;
    }

    static SceneObject Worn(Place place)
    {
        var worn = Look.Element(place, out UISetterCreatureArtifacts stones);
        stones.Set(User.Creature.GetStartingCreatureData());
        return worn;
    }
}
