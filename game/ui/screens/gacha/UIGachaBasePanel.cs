/*
 * Runs a page of the hatchery from entering it to the popup with the result. A purchase in
 * UIGachaElement sends StartGacha with the drawn results; OnEvent answers by starting the routine
 * that plays the clips and opens the popup. Subclasses supply the type, the table row and the
 * crack clip. The page listens only between OnEnter and OnExit, so only the entered page answers.
 */
using KOL.Vantor.Table;

/// <summary>One kind of egg: hatches it, and then shows who came out.</summary>
public abstract partial class UIGachaBasePanel : UINavPanel, IEventListener
{
    const float Breath = 0.1f, LookAtIt = 0.25f;

    /// <summary>
    /// UIGachaElement.CheckCanPurchase may hide the one for ten; the one for a single egg stays.
    /// </summary>
    public UIGachaElement[] gachaElements = [new() { gachaCount = 10 }, new() { gachaCount = 1 }];
    /// <summary>Of the egg, which all pages share.</summary>
    public Animator animator;
    public Sprite spriteEgg;

    Routine m_Draw;

    public abstract GachaType GachaType { get; }
    public abstract string GachaKey { get; }
    /// <summary>The clip in which the egg cracks.</summary>
    public abstract string GachaAnimKey { get; }

    public TableGachaData TableGachaData => Table.Gacha.GetData(GachaKey);
    public string TopCurrencyKey1 => CurrencyKey.Currency_Gem;
    public string TopCurrencyKey2 => TableGachaData.priceKeys[0];

    public override CurrencyState[] Currencies => [CurrencyState.On(TopCurrencyKey2), CurrencyState.On(TopCurrencyKey1), CurrencyState.On(CurrencyKey.Currency_Gold)];

    /// <summary>From the first crack on, until the page is left.</summary>
    public bool IsPlayingAnimation => m_Draw is not null;

    public override void OnEnter()
    {
        base.OnEnter();
        EventManager.Default.Add(this);
        // Holds the shared egg still until StartGacha turns the animator on again.
        animator.Enabled = false;
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        foreach (var element in gachaElements)
        {
            element.Initialize(TableGachaData);
            element.CheckCanPurchase(GachaType);
        }
    }

    public override void OnExit()
    {
        EventManager.Default.Remove(this);
        base.OnExit();
        DisposeGacha();
    }

    public virtual void OnEvent(EventMessage msg)
    {
        if (msg.Msg != EventName.Gacha.StartGacha || msg.InParams is not EventParam<List<GachaResultData>> drawn) return;
        m_Draw = StartRoutine(StartGacha(drawn.item1));
        // The purchase has changed what the player owns, so prices and the offer of ten are worked
        // out anew.
        OnRefresh();
    }

    public virtual void OnGachaRateClick() { }

    void DisposeGacha()
    {
        StopRoutine(m_Draw);
        // Cleared only here, so IsPlayingAnimation stays true after the routine has run out.
        m_Draw = null;
    }

    /// <summary>
    /// Expects at least one result, since a single draw reads results[0].
    /// </summary>
    IEnumerator<Wait> StartGacha(List<GachaResultData> results)
    {
        animator.Enabled = true;
        yield return Play(GachaAnimKey);
        // Several creatures have no opening clip of their own: after the cracks the list of
        // results follows directly.
        if (results.Count > 1)
        {
            UIPopupManager.Instance.OpenPopup<UIShopGachaResultPopup>(new UIShopGachaResultPopupParam(GachaType, results, TableGachaData));
            yield break;
        }
        var creature = results[0].RewardData.TypeKey;
        yield return Play(EggShow.ResultOf(Table.Creature.GetData(creature).rarity));
        yield return Wait.UnscaledSeconds(LookAtIt);
        // This popup closes the hatchery and opens it again when it is closed itself. The number
        // of the type serves as the page to return to, so 1 leads back to the advanced egg.
        var popup = UIPopupManager.Instance.OpenPopup<UICreatureInfoMiniGachaPopup>(new UICreatureInfoMiniGachaPopupParam(creature, TableGachaData, (int)GachaType));
        yield return popup.Yield();
    }

    Wait Play(string clip)
    {
        animator.Play(clip);
        // The green egg's clip of 1.5 seconds gives a wait of 1.6. An unknown clip counts as 0 and
        // leaves only the pause of 0.1. Unscaled time keeps the wait independent of the game's
        // speed.
        return Wait.UnscaledSeconds((animator.Clip(clip)?.Length ?? 0) + Breath);
    }
}
