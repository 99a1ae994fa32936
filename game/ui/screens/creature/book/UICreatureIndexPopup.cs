/// <summary>
/// Shows the collection of creatures and keeps it up to date while the popup lives. Initialize
/// subscribes to the UI events and sets up the view; a CreatureIndex.OnRefresh event then leads
/// through OnEvent to Refresh, which redraws it.
/// </summary>
public class UICreatureIndexPopupParam;

/// <summary>The collection book: every creature that there is to find.</summary>
public partial class UICreatureIndexPopup : BaseUIPopup<UICreatureIndexPopupParam>, IEventListener
{
    public UICreatureIndexCollectionView creatureIndexCollection;

    public override void Initialize()
    {
        base.Initialize();
        EventManager.UI.Add(this);
        creatureIndexCollection.Initialize(null);
        LOG.FTUES.Send(LOG.FIRST.OPEN_CREATURE_INDEX);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.CreatureIndex, "");
    }

    public override void Release()
    {
        base.Release();
        // Pairs with the Add in Initialize; without it, events would still reach the released
        // popup.
        EventManager.UI.Remove(this);
        creatureIndexCollection.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        creatureIndexCollection.Refresh();
    }

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.CreatureIndex.OnRefresh) Refresh();
    }
}
