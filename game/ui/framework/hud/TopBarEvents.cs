public enum CurrencyStateEventType
{
    Push = 0,
    Pop = 1,
}

/// <summary>Asks the top bar for other currencies, or for those before. Popups with fixed ones override <see cref="BaseUIPopup.Currencies"/> instead.</summary>
/// <param name="pusher">Whoever pushes by name takes back its own, whatever came on top in the meantime.</param>
public readonly record struct TopBarCurrencyStateEvent(CurrencyStateEventType eventType, CurrencyState[] states, object pusher)
{
    public static void Trigger(CurrencyStateEventType eventType, CurrencyState[] states = null, object pusher = null) =>
        EventManager.TriggerEvent(new TopBarCurrencyStateEvent(eventType, states ?? CurrencyState.None, pusher));
}

/// <summary>Lets the amount of a currency count to what the player has now.</summary>
public readonly record struct TopBarCurrencyTweenEvent(string key)
{
    public static void Trigger(string key) => EventManager.TriggerEvent(new TopBarCurrencyTweenEvent(key));
}
