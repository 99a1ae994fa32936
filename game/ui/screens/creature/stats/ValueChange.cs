/// <summary>A line of three numbers: before, after and the difference.</summary>
static class ValueChange
{
    public static SceneObject[] Layout(out Label before, out Label after, out Label difference) =>
    [
        Look.Number(Place.LeftStrip(110), align: Align.Right).As(out before),
        Look.Grown(Place.Left(22, 22).Offset(120, 0)),
        Look.Number(Place.LeftStrip(110).Offset(150, 0), align: Align.Left).As(out after),
        Look.Number(Place.RightStrip(100), align: Align.Right, color: Look.GoodText).As(out difference),
    ];
}
