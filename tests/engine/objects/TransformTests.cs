/*
 * Checks places in the world that derive from a parent: turned and mirrored transforms, rectangles
 * laid out in a panel, and a canvas fitted to its camera. No test runs a frame, so a change must
 * show in the very next read.
 */
namespace Tests;

public class TransformTests : WorldTests
{
    [Fact]
    public void MovingUnderAMirroredAndTurnedParentKeepsThePlace()
    {
        var parent = SceneObject.Create("Parent").Transform;
        parent.LocalPosition = new Vector3(3, 1, 0);
        parent.LocalRotation = 30;
        parent.LocalScale = new Vector3(-2, 2, 1);
        var child = SceneObject.Create("Child").Transform;
        child.Position = new Vector3(5, -4, 2);
        child.Rotation = 75;

        child.SetParent(parent);

        Near(new Vector3(5, -4, 2), child.Position);
        Assert.Equal(75, child.Rotation, 3);
        // Only sizes are compared, as the mirrored parent may leave a minus sign in the scale.
        Near(new Vector3(1, 1, 1), Vector3.Abs(child.WorldScale));
        parent.LocalPosition += new Vector3(1, 0, 0);
        Near(new Vector3(6, -4, 2), child.Position);
    }

    [Fact]
    public void RectanglesFollowTheirParents()
    {
        var panel = new SceneObject("Panel", Place.Center(400, 200));
        var corner = new SceneObject("Close", Place.TopRight(40, 40).Offset(-10, -10));
        var strip = new SceneObject("Title", Place.TopStrip(50).Inset(20, 0, 60, 0));
        panel.Add(corner);
        panel.Add(strip);
        panel.Place();

        // The panel reaches from (-200, -100) to (200, 100). Moved by -10, the corner's upper
        // right is (190, 90), and less 40 each way its lower left is (150, 50).
        Assert.Equal(new Rect(150, 50, 40, 40), corner.RectTransform.WorldRect);
        Assert.Equal(new Rect(-180, 50, 320, 50), strip.RectTransform.WorldRect);
        panel.RectTransform.Width = 600;
        // 600 less the insets of 20 and 60. The panel's right edge is now at 300, so the corner
        // starts at 300 - 10 - 40 = 250.
        Assert.Equal(520, strip.RectTransform.Width);
        Assert.Equal(250, corner.RectTransform.WorldRect.Left);
    }

    [Fact]
    public void TheCanvasHangsOnTheCameraAtOnce()
    {
        var camera = new Camera { Size = 3.6f };
        SceneObject.Create("Camera", camera);
        var canvas = new SceneObject("Canvas", Place.Fill) { new Canvas() };
        var button = new SceneObject("Button", Place.BottomLeft(100, 100));
        canvas.Add(button);
        canvas.Place();

        // Size is half the height seen; 6.4 is half the width, 3.6 * 16 / 9.
        Near(new Vector3(-6.4f, -3.6f, 0), button.RectTransform.WorldRect.Min.WithZ());
        camera.Transform.Position = new Vector3(10, 0, 0);
        camera.Size = 7.2f;
        Near(new Vector3(10 - 12.8f, -7.2f, 0), button.RectTransform.WorldRect.Min.WithZ());
        Near(Vector3.Zero, camera.WorldToScreen(button.RectTransform.WorldRect.Min.WithZ()).WithZ());
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-4f, $"expected {expected}, got {actual}");
}
