/*
 * Asks how much of the player's energy to spend on repeated runs. Initialize sets the slider's
 * range from the energy at hand and the price of one run, and each move of the slider rewrites the
 * energy text. Both buttons end in Answer, which passes true or false to the callback of the
 * parameter and then closes the popup.
 */
using KOL.Vantor.Table;

public class UIDungeonAutoSettingPopupParam(Price price, Action<bool> onAction)
{
    /// <summary>Of one run.</summary>
    public Price Price = price;
    public Action<bool> OnAction = onAction;
}

/// <summary>How many runs by themselves the player's energy is to be spent on.</summary>
public class UIDungeonAutoSettingPopup : BaseUIPopup<UIDungeonAutoSettingPopupParam>
{
    public UIText textUserAmout;
    public Slider slider;
    public Toggle toggle;

    bool m_IsDefeateStop;

    public override void Initialize()
    {
        base.Initialize();
        // Takes over the state the toggle starts with, since OnToggleDefeate only hears of later
        // changes.
        m_IsDefeateStop = toggle.IsOn;
        slider.Min = 1;
        // As many runs as the energy pays for: 60 energy at 12 a run gives 5. A price of 0 is
        // caught first, as it would be a division by zero.
        slider.Max = Param.Price.price == 0 ? 0 : User.Currency.GetValue(CurrencyKey.Currency_Energy) / Param.Price.price;
        slider.Value = slider.Max;
        // Writes the text for the starting position without relying on the slider to report it.
        OnSliderValueChange();
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.BattleRepeat, "");
    }

    /// <summary>
    /// Shows energy, not runs: 5 runs at 12 read 60.
    /// </summary>
    public void OnSliderValueChange() => textUserAmout.text = (slider.Value * Param.Price.price).ToString();

    public void OnToggleDefeate(bool isToggle) => m_IsDefeateStop = isToggle;

    public void OnConfirm() => Answer(true);

    public void OnCancel() => Answer(false);

    void Answer(bool isConfirmed)
    {
        // The callback runs while the popup is still open; without one, the popup just closes.
        Param.OnAction?.Invoke(isConfirmed);
        OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(600,
        [
            Look.Header(LocalizeKey.Localize_Common_MultiBattle),
            new SceneObject("Energy", Place.TopStrip(56)) { Look.Icon(Place.Center(52, 52).Offset(-50, 0), "Currency_Energy"), Look.Title(Place.Center(140, 56).Offset(50, 0), align: Align.Left).As(out textUserAmout) },
            Look.Slider(Place.TopStrip(40), slider = new Slider { WholeNumbers = true, Changed = _ => OnSliderValueChange() }),
            new SceneObject("StopAfterDefeat", Place.TopStrip(56))
            {
                Look.Cell(),
                (toggle = new Toggle { Changed = OnToggleDefeate }),
                Look.Body(Place.Fill.Inset(24, 0, 80, 4), LocalizeKey.Localize_Dungeon_StopAfterDefeat, Align.Left),
                new SceneObject("Box", Place.Right(44, 44).Offset(-20, 2)) { Look.Well() },
                Look.Tick(Place.Right(38, 38).Offset(-23, 2)).Named("Mark"),
            },
            Look.Buttons(
                Look.QuietButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Cancel, OnCancel),
                Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Start, OnConfirm).Named("Confirm")),
        ]),
    ];
}
