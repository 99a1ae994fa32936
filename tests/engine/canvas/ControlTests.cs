/*
 * Checks buttons, toggles, sliders and joysticks by moving a simulated pointer or pressing keys,
 * running frames and comparing what the control reports. The constructor places one canvas that
 * fills the screen, and Add puts a control with its picture and parts on it. Press, Move and Tap
 * change the input and then run a frame, because the controls are read only after a frame has
 * dealt with it. Horizontal positions count from the middle of the screen, which is also where Add
 * places a control by default.
 */
namespace Tests;

public class ControlTests : WorldTests
{
    readonly SceneObject canvas = new("Canvas", Place.Fill) { new Canvas() };

    public ControlTests() => canvas.Place();

    /// <summary>
    /// The parts become children of the control's own object, so tests find them by index in
    /// Children, in the order given here.
    /// </summary>
    T Add<T>(T control, float x = 0, params SceneObject[] parts) where T : Component
    {
        canvas.Add(new SceneObject(typeof(T).Name, Place.Center(200, 40).Offset(x, 0)) { new Image(), control, parts });
        return control;
    }

    static SceneObject Part(string name, Place place) => new(name, place) { new Image() };

    static void Tap(float x)
    {
        Press(x);
        Input.ReleasePointer();
        Loop.RunFrame();
    }

    static void Press(float x)
    {
        Input.MovePointer(new Vector2(640 + x, 360));
        Input.PressPointer();
        Loop.RunFrame();
    }

    static void Move(float x, float y = 0)
    {
        Input.MovePointer(new Vector2(640 + x, 360 + y));
        Loop.RunFrame();
    }

    [Fact]
    public void AButtonAnswersWhileItMayBePressed()
    {
        var clicks = 0;
        var button = Add(new Button { Clicked = () => throw new InvalidOperationException("broken") });
        // The first handler throws, so a plain delegate call would stop there. One click counted
        // below shows that later handlers still run.
        button.Clicked += () => clicks++;
        using var log = new HeardLog(isProvoked: true);
        Press(0);
        Loop.Run(0.2f);
        Assert.Equal(0.94f, button.Transform.LocalScale.X, 0.001f);
        Input.ReleasePointer();
        Loop.Run(0.3f);
        Assert.Equal(1, button.Transform.LocalScale.X, 0.0001f);

        button.Interactable = false;
        Tap(0);
        Assert.Equal(1, clicks);
        Assert.Same(button.SceneObject, CanvasInput.Selected);
    }

    [Fact]
    public void OfAGroupOneToggleIsOn()
    {
        var changes = new List<string>();
        canvas.Add(new ToggleGroup());
        var first = Add(new Toggle { IsOn = true, Changed = on => changes.Add("first " + on) }, -250, Part("Mark", Place.Fill));
        var second = Add(new Toggle { IsOn = true, Changed = on => changes.Add("second " + on) }, 250);
        Assert.True(first.IsOn && !second.IsOn);

        // Neither toggle reported its state while the group was set up, so the list holds just
        // this switch. The second tap finds the toggle on and must leave it on.
        Tap(250);
        Tap(250);
        Assert.Equal(["first False", "second True"], changes);
        Assert.False(first.SceneObject.Children[0].Active);
    }

    [Fact]
    public void ASliderKeepsItsLimitsWhateverIsSetFirst()
    {
        var heard = new List<float>();
        var slider = Add(new Slider { Value = 30, WholeNumbers = true, Max = 40, Min = 20, Changed = heard.Add }, 0, Part("Fill", Place.Fill), Part("Knob", Place.Left(20, 40)));
        var knob = slider.SceneObject.Children[1].RectTransform;
        Assert.Equal(30, slider.Value);
        Assert.Equal(0.5f, knob.AnchorMin.X);

        // The slider spans -100 to 100. At 52 the pointer is 152 / 200 = 0.76 along, which gives
        // 20 + 0.76 * 20 = 35.2, rounded to 35.
        Press(-100);
        Move(52);
        Input.ReleasePointer();
        Move(300);
        Assert.Equal([20, 35], heard);
        Assert.Equal(0.75f, slider.SceneObject.Children[0].RectTransform.AnchorMax.X);

        // Lowering Max pulls 35 down to 25, and NaN falls to Min, both heard; SetQuietly adds
        // nothing to the list.
        slider.Max = 25;
        slider.Value = float.NaN;
        slider.SetQuietly(22);
        Assert.Equal([20, 35, 25, 20], heard);
    }

    [Fact]
    public void AJoystickListensToFingerAndKeys()
    {
        var stick = Add(new Joystick { Radius = 50 }, 0, new SceneObject("Ring", Place.Center(100, 100)) { Part("Knob", Place.Center(40, 40)) });
        var ring = stick.SceneObject.Children[0];
        Assert.False(ring.Active);
        // The ring appears where the press lands, so moving from 20 to 45 gives 25 / 50 = 0.5.
        // Going 200 upwards is cut to length 1.
        Press(20);
        Move(45);
        Assert.Equal(new Vector2(0.5f, 0), stick.Direction);
        Assert.Equal(20, ring.RectTransform.AnchoredPosition.X, 0.01f);
        Move(20, 200);
        Assert.Equal(new Vector2(0, 1), stick.Direction);
        Input.ReleasePointer();
        Loop.RunFrame();
        Assert.Equal(Vector2.Zero, stick.Direction);

        Input.PressKey(Key.W);
        Input.PressKey(Key.Right);
        Loop.RunFrame();
        Assert.Equal(1, stick.Direction.Length(), 0.0001f);
        // A popup over everything takes the keys too.
        Assert.True(stick.Direction.X > 0.7f);
        canvas.Add(Part("Popup", Place.Fill));
        Loop.RunFrame();
        Assert.Equal(Vector2.Zero, stick.Direction);
    }
}
