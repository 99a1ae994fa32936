/// <summary>The player's mails. Those that expire while one looks go by themselves.</summary>
public partial class UIInboxPopup : BaseUIPopup, IListSource, IEventListener
{
    const float CellHeight = 118;

    public ListView scroller;
    public UIDropdown uiRewardTypeDropdown;
    public UIDropdown uiSortingDateDropdown;
    public ActiveToggler togglerDescending;
    public UIText textMailCount;
    public SceneObject goEmpty;

    SortingMailData m_Datas;

    public override void Initialize()
    {
        base.Initialize();
        // Comes before SortingMailData is made, since that takes its list on construction and
        // would include the expired mails.
        DropExpired();
        EventManager.UI.Add(this);
        m_Datas = new SortingMailData();
        uiRewardTypeDropdown.Initialize();
        uiSortingDateDropdown.Initialize();
        // Needs m_Datas, as do the rows that Reload asks for, so both come after it is made.
        Refresh();
        scroller.Reload();
        StartRoutine(EachSecond());
        LOG.FTUES.Send(LOG.FIRST.OPEN_MAILBOX);
    }

    public override void Release()
    {
        base.Release();
        // The marks for new mails go only when the popup closes, so they stay visible for the
        // whole visit.
        User.Mail.ClearNewMails();
        scroller.Release();
        EventManager.UI.Remove(this);
    }

    public override void Refresh()
    {
        base.Refresh();
        togglerDescending.SetToggle(m_Datas.IsDescending);
        // Counts all mails, while the text for an empty list goes by the filtered ones: with 12
        // mails and none from the shop, the Shop filter shows 12 and the empty text.
        textMailCount.text = $"{User.Mail.GetMailDatas().Count} / {User.Mail.MaxCount}";
        goEmpty.Active = m_Datas.GetDatas().Count == 0;
    }

    public void OnEvent(EventMessage msg)
    {
        // Name and parameter type must both fit; a filter event without an int is passed over like
        // any unknown one.
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.Mail.OnClickRewardType, EventParam<int> type):
                // The data is sorted first, as the refresh and the reload after it read the new
                // list.
                m_Datas.SetRewardType(type.item1);
                uiRewardTypeDropdown.OnRefresh(type.item1);
                ShowFromTop();
                break;
            case (EventName.Mail.OnClickRewardDate, EventParam<int> date):
                m_Datas.SetRewardDate(date.item1);
                uiSortingDateDropdown.OnRefresh(date.item1);
                ShowFromTop();
                break;
            case (EventName.Mail.Receive, _):
                ShowChanged();
                break;
        }
    }

    public void OnClickDescending()
    {
        m_Datas.OnToggleDescending();
        ShowFromTop();
    }

    /// <summary>
    /// Counts the same list that GetCellView takes its mails from, so an index below this number is
    /// valid until the next sorting.
    /// </summary>
    public int GetNumberOfCells(ListView scroller) => m_Datas.GetDatas().Count;

    public float GetCellViewSize(ListView scroller, int dataIndex) => CellHeight;

    /// <summary>
    /// Rows come from the list view and are filled for the mail at dataIndex in the sorted and
    /// filtered list.
    /// </summary>
    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.TakeRow<UIInboxCellView>();
        cell.Initialize(m_Datas.GetDatas()[dataIndex]);
        return cell;
    }

    IEnumerator<Wait> EachSecond()
    {
        // Waits before its first pass, because Initialize has just done the same work.
        while (true)
        {
            yield return Wait.UnscaledSeconds(1);
            DropExpired();
            // Others may have come.
            Refresh();
            scroller.Refresh();
        }
    }

    static void DropExpired()
    {
        // Tells of a change only if a mail did expire, and so not every second.
        if (User.Mail.OnCheckExpiredMail()) UserMail.TellOfChange();
    }

    /// <summary>
    /// For a new filter or order, where the old position would point at other mails.
    /// </summary>
    void ShowFromTop()
    {
        Refresh();
        scroller.Reload();
    }

    /// <summary>Some are gone; the player goes on where they were.</summary>
    void ShowChanged()
    {
        // Sorted anew first, because the list is a copy from the last sorting and would still hold
        // the claimed mail.
        m_Datas.SetMailData();
        Refresh();
        scroller.Reload(keepPosition: true);
    }
}
