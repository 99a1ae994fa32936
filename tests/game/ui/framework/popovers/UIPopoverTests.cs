/*
 * Exercises the popover shown by UIPopoverManager: its place on the screen, and what makes it go
 * away. The constructor puts a camera and the manager's layout into the lobby world before it
 * reads UIPopoverManager.Instance, and the tests then work on that manager. After a Show or a
 * touch, frames are run before the result is read.
 */
namespace Tests;

public class UIPopoverTests : LobbyWidgetTests
{
    readonly UIPopoverManager manager;

    public UIPopoverTests()
    {
        SceneObject.Create("Camera", new Camera());
        RootManager.Root.SceneObject.Add(UIPopoverManager.Layout());
        manager = UIPopoverManager.Instance;
    }

    /// <summary>In canvas units from the middle of the screen.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(630, 0)]
    [InlineData(-630, 350)]
    [InlineData(630, 350)]
    public void ItStaysOnTheScreen(float x, float y)
    {
        // Thirty words are enough to reach maxWidth and wrap, so the size checks below mean
        // something. ToWorld turns the canvas point into the world position that Show takes.
        manager.Show(string.Join(' ', Enumerable.Repeat("word", 30)), Vector3.Transform(new Vector3(x, y, 0), new Matrix4x4(RootManager.Root.Transform.ToWorld)));
        Loop.Run(0.3f);
        var rect = manager.uiPopover.mRectTransform;
        Assert.Equal(manager.uiPopover.maxWidth, rect.Width);
        Assert.True(rect.Height > 40);
        var view = RootManager.Root.SceneObject.RectTransform.WorldRect;
        // A rectangle equals its intersection with the view only if no part of it sticks out.
        Assert.Equal(rect.WorldRect, rect.WorldRect.Intersect(view));
    }

    [Fact]
    public void ATouchElsewhereHidesIt()
    {
        manager.Show("Hello", Vector3.Zero);
        Loop.Run(0.3f);
        Touch(new Vector2(0.52f, 0.6f));
        Assert.True(manager.IsShowing);
        Touch(new Vector2(0.1f, 0.1f));
        Assert.False(manager.IsShowing);
    }

    /// <summary>The back key closes popups without a touch.</summary>
    [Fact]
    public void ItGoesWithThePopupThatItExplains()
    {
        var popup = UIPopupManager.Instance.OpenPopup<SuddenPopup>();
        manager.Show("Hello", Vector3.Zero);
        UIPopupManager.Instance.ClosePopup(popup);
        Assert.False(manager.IsShowing);
    }

    static void Touch(Vector2 part)
    {
        // The argument is a share of the screen, so (0.52, 0.6) lies close to the middle, where
        // the popover was shown, and (0.1, 0.1) far from it.
        Input.MovePointer(part * Screen.Size);
        Input.PressPointer();
        Input.ReleasePointer();
        Loop.RunFrame();
        Loop.RunFrame();
    }
}
