/// <summary>The open popups, the lowest first. Those that ended with their scene are left out.</summary>
public class UIPopupStack
{
    readonly List<BaseUIPopup> m_Popups = [];

    public int Count => Living.Count;

    public IReadOnlyList<BaseUIPopup> Raw => Living;

    /// <summary>The one on top, or null.</summary>
    public BaseUIPopup Current => Living is [.., var top] ? top : null;

    public void Push(BaseUIPopup popup) => m_Popups.Add(popup);

    public BaseUIPopup Pop()
    {
        var top = Current;
        Remove(top);
        return top;
    }

    public void Remove(BaseUIPopup popup) => m_Popups.Remove(popup);

    /// <summary>The lowest of exactly this class.</summary>
    public BaseUIPopup FindPopupOfType(Type type) => FindPopupOfType(type.Name);

    public BaseUIPopup FindPopupOfType(string className)
    {
        foreach (var popup in Living)
            if (popup.TypeName == className) return popup;
        return null;
    }

    /// <summary>Takes off the topmost that is a T.</summary>
    public T Return<T>() where T : BaseUIPopup
    {
        var at = Living.FindLastIndex(static popup => popup is T);
        if (at < 0) return null;
        var found = (T)m_Popups[at];
        m_Popups.RemoveAt(at);
        return found;
    }

    public void RefreshAll()
    {
        // A list of its own: a popup may close itself as it refreshes.
        using var lease = Buffers<BaseUIPopup>.Rent(out var popups);
        popups.AddRange(Living);
        foreach (var popup in popups)
            if (popup != null) popup.Refresh();
    }

    List<BaseUIPopup> Living
    {
        get
        {
            m_Popups.RemoveAll(static popup => popup == null);
            return m_Popups;
        }
    }
}
