/*
 * Turns ten crystals of one kind into one of the kind that recipe gives for it, and takes gold as
 * well. A touched cell sends its key as an event; OnEvent stores it in m_CurrencyKey and Refresh
 * starts the amount again from 0. Target, Owned, Most and Count are worked out anew at each
 * reading from that key, the player's currency and the slider, so they can change between two
 * lines. Moves of the slider come through OnChangeValue to RefreshElements. OnClickMixer hands
 * both prices to PurchaseManager, with Mix as the callback that gives the reward and opens the
 * popup for it.
 */
using System.Globalization;
using KOL.Vantor.Table;
using static GrowthUtility.Ascend;

/// <summary>Makes one better crystal out of ten, for some gold.</summary>
public partial class UICrystalMixerPopup : BaseUIPopup, IEventListener
{
    const int Ratio = 10;

    public Slider uiSlider;
    public UIText textAmount;

    /// <summary>On while there is something to mix.</summary>
    public ActiveToggler toggler;
    public UIPrice uiPrice;
    public UIPotionItemElement lesserPotion;
    public UIPotionItemElement greaterPotion;
    public UIText textLesserName;
    public UIText textGreaterName;

    /// <summary>All crystals, to choose one.</summary>
    public UIPotionItemElement[] itemElements;

    /// <summary>
    /// Has to be a key of recipe before Target is read, because the indexer throws for one that is
    /// missing. Initialize therefore sets it before its own Refresh.
    /// </summary>
    string m_CurrencyKey = "";

    public override CurrencyState[] Currencies => [CurrencyState.On(CurrencyKey.Currency_Gold)];

    string Target => recipe[m_CurrencyKey];
    int Owned => (int)User.Currency.GetValue(m_CurrencyKey);

    /// <summary>So many that their price is still a whole number.</summary>
    int Most => Math.Min(Owned / Ratio, int.MaxValue / Costs[Target]);

    /// <summary>
    /// The slider moves in whole numbers, so the cast loses nothing.
    /// </summary>
    int Count => (int)uiSlider.Value;

    public override void Initialize()
    {
        // On one channel only: messages to all channels would come twice.
        EventManager.Add(this);
        base.Initialize();
        m_CurrencyKey = recipe.Keys.First();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        UIUtility.ActivateElements(itemElements, [.. recipe.Keys], (_, element, key) =>
        {
            element.OnRefresh(Table.Currency.GetData(key), (int)User.Currency.GetValue(key));
            element.toggleSelect.SetToggle(key == m_CurrencyKey);
        });
        // Comes before RefreshElements, which reads Count: after a mix or another choice the old
        // amount may be more than Most.
        uiSlider.SetQuietly(0);
        RefreshElements();
    }

    public override void Release()
    {
        EventManager.Remove(this);
        base.Release();
    }

    /// <summary>The best crystals can't be mixed any further.</summary>
    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg != EventName.UICrystalMixerPopup.OnClickElement || msg.InParams is not EventParam<string> { item1: var key } || recipe.GetValueOrDefault(key, "") == "") return;
        m_CurrencyKey = key;
        Refresh();
    }

    /// <summary>With nothing chosen yet it shows what one takes.</summary>
    public void RefreshElements()
    {
        // At slider 0 the two sides read 10 and 1, at slider 3 they read 30 and 3.
        var (lesser, greater, made) = (Table.Currency.GetData(m_CurrencyKey), Table.Currency.GetData(Target), Math.Max(1, Count));
        lesserPotion.OnRefresh(lesser, made * Ratio);
        greaterPotion.OnRefresh(greater, made);
        textLesserName.text = Localize.Get(lesser.name);
        textGreaterName.text = Localize.Get(greater.name);
        uiSlider.Max = Most;
        // With 7 owned it reads 7/10 in red. With 57 owned and the slider at 2 it reads 20/50, as
        // the odd 7 can't be used.
        textAmount.text = Most < 1 ? $"<color=#FF0000>{Owned}/{Ratio}</color>" : string.Create(CultureInfo.InvariantCulture, $"{uiSlider.Value * Ratio}/{Most * Ratio}");
        uiPrice.Refresh(GetGoldCost());
        // Most doesn't look at the player's gold, so the slider can go beyond what can be paid.
        // The colour tells of it.
        uiPrice.SetTextColor(PurchaseManager.CanPurchase(GetGoldCost()) ? Look.Text : Look.Bad);
        RefreshBtn();
    }

    public Price GetGoldCost() => new(CurrencyKey.Currency_Gold, Math.Max(1, Count) * Costs[Target]);

    public void RefreshBtn() => toggler.SetToggle(uiSlider.Value > 0);

    public void OnChangeValue(float value)
    {
        if (Most > 0) RefreshElements();
        else uiSlider.SetQuietly(0);
    }

    public void OnClickMaxAmount() => uiSlider.Value = Most;

    /// <summary>
    /// No limits are checked here. The range is left to the slider, whose Max is set to Most in
    /// RefreshElements.
    /// </summary>
    public void OnClickChangeAmount(int adder) => uiSlider.Value += adder;

    public void OnClickMixer()
    {
        // GetGoldCost counts at least one, so an amount of 0 would otherwise ask gold for no
        // crystals.
        if (uiSlider.Value <= 0) return;
        // Kept in locals for the callback, because Target and Count follow the screen and Refresh
        // puts the slider back to 0.
        var (item, count) = (Table.Item.Convert(Target), Count);
        PurchaseManager.Buy([new Price(m_CurrencyKey, count * Ratio), GetGoldCost()], RSN.PotionMixer, "", () => Mix(item, count));
    }

    void Mix(string item, int count)
    {
        RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(item, count)).Receive(RSN.PotionMixer, "");
        Refresh();
        TaskManager.Instance.ReportMakePotion(item, count);
        EventManager.Send(EventName.UICreatureInfoPopup.OnMixCrystal);
        UIPopupManager.Instance.OpenPopup<UICrystalMixerRewardPopup>(new UICrystalMixerRewardPopupParam(RewardData.Create(item, count)));
    }
}
