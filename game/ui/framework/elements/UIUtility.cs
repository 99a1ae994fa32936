using Vantor;

/// <summary>Fills the elements that a layout holds ready, one for each record, and hides those that are left.</summary>
public static class UIUtility
{
    const float SecondsBetween = 0.25f;

    public static void ActivateElements<UI, Data>(UI[] uiElements, IReadOnlyList<Data> readOnlyDatas, Action<int, UI, Data> onActivated = null) where UI : Component
    {
        for (var i = 0; i < uiElements.Length; i++)
        {
            if (Util.OutOfRangeReadOnly(i, readOnlyDatas)) uiElements[i].SceneObject.Active = false;
            else Activate(i, uiElements[i], readOnlyDatas[i], onActivated);
        }
    }

    /// <summary>Steps for a routine of the caller: one element after the other.</summary>
    public static IEnumerator<Wait> ActivateElementsAsync<UI, Data>(UI[] uiElements, IReadOnlyList<Data> readOnlyDatas, Action<int, UI, Data> onActivated = null) where UI : Component
    {
        foreach (var element in uiElements) element.SceneObject.Active = false;
        for (var i = 0; i < uiElements.Length; i++)
        {
            yield return Wait.Seconds(SecondsBetween);
            if (Util.OutOfRangeReadOnly(i, readOnlyDatas)) yield break;
            Activate(i, uiElements[i], readOnlyDatas[i], onActivated);
        }
    }

    /// <summary>The pointer goes down right now, but not on the rectangle.</summary>
    public static bool IsPressedBeside(RectTransform area)
    {
        if (!Input.PointerWentDown) return false;
        var (at, inside) = (area.WorldToLocal(Camera.Main.ScreenToWorld(Input.Pointer)), area.Rect);
        return at.X < inside.Left || at.X >= inside.Right || at.Y < inside.Bottom || at.Y >= inside.Top;
    }

    static void Activate<UI, Data>(int index, UI element, Data data, Action<int, UI, Data> onActivated) where UI : Component
    {
        element.SceneObject.Active = true;
        onActivated?.Invoke(index, element, data);
    }
}
