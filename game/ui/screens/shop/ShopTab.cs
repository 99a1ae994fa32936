static class ShopTab
{
    /// <summary>For the records, also when the tab was open already.</summary>
    public static void Tell(TOUCH_EVENT_TYPE type, string tab) => EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, type, tab);

    public static string NameOf<T>(int selection) where T : struct, Enum
    {
        if (Enum.GetName((T)Enum.ToObject(typeof(T), selection)) is { } name) return name;
        LogEx.W(Log.to, $"Invalid Shop Tab Selection : {selection}");
        return "UnknownTabName";
    }
}
