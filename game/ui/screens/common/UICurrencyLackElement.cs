using KOL.Vantor.Table;

/// <summary>A place where there is more of a currency. A press leads there, unless it is still locked.</summary>
public partial class UICurrencyLackElement : UKolTableItemElement<TableCurrencyLackData>
{
    const float Locked = 0.55f;

    public CanvasGroup group;
    public SceneObject goLock;
    public Image imageIcon;
    public UIText textName;

    public override void Initialize(TableCurrencyLackData data)
    {
        base.Initialize(data);
        Refresh();
    }

    public void Refresh()
    {
        goLock.Active = !Macro.IsPass(Data.macroLocation, MacroParam);
        group.Alpha = goLock.Active ? Locked : 1;
        imageIcon.Sprite = ResourceManager.GetSprite(Data.icon);
        textName.text = Localize.Get(Data.name);
    }

    public void OnMacroClick()
    {
        if (!Macro.Execute(Data.macroLocation, MacroParam)) UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_22));
    }

    /// <summary>What the shop doesn't have just now leads there all the same.</summary>
    IEventParam MacroParam => Data.macroLocation == Location.Shop ? EventParam.Create(User.Shop.GetShopData(Data.macroParam)) : EventParam.Create(Data.macroParam);
}
