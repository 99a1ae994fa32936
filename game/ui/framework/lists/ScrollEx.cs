/// <summary>Moves a scrolling area at once.</summary>
public static class ScrollEx
{
    public static void ToTop(this ScrollView scrollRect) => scrollRect.Position = scrollRect.Position with { Y = 1 };
    public static void ToBottom(this ScrollView scrollRect) => scrollRect.Position = scrollRect.Position with { Y = 0 };
    public static void ToLeft(this ScrollView scrollRect) => scrollRect.Position = scrollRect.Position with { X = 0 };
    public static void ToRight(this ScrollView scrollRect) => scrollRect.Position = scrollRect.Position with { X = 1 };

    /// <summary>Those that are seen.</summary>
    public static int GetElementCount(this ScrollView scrollRect) => scrollRect.Content.SceneObject.Children.Count(static child => child.ActiveInHierarchy);

    /// <summary>Where an element is, from 0 at the left to 1 at the right.</summary>
    public static float GetSnapPosX(this ScrollView scrollRect, int index)
    {
        if (index <= 0) return 0;
        if (index >= scrollRect.GetElementCount()) return 1;
        var hidden = scrollRect.Hidden().X;
        if (hidden <= 0 || scrollRect.Content.SceneObject.Children[index].RectTransform is not { } child) return 0;
        return Math.Clamp((child.AnchoredPosition.X + child.Width / 2) / hidden, 0, 1);
    }

    /// <summary>The same from 1 at the top to 0 at the bottom.</summary>
    public static float GetSnapPosY(this ScrollView scrollRect, int index)
    {
        var count = scrollRect.GetElementCount();
        if (index < 1) return 1;
        return index >= count || scrollRect.Content.SceneObject.Children[index].RectTransform is null ? 0 : 1 - index / (count - 1f);
    }

    public static void MoveTo(this ScrollView scrollRect, int index, bool scrollHorizontally, bool scrollVertically)
    {
        if (scrollVertically) scrollRect.Position = scrollRect.Position with { Y = scrollRect.GetSnapPosY(index) };
        if (scrollHorizontally) scrollRect.Position = scrollRect.Position with { X = scrollRect.GetSnapPosX(index) };
    }

    /// <summary>How much of the content there is no room for.</summary>
    internal static Vector2 Hidden(this ScrollView scrollRect) => Vector2.Max(Vector2.Zero, scrollRect.Content.Size - scrollRect.SceneObject.RectTransform.Size);
}
