public static partial class Look
{
    /// <summary>Below the top bar, whose currencies stay in sight.</summary>
    const float RoomForTopBar = 92;

    /// <summary>A panel that fills the window, for everything with a list and details beside it.</summary>
    public static SceneObject Screen(string title, Action close, params IEnumerable<SceneObject> content) => Screen(Place.Fill.Inset(22, RoomForTopBar, 22, 16), title, close, content);

    /// <summary>The same as wide as its content needs, in the middle of the window.</summary>
    public static SceneObject Screen(float width, string title, Action close, params IEnumerable<SceneObject> content) =>
        Screen(Place.Fill with { AnchorMin = new Vector2(0.5f, 0), AnchorMax = new Vector2(0.5f, 1), Position = new Vector2(0, (16 - RoomForTopBar) / 2), ExtraSize = new Vector2(width, -16 - RoomForTopBar) }, title, close, content);

    static SceneObject Screen(Place place, string title, Action close, IEnumerable<SceneObject> content) => new("Panel", place)
    {
        Panel(),
        Header(title),
        content,
        Close(close),
    };
}
