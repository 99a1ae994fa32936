/// <summary>Steps through pages with two buttons. Whoever owns the pages shows them.</summary>
public class PageSystem(bool loopMode)
{
    Button m_ButtonPrev, m_ButtonNext;
    /// <summary>
    /// There is no list until SetPages is called, so AddPage and PageCount need that call first.
    /// </summary>
    List<RectTransform> m_Pages;
    int m_Index;

    public event Action<int> OnPageChanged;

    public int CurrentPageIndex => m_Index;
    public int PageCount => m_Pages.Count;

    public PageSystem SetChange(Action<int> onPageChanged)
    {
        // Replaces every earlier subscriber, unlike += on the event.
        OnPageChanged = onPageChanged;
        return this;
    }

    public PageSystem SetPages(List<RectTransform> pages)
    {
        // Keeps the caller's own list, so AddPage makes that one longer too.
        m_Pages = pages;
        return this;
    }

    public PageSystem AddPage(RectTransform page)
    {
        m_Pages.Add(page);
        return this;
    }

    public PageSystem SetButtons(Button left, Button right)
    {
        (m_ButtonPrev, m_ButtonNext) = (left, right);
        return this;
    }

    public PageSystem SetIndex(int index)
    {
        // Neither checks the range nor tells anybody; UpdatePageState has to follow for the
        // buttons to fit.
        m_Index = index;
        return this;
    }

    /// <summary>
    /// With 3 pages, page 2 leads to 0 in loop mode and stays 2 otherwise; Prev does the same from
    /// page 0.
    /// </summary>
    public int Next() => m_Index + 1 < PageCount ? m_Index + 1 : loopMode ? 0 : PageCount - 1;

    public int Prev() => m_Index > 0 ? m_Index - 1 : loopMode ? PageCount - 1 : 0;

    public void SetNext() => GoTo(Next());

    public void SetPrev() => GoTo(Prev());

    public void GoTo(int pageIndex)
    {
        m_Index = pageIndex;
        UpdatePageState(true);
    }

    /// <param name="isInvoke">Also tells of the page.</param>
    public void UpdatePageState(bool isInvoke)
    {
        // Listeners run first, so the buttons below follow whatever index they leave behind.
        if (isInvoke) OnPageChanged?.Invoke(m_Index);
        if (m_ButtonPrev != null) m_ButtonPrev.SceneObject.Active = m_Index > 0;
        if (m_ButtonNext != null) m_ButtonNext.SceneObject.Active = m_Index < PageCount - 1;
    }
}
