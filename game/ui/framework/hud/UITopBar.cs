/// <summary>The currencies of the player, who the player is, and how strong the creatures are together.</summary>
public partial class UITopBar : UIEntity
{
    public SceneObject goTopBar;
    public UIText textCombatPower;
    public UITamerInfo uiTamerInfo;
    public UICurrencyElement[] uiElements;

    bool isListening;

    /// <summary>Again after each change of field: everything is shown anew.</summary>
    public override void Initialize()
    {
        base.Initialize();
        if (m_States.Count == 0) LayFirstStates();
        else SetCurrencyState(CurrentStates);
        Listen();
        EventManager.UI.Send(EventName.CombatPower.Refresh, CombatPower.GetPlayerPower());
        uiTamerInfo.Refresh();
        OnCombatPowerChanged(CombatPower.GetPlayerPower());
    }

    public override void Release()
    {
        base.Release();
        if (!DataManager.IsValid()) return;
        StopListening();
        m_States.Clear();
    }

    public void OnCombatPowerChanged(int power) => textCombatPower.text = UtilNumber.ToString(power, 2);

    /// <summary>Where icons of the currency fly to; null when no slot shows it.</summary>
    public Transform FindTransform(string currencyKey) => FindSlot(currencyKey)?.offsetDest;

    UICurrencyElement FindSlot(string currencyKey)
    {
        for (var i = 0; i < uiElements.Length; i++)
            if (uiElements[i].SceneObject.Active && uiElements[i].CurrencyData?.Key == currencyKey) return uiElements[i];
        return null;
    }
}
