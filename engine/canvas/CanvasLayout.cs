namespace Engine;

/// <summary>Arranges what layout groups hold: once in each frame, and only what has changed.</summary>
public static class CanvasLayout
{
    static readonly List<SceneObject> changed = [];
    static SceneObject? arranging;

    /// <summary>Arranges everything that has changed now, so that sizes and places can be read.</summary>
    public static void Arrange()
    {
        if (arranging is not null) return;
        // What is arranged can resize groups further down, which then join the list.
        for (var i = 0; i < changed.Count; i++) ArrangeFrom(changed[i]);
        changed.Clear();
    }

    /// <summary>The object would like another size, or has other children.</summary>
    public static void MarkChanged(SceneObject o)
    {
        // The outermost group whose sizes can depend on the object.
        SceneObject? root = null;
        for (var at = o; at is not null; at = at.Parent)
        {
            if (at.RectTransform is { Arrangers: > 0 }) root = at;
            else if (!ReferenceEquals(at, o)) break;
        }
        if (root is null || ReferenceEquals(root, arranging) || root.RectTransform!.ArrangeIsDue) return;
        root.RectTransform.ArrangeIsDue = true;
        changed.Add(root);
    }

    /// <summary>Children came, went, woke, slept or changed places.</summary>
    internal static void MarkChildrenChanged(SceneObject? parent)
    {
        if (parent?.RectTransform is { Arrangers: > 0 }) MarkChanged(parent);
    }

    internal static void Join(Component arranger)
    {
        if (arranger.SceneObject.RectTransform is not { } rect)
            throw new InvalidOperationException($"{arranger} has nothing to arrange: give its object a Place.");
        rect.Arrangers++;
        MarkChanged(arranger.SceneObject);
    }

    internal static void Leave(Component arranger)
    {
        if (arranger.SceneObject.RectTransform is not { } rect) return;
        rect.Arrangers--;
        MarkChildrenChanged(arranger.SceneObject.Parent);
    }

    internal static void ArrangeInside(SceneObject o)
    {
        if (o.RectTransform!.Arrangers > 0 && o.Get<LayoutGroup>() is { Running: true } group) group.Arrange();
    }

    internal static void Step() => Arrange();

    internal static void Reset() => changed.Clear();

    static void ArrangeFrom(SceneObject root)
    {
        root.RectTransform!.ArrangeIsDue = false;
        if (!root.ActiveInHierarchy) return;
        arranging = root;
        try
        {
            if (root.Get<FitContent>() is { Running: true } fit) fit.Fit();
            ArrangeInside(root);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, $"the layout of {root}");
        }
        finally
        {
            arranging = null;
        }
    }
}
