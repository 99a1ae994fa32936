namespace Tests;

/// <summary>Plays with the pointer alone.</summary>
static class Hand
{
    /// <summary>What lies there takes the press, whoever was meant.</summary>
    public static void Tap(Component component)
    {
        Point(component);
        Input.PressPointer();
        Loop.RunFrame();
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    public static void Drag(Component from, Component to)
    {
        Point(from);
        DragOnto(to);
    }

    /// <summary>Whatever is under the pointer.</summary>
    public static void DragOnto(Component to)
    {
        Input.PressPointer();
        Loop.RunFrame();
        Point(to);
        Loop.RunFrame();
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    /// <summary>Fast, and lets go on the way.</summary>
    public static void Swipe(Component from, Vector2 pixels)
    {
        const int Frames = 5;
        Point(from);
        Input.PressPointer();
        Loop.RunFrame();
        for (var i = 0; i < Frames; i++)
        {
            Input.MovePointer(Input.Pointer + pixels / Frames);
            Loop.RunFrame();
        }
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    public static void Point(Component at)
    {
        Input.MovePointer(Camera.Main.WorldToScreen(at.SceneObject.RectTransform.WorldRect.Center.WithZ()));
        Loop.RunFrame();
    }

    /// <summary>Whether the pointer is on it and nothing else is in front.</summary>
    public static bool IsOver(Component component)
    {
        for (var at = CanvasInput.Over; at is not null; at = at.Parent)
            if (ReferenceEquals(at, component.SceneObject)) return true;
        return false;
    }
}
