/*
 * Shows dungeon doors, dungeon tabs and a league place in one panel, with states and texts set by
 * hand instead of by a running game.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class ArenaCellsPage : BoardPage
{
    public override string Hint => "Doors and tabs of dungeons, and places in the league.";

    protected override IEnumerable<SceneObject> Panels() => [Panel(0, 760, Cells())];

    /// <summary>
    /// What follows a yield runs when the next row is asked for, so widgets are filled after their
    /// row was handed over. The rows have to be read to the end, or the last texts stay unset.
    /// </summary>
    static IEnumerable<SceneObject> Cells()
    {
        yield return Row(92, Shown(300, 92, out UIModesStateElement open), Shown(300, 92, out UIModesStateElement closed));
        open.Initialize();
        // Set before Initialize, so the second door starts with this dungeon; the first keeps its
        // default key.
        closed.dungeonsKey = DungeonKey.Dungeon_006;
        closed.Initialize();
        yield return Row(64, Shown(220, 64, out UIDungeonElemental first), Shown(220, 64, out UIDungeonElemental second));
        first.Initialize("Crystals", isLock: false);
        second.Initialize("Stones", isLock: true);
        // No Initialize here: the four texts are written straight into the labels.
        yield return Row(84, Shown(680, 84, out UIPvPLeaderboardElement place));
        (place.textRank.text, place.textName.text, place.textRating.text, place.textCp.text) = ("3", "Old Wren", "1620", "408.6K");
    }
}
