/// <summary>Lets the weather of a map come down wherever the player looks.</summary>
public class WeatherRenderer(MapWeather weather) : Component
{
    // So that one can't run out of it.
    const float Beyond = 4;

    /// <summary>
    /// Made in WhenCreated, before the first frame sets the size of its source.
    /// </summary>
    ParticleRenderer falling;

    /// <summary>
    /// So many start each second that about Count are in the air at once: 40 that last 3 seconds
    /// need 13.3 a second. Life, speed, direction and size vary around the given values so that
    /// they don't move in step, and the colour is clear at both ends so that none appears or
    /// vanishes abruptly.
    /// </summary>
    protected override void WhenCreated() => SceneObject.Add(falling = new ParticleRenderer
    {
        Sprite = ResourceManager.GetSprite(weather.Drawing),
        Rate = weather.Count / weather.Seconds,
        Life = (weather.Seconds * 0.7f, weather.Seconds * 1.3f),
        Speed = (weather.Speed * 0.85f, weather.Speed * 1.15f),
        Direction = (weather.Direction - 4, weather.Direction + 4),
        Size = (weather.Size * 0.7f, weather.Size * 1.2f),
        Turn = weather.Spin == 0 ? 0 : (0, 360),
        Spin = (-weather.Spin, weather.Spin),
        SourceIsRound = false,
        InWorld = true,
        SortingLayer = "Effect",
        ColorOverLife = [Color.Hex(weather.Color).WithAlpha(0), Color.Hex(weather.Color), Color.Hex(weather.Color), Color.Hex(weather.Color).WithAlpha(0)],
    });

    protected override void EachFrame()
    {
        // Without a camera the source keeps its last place and size.
        if (Camera.Main is not { } camera) return;
        var view = camera.View;
        Transform.Position = view.Center.WithZ();
        // Beyond is shared by both sides, 2 units each: a view of 16 by 9 gives 20 by 13. Dividing
        // by the scale keeps that size in the world if a parent is scaled.
        falling.SourceSize = (view.Size + new Vector2(Beyond)) / Transform.WorldScale.XY();
    }
}
