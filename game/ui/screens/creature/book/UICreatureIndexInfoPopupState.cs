/// <summary>A tab of a page of the collection book.</summary>
public abstract class UICreatureIndexInfoPopupState : UINavPanel
{
    public UICreatureIndexInfoPopup Owner { get; private set; }
    public CreatureIndexData Data { get; private set; }

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        // The event parameter must carry the popup itself; another type fails this cast.
        Owner = ((EventParam<UICreatureIndexInfoPopup>)eventParam).item1;
        // Taken from the popup once, so subclasses may read Data only after their base call.
        Data = Owner.Data;
    }

    public override void OnEnter()
    {
        base.OnEnter();
        OnRefresh();
    }
}
