/*
 * Gathers buttons, toggles, sliders, text fields, a joystick and scrolling lists in four panels.
 * Open first makes the line of news at the bottom, then the panels, whose callbacks mostly report
 * to it through Say. The meadow works on its own: Walks reads the joystick above it each frame and
 * moves the walker. The lists nest one scroll view inside another, sideways shelves within an
 * upright list.
 */
namespace Gallery;

public class WidgetsPage : GalleryPage
{
    Label news;

    public override string Hint => "Everything that can be pressed, pulled and written in. Walk with the stick, the arrow keys or WASD.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var said = Plain.Text("Try something!", Place.BottomStrip(40).Offset(0, 14), 24, bold: true);
        // Set before the panels are built, since their callbacks write to it through Say.
        news = said.Get<Label>();
        canvas.Add(said);
        canvas.Add(Choices(Place.Center(370, 540).Offset(-415, -20)));
        canvas.Add(Writing(Place.Center(400, 262).Offset(0, 119)));
        canvas.Add(Meadow(Place.Center(400, 262).Offset(0, -159)));
        canvas.Add(Scrolling(Place.Center(370, 540).Offset(415, -20)));
    }

    void Say(string text) => news.Text = text;

    SceneObject Choices(Place place)
    {
        // Caught by the button's callback, so the count lives as long as this panel and begins at
        // 0 when the page is opened again.
        var presses = 0;
        var panel = Plain.Panel(place);
        panel.Name = "Choices";
        panel.Add(new ColumnLayout { Padding = new Edges(28, 28, 28, 26), Spacing = 18 });
        panel.Add(Plain.Button("Press me", Place.TopStrip(62), Plain.Orange, () => Say($"Pressed {++presses} times.")));
        panel.Add(Plain.Button("Not now", Place.TopStrip(62), Plain.Blue));
        // Reaches for the child added last, so nothing may be added between the button and this
        // line.
        panel.Children[^1].Get<Button>().Interactable = false;
        panel.Add(Plain.Toggle("Sound", Place.TopStrip(40), isOn: true));
        panel.Add(Flavours());

        // Made before the slider because Count writes to it. Its "3" repeats the slider's starting
        // value by hand, so the two have to be changed together.
        var amount = Plain.Text("3", Place.RightStrip(50), 26, bold: true);
        void Count(float value) => amount.Get<Label>().Text = value.ToString("0");
        // The slider leaves 58 free on the right, enough for the number's strip of 50 and a small
        // gap.
        panel.Add(new SceneObject("Amount", Place.TopStrip(46))
        {
            Plain.Slider(Place.Fill.Inset(0, 6, 58, 6), Plain.Green, new Slider { Max = 10, WholeNumbers = true, Value = 3, Changed = Count }),
            amount,
        });
        return panel;
    }

    SceneObject Flavours()
    {
        var group = new SceneObject("Flavours", Place.TopStrip(140)) { new ToggleGroup(), new ColumnLayout { Spacing = 8 } };
        foreach (var name in new[] { "Leaf", "Ember", "Tide" })
        {
            var toggle = Plain.Toggle(name, Place.TopStrip(40), isOn: name == "Leaf");
            // Attached after the toggle has its first state, so "Leaf" being on at the start is
            // not announced.
            toggle.Get<Toggle>().Changed = on =>
            {
                // A toggle that goes off reports a change too; without this check the flavour just
                // left could speak as well.
                if (on) Say(name + " it is.");
            };
            toggle.Name = name;
            group.Add(toggle);
        }
        return group;
    }

    SceneObject Writing(Place place)
    {
        var panel = Plain.Panel(place);
        panel.Add(new ColumnLayout { Padding = new Edges(28, 22, 28, 26), Spacing = 12 });
        panel.Add(Plain.Text("Name your creature", Place.TopStrip(30), align: Align.Left));
        panel.Add(Plain.Field("Name", Place.TopStrip(52), new TextInput { Placeholder = "이름 / name", MaxLength = 12, Submitted = name => Say($"Hello, {name}!") }));
        panel.Add(Plain.Text("It feels", Place.TopStrip(26), align: Align.Left));
        string[] moods = ["curious", "sleepy", "brave", "hungry", "졸려요", "proud", "shy", "silly"];
        // The dropdown reports an index, which is looked up in the same array that filled its
        // options, so the two cannot drift apart.
        var field = Plain.Field("Mood", Place.TopStrip(52), new Dropdown { Options = moods, Changed = mood => Say($"So {moods[mood]} today.") });
        // The arrow lies on top of the dropdown and takes no pointer, so a press on it still
        // reaches the field.
        field.Add(new SceneObject("Arrow", Place.Right(28, 28).Offset(-14, 0)) { new Image { Sprite = Plain.Art("ArrowDown"), Tint = Plain.Ink, TakesPointer = false } });
        panel.Add(field);
        return panel;
    }

    /// <summary>
    /// The walker has to stay beneath the object with the joystick, because Walks looks for it
    /// among its parents. The pictures on top take no pointer, which leaves the whole meadow free
    /// to steer on.
    /// </summary>
    static SceneObject Meadow(Place place) => new("Meadow", place)
    {
        new Image { Sprite = Plain.Art("Button"), Tint = Color.Hex("#a5d977") },
        new Joystick { Radius = 50 },
        new SceneObject("Walker", Place.Center(54, 54)) { new Image { Sprite = Plain.Art("Knob"), Tint = Plain.Pink, TakesPointer = false }, new Walks() },
        new SceneObject("Ring", Place.Center(130, 130))
        {
            new Image { Sprite = Plain.Art("Knob"), Tint = Color.White.WithAlpha(0.35f), TakesPointer = false },
            new SceneObject("Knob", Place.Center(56, 56)) { new Image { Sprite = Plain.Art("Knob"), TakesPointer = false } },
        },
    };

    static SceneObject Scrolling(Place place)
    {
        // Starts with no height and grows with its shelves through FitContent, which gives the
        // scroll view its length to scroll.
        var shelves = new SceneObject("Content", Place.TopStrip(0)) { new FitContent(), new ColumnLayout { Spacing = 12, Padding = new Edges(0, 4, 0, 4) } };
        for (var i = 0; i < 8; i++) shelves.Add(Shelf(i));
        return new SceneObject("Shelves", place)
        {
            new Image { Sprite = Plain.Art("Panel") },
            new SceneObject("View", Place.Fill.Inset(22, 18, 44, 24)) { new ScrollView(), shelves },
            Plain.ScrollBar(Place.RightStrip(14).Inset(0, 24, 0, 28).Offset(-18, 0)),
        };
    }

    /// <summary>
    /// Seven buttons of 84 with six gaps of 10 make 648, far wider than the panel of 370, so each
    /// shelf scrolls sideways by itself.
    /// </summary>
    static SceneObject Shelf(int number)
    {
        Color[] colors = [Plain.Orange, Plain.Green, Plain.Blue, Plain.Pink];
        var row = new SceneObject("Content", Place.LeftStrip(0)) { new FitContent(), new RowLayout { Spacing = 10 } };
        // Adding the shelf's number moves the colours on by one per row. The fourth button of the
        // third shelf is "3-4" and has colour 5 % 4 = 1, green.
        for (var i = 0; i < 7; i++) row.Add(Plain.Button($"{number + 1}-{i + 1}", Place.Left(84, 92), colors[(number + i) % 4]));
        return new SceneObject("Shelf", Place.TopStrip(96)) { new ScrollView { Horizontal = true, Vertical = false }, row };
    }

    class Walks : Component
    {
        protected override void EachFrame()
        {
            var rect = SceneObject.RectTransform;
            // How far the walker may go from the middle with a margin of 10. In a meadow of 400 by
            // 262 a walker of 54 gets 163 across and 94 up and down.
            var room = (rect.Parent.SceneObject.RectTransform.Size - rect.Size) / 2 - new Vector2(10);
            // Uses the scaled step, so the walker stops when the engine is paused.
            rect.AnchoredPosition = Vector2.Clamp(rect.AnchoredPosition + InParents<Joystick>().Direction * 260 * Time.Step, -room, room);
        }
    }
}
