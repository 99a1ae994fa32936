namespace Tests;

/// <summary>A new player and a canvas for the widgets of the lobby. Clocks stand still, as in a pause.</summary>
public abstract class LobbyWidgetTests : PlayerTests
{
    protected LobbyWidgetTests()
    {
        SceneObject.Create("Managers", new UnlockManager(), new GameManager());
        ObjectManager.Layout().Place();
        ObjectManager.Instance.Initialize();
        Localize.Language = SystemLanguage.English;
        Time.Scale = 0;
    }

    protected static string Toasts => string.Join(" ", World.FindAll<UIToastMessage>().Select(toast => toast.textMessage.text));

    protected static T Show<T>(T widget) where T : Component, IWidget
    {
        RootManager.Root.SceneObject.Add(widget.Layout());
        return widget;
    }
}
