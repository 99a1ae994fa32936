/*
 * Takes turns through the offers that Logic.Shop names for the lobby, showing one at a time as a
 * button with its icon and the time left. A routine calls RefreshList every ten seconds while
 * there is user data, and a refresh message from the shop calls it in between. RefreshList fetches
 * the offers anew, picks one, moves m_Seek on and has Refresh draw it. EachFrame rewrites only the
 * time left, and a click opens the shop at the offer shown.
 */
using KOL.Vantor.Table;

/// <summary>Shows the offers that don't stay, one after the other, in the lobby.</summary>
public class UIProductShortcut : UIEntity, IEventListener, IWidget
{
    const float SecondsForEach = 10;

    public Image imageIcon;
    public UIText textLimitTime;
    public ActiveToggler toggleHasShorcutProduct;

    int m_Seek;

    public ShopData ShopData { get; private set; }
    public ShopData[] ShopDatas { get; private set; } = [];

    /// <summary>
    /// The list may have become shorter since the last turn, so the counter is wrapped on reading:
    /// 5 with 3 offers gives 2.
    /// </summary>
    public int Seek => ShopDatas.Length == 0 ? 0 : m_Seek % ShopDatas.Length;

    public void RefreshList()
    {
        ShopDatas = Logic.Shop.GetShortcutableDatas();
        ShopData = ShopDatas.Length == 0 ? null : ShopDatas[Seek];
        // Moves on only after the choice, so from here Seek tells the next offer and not the one
        // shown. Without offers the count starts over.
        m_Seek = ShopData is null ? 0 : m_Seek + 1;
        Refresh();
    }

    public void Refresh()
    {
        toggleHasShorcutProduct.SetToggle(ShopData is not null);
        if (ShopData is not null) imageIcon.Sprite = ResourceManager.GetSprite(ShopData.TableShopOfferData.shortcutIcon);
    }

    public void OnClick()
    {
        // Without an offer nothing happens; when the shop can't be opened, the player is told
        // about its unlock instead.
        if (ShopData is not null && !Macro.Execute(Location.Shop, new EventParam<ShopData>(ShopData))) UnlockManager.TellLevel(UnlockKey.Unlock_Shop);
    }

    public void OnEvent(EventMessage msg)
    {
        // The message can come while there is no user data. It also moves on to the next offer,
        // without starting the ten seconds again.
        if (msg.Msg == EventName.Shop.OnRefresh && DataManager.UserData is not null) RefreshList();
    }

    protected override void WhenCreated() => EventManager.UI.Add(this);

    protected override void WhenDestroyed() => EventManager.UI.Remove(this);

    protected override void WhenStarted() => StartRoutine(TakeTurns());

    protected override void EachFrame()
    {
        if (ShopData is not null) textLimitTime.text = UtilTime.ToString(ShopData.TimeOutRemainTime);
    }

    IEnumerator<Wait> TakeTurns()
    {
        while (DataManager.UserData is not null)
        {
            RefreshList();
            yield return Wait.Seconds(SecondsForEach);
        }
    }

    public SceneObject Layout()
    {
        // Made ahead because it is used twice: as a child of the offer and as the object that
        // UILockContent controls.
        var closed = Look.Lock(Place.TopRight(34, 38));
        return new(nameof(UIProductShortcut), Place.TopRight(104, 104).Offset(-150, -92))
        {
            this,
            new SceneObject("Offer", Place.Fill)
            {
                new Image { Tint = Color.Clear },
                new ButtonEx { Clicked = OnClick },
                Look.Icon(Place.Top(84, 84)).As(out imageIcon),
                Look.Outlined(Place.BottomStrip(28).Inset(-14, 0), size: 20).As(out textLimitTime),
                closed,
                new UILockContent { m_Key = UnlockKey.Unlock_Shop, m_LockObject = closed },
            }.ShownBy(out toggleHasShorcutProduct),
        };
    }
}
