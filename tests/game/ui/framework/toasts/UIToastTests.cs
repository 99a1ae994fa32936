/*
 * Shows toasts through UIToast and reads them back from the world as one sorted string. The
 * constructor has to place and initialize the ObjectManager first, since the toasts are spawned
 * from it.
 */
namespace Tests;

public class UIToastTests : PopupWorld
{
    const float Life = 2.4f;

    static string Shown => string.Join(" ", World.FindAll<UIToastMessage>().Select(toast => toast.textMessage.text).Order());

    public UIToastTests()
    {
        ObjectManager.Layout().Place();
        ObjectManager.Instance.Initialize();
        // Game time stands still, yet Loop.Run(Life) must still make the toasts vanish.
        Time.Scale = 0;
    }

    [Fact]
    public void TheSameMessageIsNotRepeatedWhileItIsTheLastOne()
    {
        UIToast.Show("a");
        UIToast.Show("a");
        UIToast.Show("b");
        Assert.Equal("a b", Shown);
        // The first "a" is still on screen, but "b" came after it, so this one counts as new.
        UIToast.Show("a");
        Assert.Equal("a a b", Shown);
        Loop.Run(Life);
        Assert.Equal("", Shown);
        UIToast.Show("a");
        Assert.Equal("a", Shown);
    }

    /// <summary>When a scene ends, for one.</summary>
    [Fact]
    public void OneThatIsCutShortCanBeShownAgain()
    {
        UIToast.Show("a");
        ObjectManager.UI.DespawnAll();
        // The despawned toast never reached its end; it must not go on blocking its own text.
        UIToast.Show("a");
        Assert.Equal("a", Shown);
    }

    [Fact]
    public void OlderOnesMakeRoom()
    {
        UIToast.Show("a");
        Loop.Run(0.5f);
        UIToast.Show("b");
        Loop.Run(0.5f);
        var panels = World.FindAll<UIToastMessage>().ConvertAll(toast => toast.SceneObject.Children[0].RectTransform.WorldRect);
        Assert.False(panels[0].Overlaps(panels[1]));
    }

    [Fact]
    public void AButtonWithoutItsScreenSaysSo()
    {
        CanvasInput.Click(new SceneObject("Button", Place.Fill) { new Image(), new ButtonEx { popupName = "UINobodyBuiltThisPopup" } }.Place());
        Assert.Equal(Localize.Get("Localize_Toast_23"), Shown);
    }
}
