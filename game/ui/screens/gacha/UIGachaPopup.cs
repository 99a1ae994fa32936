/*
 * Surrounds the egg pages with the counts of eggs, the room for creatures and the picture of the
 * egg. Initialize picks the first page, and each ChangeEgg from the selector refreshes the
 * display. On StartGacha the popup blocks presses and the back key and puts the drawn creature
 * into the egg, while the current page plays the clips. After a single egg the result popup closes
 * this one and later opens a new one, which starts unblocked.
 */
using KOL.Vantor.Table;

/// <param name="selection">The egg to begin with.</param>
public class UIGachaPopupParam(int selection)
{
    public int SelectIndex = selection;
}

/// <summary>The hatchery: eggs become creatures.</summary>
public partial class UIGachaPopup : BaseUIPopup<UIGachaPopupParam>, IEventListener
{
    public UIGachaNavSwitch selector;
    public Image imageEgg;
    /// <summary>Who is in the egg.</summary>
    public UISetterCreatureSkeleton setterSkeleton;
    public UIText textContaier;
    public UICurrencyElementBase uiCurrencyBasic;
    public UICurrencyElementBase uiCurrencyAdvanced;
    public UICurrencyElementBase uiCurrencyPremium;
    /// <summary>Takes every press while an egg hatches.</summary>
    public SceneObject objWait;

    /// <summary>
    /// False as well when no page is selected or the page holds no egg.
    /// </summary>
    public bool IsPlayingAnimation => selector.GetCurrentPanel() is { IsPlayingAnimation: true };

    public override void Initialize()
    {
        // Comes before the selection below, which already sends ChangeEgg.
        EventManager.Default.Add(this);
        base.Initialize();
        // Without a parameter it opens at the basic egg.
        var selection = Param?.SelectIndex ?? 0;
        // Has to precede OnSelect: it notes the page, so that the egg does not play its change on
        // opening.
        selector.OnInitialize(new EventParam<int>(selection));
        selector.OnSelect(selection);
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_GACHA);
    }

    public override void Release()
    {
        EventManager.Default.Remove(this);
        base.Release();
        selector.OnRelease();
    }

    public override void Refresh()
    {
        base.Refresh();
        ShowEggs(uiCurrencyBasic, CurrencyKey.Currency_Egg_Basic);
        ShowEggs(uiCurrencyAdvanced, CurrencyKey.Currency_Egg_Advanced);
        ShowEggs(uiCurrencyPremium, CurrencyKey.Currency_Egg_Premium);
        textContaier.text = $"{User.Creature.CreatureDatas.Count}/{CreatureUtility.GetSlotCount()}";
        // A page without an egg clears the picture.
        imageEgg.Sprite = selector.GetCurrentPanel()?.spriteEgg;
    }

    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.Gacha.StartGacha, EventParam<List<GachaResultData>> drawn):
                objWait.Active = true;
                SupportsBackKey = false;
                Refresh();
                // Only the first creature is put into the egg. After a draw of ten it stays
                // unseen, because the crack clip keeps it at size 0 and no opening clip follows.
                setterSkeleton.Set(drawn.item1[0].RewardData.TypeKey, 0);
                break;
            case (EventName.Gacha.ChangeEgg or EventName.UICreatureSlotExpand.OnPurchase, _):
                Refresh();
                break;
        }
    }

    /// <summary>
    /// On a page without an egg the popup gets null, and its list stays empty.
    /// </summary>
    public void OnBtnGachaRate() => UIPopupManager.Instance.OpenPopup<UIGachaRatePopup>(selector.GetCurrentPanel()?.TableGachaData);

    static void ShowEggs(UICurrencyElementBase element, string currency)
    {
        // Hides the slot around the element when the player has none of these eggs.
        element.SceneObject.Parent.Active = User.Currency.GetValue(currency) > 0;
        element.Initialize(currency);
    }
}
