public static partial class Look
{
    public static Image Panel() => new() { Sprite = Art("Panel") };

    /// <summary>A sunken ground for lists and pictures inside a panel.</summary>
    public static Image Well() => new() { Sprite = Art("Well") };

    /// <summary>A row or card of a list.</summary>
    public static Image Cell() => new() { Sprite = Art("Cell") };

    public static Image ChosenCell() => new() { Sprite = Art("CellChosen") };

    /// <summary>A dark ground for short news over the game.</summary>
    public static Image Toast() => new() { Sprite = Art("Toast"), TakesPointer = false };

    /// <summary>A dark ground for light texts and counters.</summary>
    public static Image Slot() => new() { Sprite = Art("Slot"), TakesPointer = false };

    /// <summary>A widget at its place: <c>Look.Element(Place.Top(104, 108), out uiItem)</c>.</summary>
    public static SceneObject Element<T>(Place place, out T element) where T : Component, IWidget, new()
    {
        element = new T();
        var part = element.Layout();
        part.RectTransform.Place = place;
        return part;
    }

    /// <summary>So many of the same widget, for a screen that shows one for each record: <c>Look.Elements(6, out uiElements)</c>.</summary>
    public static IEnumerable<SceneObject> Elements<T>(int count, out T[] elements) where T : Component, IWidget, new()
    {
        elements = new T[count];
        for (var i = 0; i < count; i++) elements[i] = new T();
        return elements.Select(static element => element.Layout());
    }
}
