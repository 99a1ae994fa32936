/// <summary>A page of the collection book: who the creature is, its forms, and what can be done with it for a reward.</summary>
public partial class UICreatureIndexInfoPopup : BaseUIPopup<UICreatureIndexInfoPopupParam>
{
    public UICreatureIndexInfoPopupNavSwitch uiSelector;

    public CreatureIndexData Data { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        Data = Param.Data;
        uiSelector.OnInitialize(new EventParam<UICreatureIndexInfoPopup>(this));
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        uiSelector.OnRefresh();
        uiSelector.UpdateNotification();
    }

    public override void Release()
    {
        base.Release();
        uiSelector.OnRelease();
    }
}
