public partial class UIBossSubHud : IPooledWidget
{
    public SceneObject Layout()
    {
        // AfterFrame adds this to the owner's head position, so the countdown hangs 1.1 world
        // units above the head.
        positionOffset = new Vector3(0, 1.1f, 0);
        return new SceneObject("Countdown", Place.Center(64, 34))
        {
            this,
            new ShapeRenderer { Fill = Look.Ink.WithAlpha(0.85f) },
            Look.Icon(Place.Left(24, 24).Offset(6, 0), "Img_Icon_Time"),
            Look.Outlined(Place.Fill.Inset(28, 0, 8, 2), size: 24).As(out textRemainTime),
        };
    }
}
