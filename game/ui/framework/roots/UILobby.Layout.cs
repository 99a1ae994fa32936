public partial class UILobby : IWidget
{
    /// <summary>
    /// Fills canvasGroup and uiTopBar, which the other methods rely on; the optional panels stay
    /// unset here.
    /// </summary>
    public SceneObject Layout() => new("Lobby", Place.Fill)
    {
        this,
        new CanvasGroup().As(out canvasGroup),
        (uiTopBar = new UITopBar()).Layout(),
    };
}
