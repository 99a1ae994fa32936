/*
 * Turns the index of an element into a scroll position, where X runs from 0 at the left to 1 at
 * the right and Y from 1 at the top to 0 at the bottom, and goes there at once or by a tween.
 * ScrollToIndex ends the tween under way, takes its goal from EdgeOf or PlaceOf, and then sets it
 * or hands it to ScrollSmoothly. The table remembers one tween for each view, so
 * CancelOngoingScroll must run before another is added.
 */
using System.Runtime.CompilerServices;

/// <summary>Scrolls to an element, at once or in a while. The latest call counts.</summary>
public static class ScrollRectEx
{
    /// <summary>
    /// Weak keys: an entry here doesn't keep its view alive.
    /// </summary>
    static readonly ConditionalWeakTable<ScrollView, Tween> _activeScrolls = [];

    public static void ScrollToTop(this ScrollView scrollRect) => scrollRect.ToTop();
    public static void ScrollToBottom(this ScrollView scrollRect) => scrollRect.ToBottom();
    public static void ScrollToLeft(this ScrollView scrollRect) => scrollRect.ToLeft();
    public static void ScrollToRight(this ScrollView scrollRect) => scrollRect.ToRight();

    /// <summary>Only elements that are seen count. Before the first is the start, after the last the end.</summary>
    public static void ScrollToIndex(this ScrollView scrollRect, int index, float duration)
    {
        // A view without a size is left as it is: the request is dropped, not kept for later.
        if (!IsUsable(scrollRect)) return;
        CancelOngoingScroll(scrollRect);
        SceneObject[] elements = [.. scrollRect.Content.SceneObject.Children.Where(static child => child.ActiveInHierarchy)];
        if (elements.Length == 0) return;
        var goal = index < 0 ? EdgeOf(scrollRect, isEnd: false) : index >= elements.Length ? EdgeOf(scrollRect, isEnd: true) : PlaceOf(scrollRect, elements[index]);
        if (duration <= 0) scrollRect.Position = goal;
        else ScrollSmoothly(scrollRect, goal, duration);
    }

    public static void CancelOngoingScroll(this ScrollView scrollRect)
    {
        if (!_activeScrolls.TryGetValue(scrollRect, out var scroll)) return;
        scroll.Kill();
        _activeScrolls.Remove(scrollRect);
    }

    static void ScrollSmoothly(ScrollView scrollRect, Vector2 goal, float duration)
    {
        var start = scrollRect.Position;
        // Add throws when the view already has an entry, even one of a finished tween.
        _activeScrolls.Add(scrollRect, Tween.Value(0, 1, duration, Move).Ease(Curve.EaseInOut).On(scrollRect));

        void Move(float part)
        {
            // A view that has stopped running ends its own tween here.
            if (scrollRect.IsRunning) scrollRect.Position = Vector2.Lerp(start, goal, part);
            else CancelOngoingScroll(scrollRect);
        }
    }

    static bool IsUsable(ScrollView scrollRect) =>
        scrollRect != null && scrollRect.IsRunning && scrollRect.Content is { Width: > 0, Height: > 0 } && scrollRect.SceneObject.RectTransform is { Width: > 0, Height: > 0 };

    static Vector2 EdgeOf(ScrollView scrollRect, bool isEnd)
    {
        var at = scrollRect.Position;
        // A view that scrolls both ways goes to its vertical edge and keeps its X.
        if (scrollRect.Vertical) return at with { Y = isEnd ? 0 : 1 };
        return scrollRect.Horizontal ? at with { X = isEnd ? 1 : 0 } : at;
    }

    /// <summary>With the element at the top left, as far as there is content behind it.</summary>
    static Vector2 PlaceOf(ScrollView scrollRect, SceneObject element)
    {
        var (at, hidden) = (scrollRect.Position, scrollRect.Hidden());
        if (element.RectTransform is not { } rect) return at;
        var (content, own) = (scrollRect.Content.Rect, rect.Rect);
        var corner = rect.LocalPosition.XY() + new Vector2(own.Left, own.Top);
        // With content 1000 wide in a view of 400, 600 are hidden: an element 150 from the left
        // gives 0.25, one at 800 is held at 1. The check for hidden content also avoids dividing
        // by zero.
        if (scrollRect.Horizontal && hidden.X > 0) at.X = Math.Clamp((corner.X - content.Left) / hidden.X, 0, 1);
        if (scrollRect.Vertical && hidden.Y > 0) at.Y = 1 - Math.Clamp((content.Top - corner.Y) / hidden.Y, 0, 1);
        return at;
    }
}
