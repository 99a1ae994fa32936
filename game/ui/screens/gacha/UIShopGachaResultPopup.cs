/*
 * Shows the results of one pull as cards and turns them in order. Initialize prepares the purchase
 * button, arranges for the hatchery to open again on closing, and calls PlayAnimation, which fills
 * the cards and starts OneByOne. Skip replaces that routine with Rest, which turns the remaining
 * cards quickly. Both finish in End, which hides Skip and lets the purchase button appear.
 */
using KOL.Vantor.Table;

/// <param name="gachaType">The page that the hatchery goes back to.</param>
public class UIShopGachaResultPopupParam(GachaType gachaType, List<GachaResultData> gachaResultDatas, TableGachaData tableGachaData)
{
    public GachaType GachaType = gachaType;
    public List<GachaResultData> GachaResultDatas = gachaResultDatas;
    public TableGachaData TableGachaData = tableGachaData;
}

/// <summary>Everybody who hatched together: cards turn one after the other, and the rarer they are the longer one may look.</summary>
public partial class UIShopGachaResultPopup : BaseUIPopup<UIShopGachaResultPopupParam>
{
    const int Cards = 10;
    const float SecondsBetweenSkipped = 0.05f;

    public Animator animator;
    public float appearanceStartDelay = 0.5f;
    public ButtonEx btnSkip;
    public UIShopGachaResultElement[] uiElements;
    public UIGachaElement[] uiGachaElements;

    /// <summary>
    /// The running reveal. Reveal stops it before starting another, so OneByOne and Rest do not
    /// turn cards side by side.
    /// </summary>
    Routine m_Reveal;

    public List<GachaResultData> GachaResultDatas => Param.GachaResultDatas;

    public override CurrencyState[] Currencies => CurrencyState.DefaultEggs;

    public override void Initialize()
    {
        base.Initialize();
        UIPopupManager.Instance.ClosePopup<UIGachaPopup>();
        // Comes before PlayAnimation, which calls OnRefresh on the same elements.
        foreach (var element in uiGachaElements) element.Initialize(Param.TableGachaData);
        // In time for more eggs.
        OnPopupClosed += () => UIPopupManager.Instance.OpenPopup<UIGachaPopup>(new UIGachaPopupParam((int)Param.GachaType));
        Refresh();
        PlayAnimation(GachaResultDatas);
    }

    public void PlayAnimation(List<GachaResultData> results)
    {
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Gacha_Start);
        for (var i = 0; i < uiElements.Length; i++)
        {
            // With 3 results, cards 0 to 2 are on and 3 to 9 are off; the routines later go by
            // this flag.
            uiElements[i].SceneObject.Active = i < results.Count;
            if (i < results.Count) uiElements[i].Initialize(results[i]);
        }
        foreach (var element in uiGachaElements) element.OnRefresh();
        Reveal(OneByOne());
    }

    public void OnBtnSkip() => Reveal(Rest());

    public void OnBtnGacha()
    {
        OnClosePopup();
        uiGachaElements[0].OnPurchaseClick();
    }

    void Reveal(IEnumerator<Wait> cards)
    {
        StopRoutine(m_Reveal);
        m_Reveal = StartRoutine(cards);
    }

    IEnumerator<Wait> OneByOne()
    {
        // Skip stays blocked during the opening delay, until the first card is about to turn.
        btnSkip.Interactable = false;
        yield return Wait.UnscaledSeconds(appearanceStartDelay);
        btnSkip.Interactable = true;
        for (var i = 0; i < uiElements.Length; i++)
        {
            if (!uiElements[i].SceneObject.Active) continue;
            uiElements[i].PlayAnimation();
            // The last slot has no pause, so End follows at once. With 3 results the third card,
            // at index 2, still gets its pause.
            if (i < uiElements.Length - 1) yield return Wait.UnscaledSeconds(Table.Rarity.GetData(uiElements[i].GachaResultData.Data.rarity).gachaInterval);
        }
        End();
    }

    IEnumerator<Wait> Rest()
    {
        // A second click would start Rest anew.
        btnSkip.Interactable = false;
        foreach (var element in uiElements)
        {
            // Passes over cards that OneByOne has turned, so the reveal goes on where it was
            // stopped.
            if (!element.SceneObject.Active || !element.IsWaiting) continue;
            element.PlayAnimation();
            yield return Wait.UnscaledSeconds(SecondsBetweenSkipped);
        }
        End();
    }

    void End()
    {
        btnSkip.SceneObject.Active = false;
        animator.Fire("END");
    }
}
