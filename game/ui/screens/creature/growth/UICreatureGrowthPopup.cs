/// <summary>
/// Shows one creature beside four growth pages and keeps them on the same CreatureData. Initialize
/// takes the creature from the parameter and passes it to the pages and the figure. Later changes
/// arrive as OnSelectCreature events, from the list or from the button that puts the creature back,
/// and go through SetData. OnEvent then forwards the message to the open page. Initialize registers
/// for these events and Release has to undo it.
/// </summary>
public class UICreatureGrowthPopupParam(CreatureData creatureData)
{
    /// <summary>Null: the player chooses one there.</summary>
    public CreatureData CreatureData = creatureData;
}

/// <summary>Where a creature is fed, raised in rank, trained and ascended.</summary>
public partial class UICreatureGrowthPopup : BaseUIPopup<UICreatureGrowthPopupParam>, IEventListener
{
    public UICreatureGrowthNavSwitch selector;
    public UICreatureSelector uiCreatureSelector;

    /// <summary>As long as nobody is chosen.</summary>
    public SceneObject objTempCreature;
    public Button btnClose;
    public SceneObject objLock;
    public ActiveToggler togglerLock;

    public CreatureData CreatureData { get; private set; }

    public override CurrencyState[] Currencies => CurrencyState.GoldAndGem;

    public override void Initialize()
    {
        base.Initialize();
        EventManager.UI.Add(this);
        btnClose.Clicked = OnBtnClose;
        // Without a parameter the popup opens with nobody chosen.
        CreatureData = Param?.CreatureData;
        selector.OnInitialize(new EventParam<CreatureData>(CreatureData));
        uiCreatureSelector.Initialize(CreatureData);
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_GROWTH);
    }

    public override void Release()
    {
        base.Release();
        btnClose.Clicked = null;
        EventManager.UI.Remove(this);
        selector.OnRelease();
        // Sent after this popup has been removed as a listener, so it doesn't reach the popup
        // itself.
        EventManager.UI.Send(EventName.Creature.OnGrowth);
    }

    public override void Refresh()
    {
        base.Refresh();
        objTempCreature.Active = CreatureData is null;
        selector.OnRefresh();
        selector.UpdateNotification();
        uiCreatureSelector.OnRefresh();
        objLock.Active = CreatureData is not null;
        togglerLock.SetToggle(CreatureData is { IsLock: true });
    }

    public void SetData(CreatureData creatureData)
    {
        CreatureData = creatureData;
        // Pages and figure keep the creature themselves, so both need the new one before Refresh
        // redraws them.
        selector.SetData(creatureData);
        uiCreatureSelector.SetData(creatureData);
        Refresh();
    }

    /// <summary>
    /// The list item serves only for its key; the pages need the full CreatureData.
    /// </summary>
    public void ResetCreatureData(IGrowthScrollData growthData) => SetData(User.Creature.GetCreatureData(growthData.GetKey()));

    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.UICreatureInfoPopup.OnSelectCreature, EventParam<CreatureShortData> { item1: not null } creature): ResetCreatureData(creature.item1); break;
            // Catches a selection without a creature, which means nobody. It has to stay below the
            // case above, or it would swallow real choices too.
            case (EventName.UICreatureInfoPopup.OnSelectCreature, _): SetData(null); break;
            case (EventName.UICreatureInfoPopup.OnRefreshNotification, _): selector.UpdateNotification(); break;
        }
        // Comes last, so the page handles a selection with the new creature already set.
        selector.OnEvent(msg);
    }

    public void OnBtnLock()
    {
        if (CreatureData is null) return;
        CreatureData.SetLock(!CreatureData.IsLock);
        togglerLock.SetToggle(CreatureData.IsLock);
    }

    public void OnBtnClose()
    {
        OnClosePopup();
        UIPopupManager.Instance.OpenPopup<UICreatureInfoPopup>(new UICreatureInfoPopupParam(CreatureData));
    }
}
