public partial class UIFormation : IWidget
{
    /// <summary>As the creatures will stand on the map: two in front, three behind them. Seen from the left side.</summary>
    static readonly Vector2[] places = [new(-126, 40), new(-190, -74), new(-262, 74), new(-404, 16), new(-322, -98)];

    /// <summary>On the left side.</summary>
    public static Vector2 PlaceOf(int slot) => places[slot];

    public SceneObject Layout() => new(nameof(UIFormation), Place.Center(0, 0))
    {
        this,
        Points(1, out uiP1Points),
        Points(-1, out uiP2Points),
        // Whoever stands lower stands in front.
        Slots(1, out uiP1SlotElements).Concat(Slots(-1, out uiP2SlotElements)).OrderByDescending(static slot => slot.RectTransform.Place.Position.Y),
    };

    static IEnumerable<SceneObject> Points(int side, out UIFormationPointElement[] points) => At(side, Look.Elements(places.Length, out points));

    static IEnumerable<SceneObject> Slots(int side, out UIFormationSlotElement[] slots) => At(side, Look.Elements(places.Length, out slots));

    /// <param name="side">1 is the left one.</param>
    static SceneObject[] At(int side, IEnumerable<SceneObject> elements) => [.. elements.Select((element, i) =>
    {
        element.RectTransform.Place = element.RectTransform.Place.Offset(places[i].X * side, places[i].Y);
        return element.Named((side > 0 ? "Mine" : "Theirs") + (i + 1));
    })];
}
