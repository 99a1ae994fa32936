/*
 * Scatters five icon buttons over the canvas, near the corners and in the middle, and shows a text
 * bubble at whichever is pressed. Open prepares the scene with the signs first and then opens one
 * bubble without a press.
 */
namespace Gallery;

public class PopoverPage : GalleryPage
{
    static readonly Vector2[] places = [new(0.08f, 0.1f), new(0.92f, 0.1f), new(0.5f, 0.45f), new(0.08f, 0.8f), new(0.92f, 0.8f)];

    public override string Hint => "Touch a sign: it explains itself, away from the edge. Touch anything else and the bubble goes.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.Prepare(stage, canvas, [.. places.Select(Sign)]);
        // 5 / 2 gives index 2, the middle sign; being even, it takes the first of the two texts.
        Explain(places.Length / 2, Vector3.Zero);
    }

    static SceneObject Sign(Vector2 place, int index)
    {
        // Declared before the button exists so that the lambda can capture it; the position is
        // read at the press, when the variable has been assigned.
        SceneObject sign = null;
        return sign = Look.IconButton(Place.At(place.X, place.Y, 72, 72), "Skill_Energy", () => Explain(index, sign.Transform.Position));
    }

    static void Explain(int index, Vector3 at) => UIPopoverManager.Instance.Show(Localize.Get(index % 2 == 0 ? LocalizeKey.Localize_Save_Lost : LocalizeKey.Localize_Toast_2), at);
}
