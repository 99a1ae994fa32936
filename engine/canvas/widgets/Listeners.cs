namespace Engine;

/// <summary>Calls what the game has hung on a widget. An error in one listener is logged and stops no other.</summary>
static class Listeners
{
    public static void Call(Action? listeners, Component of)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, of.ToString());
            }
        }
    }

    public static void Call<T>(Action<T>? listeners, T value, Component of)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(value);
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, of.ToString());
            }
        }
    }
}
