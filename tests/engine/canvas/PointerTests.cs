/*
 * Checks which object hears the pointer, and in what order. Small components write a line with
 * their object's name into the shared list heard when an event reaches them. Do clears that list,
 * runs a frame after each action and returns what was written, so a whole gesture can be compared
 * as one sequence. Boxes are 100 wide and sit on one canvas or inside each other, with positions
 * counted from the middle of the screen. Later boxes under the same parent lie in front of earlier
 * ones.
 */
namespace Tests;

public class PointerTests : WorldTests
{
    readonly List<string> heard = [];
    readonly SceneObject canvas;

    public PointerTests()
    {
        SceneObject.Create("Camera", new Camera());
        canvas = new SceneObject("Canvas", Place.Fill) { new Canvas() };
        canvas.Place();
    }

    class Presses(List<string> heard) : Component, IPointerPress, IPointerClick
    {
        public void OnPointerDown(PointerEvent e) => heard.Add($"{SceneObject.Name} down");
        public void OnPointerUp(PointerEvent e) => heard.Add($"{SceneObject.Name} up");
        public void OnPointerClick(PointerEvent e) => heard.Add($"{SceneObject.Name} click");
    }

    class Hovers(List<string> heard) : Component, IPointerHover
    {
        public void OnPointerEnter(PointerEvent e) => heard.Add($"{SceneObject.Name} enter");
        public void OnPointerExit(PointerEvent e) => heard.Add($"{SceneObject.Name} exit");
    }

    class Drags(List<string> heard) : Component, IDraggable
    {
        /// <summary>
        /// When false, the drag is refused and is offered to a parent instead.
        /// </summary>
        public bool Takes = true;
        public bool TakesDrag(PointerEvent e) => Takes;
        public void OnBeginDrag(PointerEvent e) => heard.Add($"{SceneObject.Name} begin");
        /// <summary>
        /// The pointer is given in the parent's space, so for a box directly on the canvas the
        /// number equals the x passed to Move.
        /// </summary>
        public void OnDrag(PointerEvent e) => heard.Add($"{SceneObject.Name} drag {e.In(Transform.Parent).X:0}");
        public void OnEndDrag(PointerEvent e) => heard.Add($"{SceneObject.Name} end");
    }

    /// <summary>
    /// Hears that a drag begins without taking it, so the drag itself still goes to a draggable
    /// parent.
    /// </summary>
    class HearsDrag(List<string> heard) : Component, IDragStart
    {
        public void OnBeginDrag(PointerEvent e) => heard.Add($"{SceneObject.Name} hears");
    }

    class Receives(List<string> heard) : Component, IDropTarget
    {
        public void OnDrop(PointerEvent e) => heard.Add($"{SceneObject.Name} gets {e.Dragged.Name}");
    }

    class Selects(List<string> heard) : Component, ISelectTarget
    {
        public void OnSelected(PointerEvent e) => heard.Add($"{SceneObject.Name} selected");
        public void OnDeselect(PointerEvent e) => heard.Add($"{SceneObject.Name} deselected");
    }

    class Breaks : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent e) => throw new InvalidOperationException("broken");
    }

    class Tapped(List<string> heard) : Component, ITapTarget
    {
        public void OnTap(PointerEvent e) => heard.Add($"{SceneObject.Name} tapped");
    }

    SceneObject Box(string name, float x, params Component[] components) => Box(canvas, name, x, components);

    static SceneObject Box(SceneObject parent, string name, float x, params Component[] components)
    {
        var box = new SceneObject(name, Place.Center(100, 100).Offset(x, 0)) { new Image() };
        foreach (var component in components) box.Add(component);
        parent.Add(box);
        return box;
    }

    /// <summary>
    /// The frame after each action lets the canvas see that step by itself; a press and a release
    /// set together would not be the same gesture. The result is a copy, because the next call
    /// clears the list.
    /// </summary>
    string[] Do(params Action[] actions)
    {
        heard.Clear();
        foreach (var action in actions)
        {
            action();
            Loop.RunFrame();
        }
        return [.. heard];
    }

    /// <summary>
    /// Returns the move instead of making it, so that Do can run it at its turn.
    /// </summary>
    static Action Move(float x, float y = 0) => () => Input.MovePointer(new Vector2(640 + x, 360 + y));

    [Fact]
    public void TheFrontmostWidgetIsPressedAndItsParentsHearWhatItDoesNot()
    {
        Box("Back", 0, new Presses(heard), new Hovers(heard));
        var front = Box("Front", 0, new Presses(heard));
        Box(front, "Label", 0, new Hovers(heard));

        // The label covers Front and has no press handler. It hears the hover itself, while
        // presses go up to Front; Back hears nothing, being a neighbour and not a parent.
        Assert.Equal(["Label enter"], Do(Move(0)));
        Assert.Equal(["Front down", "Front up", "Front click"], Do(Input.PressPointer, Input.ReleasePointer));
        // Released away from where it was pressed, the box hears the up but no click.
        Assert.Equal(["Front down", "Label exit", "Front up"], Do(Input.PressPointer, Move(300), Input.ReleasePointer));

        front.Active = false;
        Assert.Equal(["Back enter", "Back down", "Back up", "Back click"], Do(Move(0), Input.PressPointer, Input.ReleasePointer));
    }

    [Fact]
    public void GroupsAndMasksDecideWhatThePointerReaches()
    {
        Box("Back", 0, new Presses(heard));
        var group = new CanvasGroup();
        var front = Box("Front", 0, new Presses(heard), group);
        string[] Tap() => Do(Move(0), Input.PressPointer, Input.ReleasePointer);

        // A group that takes no input still blocks, so the tap is lost and doesn't fall through to
        // Back. That needs BlocksPointer off as well.
        group.TakesInput = false;
        Assert.Empty(Tap());
        group.BlocksPointer = false;
        Assert.Equal("Back click", Tap()[^1]);

        group.TakesInput = group.BlocksPointer = true;
        Assert.Equal("Front click", Tap()[^1]);
        var window = new SceneObject("Window", Place.Center(20, 20).Offset(200, 0)) { new Mask() };
        canvas.Add(window);
        // The window reaches only from 190 to 210, so the pointer in the middle lies outside its
        // mask and can't hit Front.
        front.SetParent(window);
        Assert.Equal("Back click", Tap()[^1]);
    }

    [Fact]
    public void ADragBeginsBeyondTheThresholdAndEndsOnWhatLiesBelow()
    {
        var list = Box("List", 0, new Drags(heard));
        Box(list, "Cell", 0, new Presses(heard), new HearsDrag(heard));
        Box("Slot", 300, new Receives(heard));

        // A move of 8 stays below the threshold, and the press still ends in a click.
        Assert.Equal(["Cell down", "Cell up", "Cell click"], Do(Move(0), Input.PressPointer, Move(8), Input.ReleasePointer));
        // At 20 the drag begins. The cell is let go without a click, and the list is dragged in
        // the same frame. The slot receives before the drag ends, so a drop target can still rely
        // on a drag in progress.
        Assert.Equal(
            ["Cell down", "Cell hears", "List begin", "Cell up", "List drag 20", "List drag 300", "Slot gets List", "List end"],
            Do(Move(0), Input.PressPointer, Move(20), Move(300), Input.ReleasePointer));
    }

    [Fact]
    public void ADragThatIsRefusedGoesToTheNext()
    {
        var outer = Box("Outer", 0, new Drags(heard));
        Box(outer, "Inner", 0, new Drags(heard) { Takes = false });
        Assert.Equal(["Outer begin", "Outer drag 50", "Outer end"], Do(Move(0), Input.PressPointer, Move(50), Input.ReleasePointer));
    }

    [Fact]
    public void APressElsewhereEndsTheSelection()
    {
        var bubble = Box("Bubble", 0, new Selects(heard));
        Box(bubble, "Text", 0);
        Assert.Equal(["Bubble selected"], Do(() => CanvasInput.Selected = bubble));
        // The text is a child of the selected bubble, so pressing it counts as inside and changes
        // nothing.
        Assert.Empty(Do(Move(0), Input.PressPointer, Input.ReleasePointer));
        Assert.Equal(["Bubble deselected"], Do(Move(300), Input.PressPointer, Input.ReleasePointer));
        Assert.Null(CanvasInput.Selected);
    }

    [Fact]
    public void WidgetInputCanBeSwitchedOffAsAWhole()
    {
        Box("Button", 0, new Presses(heard), new Drags(heard));
        // Leaves a drag under way. What it wrote is dropped when the next Do clears the list.
        Do(Move(0), Input.PressPointer, Move(40));
        // Switching off lets go of the press and the drag at once, with no click, and the later
        // release finds nothing to end.
        Assert.Equal(["Button up", "Button end"], Do(() => CanvasInput.Enabled = false, Input.ReleasePointer));
        Assert.Empty(Do(Input.PressPointer, Input.ReleasePointer));
        // The input itself still records the pointer; only the widgets stop listening.
        Assert.True(Input.PointerWentUp);

        CanvasInput.Enabled = true;
        // Widgets must answer while the game's time stands still. The pointer is still at 40,
        // within the button's half width of 50.
        Time.Scale = 0;
        Assert.Equal(["Button down", "Button up", "Button click"], Do(Input.PressPointer, Input.ReleasePointer));
    }

    [Fact]
    public void EventsCanBeSentFromCodeAndAnErrorStopsNobodyElse()
    {
        // Breaks is added before Presses, so its error comes first and the click must still reach
        // Presses. The click is sent to the label, which handles nothing, and goes up to the
        // button.
        var button = Box("Button", 0, new Breaks(), new Presses(heard));
        var label = Box(button, "Label", 0);
        using (new HeardLog(isProvoked: true)) CanvasInput.Click(label);
        Assert.Equal(["Button down", "Button up", "Button click"], heard);

        var under = new List<Graphic>();
        Do(Move(0));
        CanvasInput.ListUnderPointer(under);
        // The frontmost comes first, so a child is listed before the parent it covers.
        Assert.Equal(["Label", "Button"], under.Select(graphic => graphic.SceneObject.Name));
    }

    [Fact]
    public void TapsReachCollidersBelowWidgets()
    {
        SceneObject.Create("Behind", new CircleCollider { Radius = 1 }, new Tapped(heard)).Transform.Position = new Vector3(0, 0.3f, 0);
        SceneObject.Create("Pet", new CircleCollider { Radius = 1 }, new Tapped(heard));
        Box("Button", 0, new Presses(heard));
        // Both circles hold the middle of the screen, but just the one centred there is tapped.
        // The button doesn't keep the tap from it.
        Assert.Equal(["Button down", "Button up", "Button click", "Pet tapped"], Do(Move(0), Input.PressPointer, Input.ReleasePointer));
        // A move of 30 makes the gesture more than a tap, so the collider hears nothing even
        // though the pointer is still over it.
        Assert.DoesNotContain("Pet tapped", Do(Move(0), Input.PressPointer, Move(30), Input.ReleasePointer));
    }
}
