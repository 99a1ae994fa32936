/*
 * Puts a shiftable game clock, layered speeds, saved settings and a repeating countdown on one
 * page. Open prepares the clock and the speeds, then builds four panels, whose texts are read anew
 * by Tells and whose clock hands are turned by Turns. The buttons change state that the whole
 * program shares, in FixedDateTime, TimeScale, App and Timer. Close therefore ends the countdown,
 * takes back the clock's offset and clears the speed layers.
 */
namespace Gallery;

public class TimePage : GalleryPage
{
    const string Egg = "gallery.egg";
    const int EggSeconds = 20;

    /// <summary>
    /// The first argument is the key a value is kept under and the second is its value until
    /// something is saved. Changing a key leaves the saved value behind.
    /// </summary>
    static readonly BoolPrefs music = new("gallery.music", true);
    static readonly FloatPrefs volume = new("gallery.volume", 0.6f);
    static readonly IntPrefs visits = new("gallery.visits", 0);

    public override string Hint => "Pause and speed lie in layers: each end brings back what was before. The egg goes on all the while, and the notebook outlives a restart.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // A raw timestamp of -1 means that the clock has not been set yet, so it starts from the
        // system's time. A clock that is already set keeps its time.
        if (FixedDateTime.RawTimestamp == -1) FixedDateTime.Timestamp = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        TimeScale.Clear();
        visits.Value++;
        canvas.Add(Calendar(Place.Center(380, 560).Offset(-420, -30)));
        canvas.Add(Layers(Place.Center(420, 560).Offset(0, -30)));
        canvas.Add(Notebook(Place.Center(380, 274).Offset(420, 113)));
        canvas.Add(Nest(Place.Center(380, 274).Offset(420, -173)));
    }

    public override void Close()
    {
        // The countdown lays itself again whenever it completes, so it has to be ended here; its
        // callbacks also hold the shell and label of this page.
        Timer.End(Egg);
        FixedDateTime.ResetOffset();
        TimeScale.Clear();
    }

    static SceneObject Calendar(Place place)
    {
        var panel = Page(place, "The game's clock");
        panel.Add(new SceneObject("Time", Place.TopStrip(64)) { new Label { Size = 50, Bold = true, Tint = Plain.Ink }, new Tells { What = () => FixedDateTime.UtcNow.ToString("HH:mm:ss") } });
        panel.Add(Told(() => FixedDateTime.UtcNow.ToString("dddd, d MMMM yyyy")));
        panel.Add(Told(() => "Next day in " + UtilTime.ToString(UtilTime.GetTimeSpanToUtcNextDay())));
        // The offsets add up: two presses put the clock two hours ahead, until it is reset.
        panel.Add(Plain.Button("An hour later", Place.TopStrip(56), Plain.Blue, () => FixedDateTime.AddOffset(TimeSpan.FromHours(1))));
        panel.Add(Plain.Button("Tomorrow", Place.TopStrip(56), Plain.Green, () => FixedDateTime.AddOffset(TimeSpan.FromDays(1))));
        panel.Add(Plain.Button("Back to today", Place.TopStrip(56), Plain.Sand, FixedDateTime.ResetOffset));
        return panel;
    }

    /// <summary>A countdown on the game clock: an hour later it is over.</summary>
    static SceneObject Nest(Place place)
    {
        var shell = new Image { Sprite = Plain.Art("Knob"), Tint = Plain.Orange, Fill = ImageFill.Radial, FillAmount = 0 };
        var text = new Label { Size = 24, Bold = true, Tint = Plain.Ink };
        var panel = Page(place, "An egg");
        panel.Add(new SceneObject("Egg", Place.TopStrip(104))
        {
            new SceneObject("Nest", Place.Center(104, 104)) { new Image { Sprite = Plain.Art("Knob"), Tint = Plain.Sand } },
            new SceneObject("Shell", Place.Center(104, 104)) { shell },
        });
        panel.Add(new SceneObject("Text", Place.TopStrip(32)) { text });
        Lay();
        return panel;

        // Each round makes a new timer under the same key, and completing it calls Lay again, so
        // the egg never runs out. After 5 of the 20 seconds the shell is a quarter full and 15
        // remain. The lower bound of 0 covers a clock that jumps past the end, as it does after a
        // press of "An hour later".
        void Lay() => Timer.Create(Egg, EggSeconds)
            .AddEvent(passed =>
            {
                shell.FillAmount = (float)(passed / EggSeconds);
                text.Text = "Hatches in " + UtilTime.ToString(Math.Max(0, EggSeconds - (int)passed));
            })
            .AddComplete(() =>
            {
                // Unscaled, so that a paused or slowed engine does not hold up the punch.
                shell.Transform.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.5f).Unscaled();
                Lay();
            })
            .Build();
    }

    /// <summary>
    /// The three hands differ only in the step they are given, so a change of speed shows at once
    /// in which of them slow down.
    /// </summary>
    static SceneObject Layers(Place place)
    {
        var panel = Page(place, "Three kinds of time");
        panel.Add(new SceneObject("Clocks", Place.TopStrip(146))
        {
            Clock("battle", Place.Left(112, 146), Plain.Pink, () => App.DeltaTime),
            Clock("engine", Place.Center(112, 146), Plain.Orange, () => Time.Step),
            Clock("real", Place.Right(112, 146), Plain.Blue, () => Time.UnscaledStep),
        });
        panel.Add(Told(() => $"engine × {Time.Scale:0.#}    battle × {App.TimeScale:0.#}"));
        panel.Add(Plain.Button("Pause", Place.TopStrip(56), Plain.Orange, () => TimeScale.Stop(TimeScaleLayer.Engine)));
        panel.Add(Plain.Button("Slow motion", Place.TopStrip(56), Plain.Orange, () => TimeScale.Begin(0.3f, TimeScaleLayer.Engine)));
        panel.Add(Plain.Button("End the latest", Place.TopStrip(56), Plain.Sand, () => TimeScale.End(TimeScaleLayer.Engine)));
        // Goes back and forth between the first two presets. Any other speed leads to the first
        // one. This sets the battle's scale directly and adds no engine layer.
        panel.Add(Plain.Button("Battle speed", Place.TopStrip(56), Plain.Pink, () => App.TimeScale = App.TimeScale == TimeScale.PresetSteps[0] ? TimeScale.PresetSteps[1] : TimeScale.PresetSteps[0]));
        return panel;
    }

    /// <summary>
    /// The hand turns around a point a tenth of the way along its length, so it swings like a
    /// clock's hand and not about its middle.
    /// </summary>
    static SceneObject Clock(string name, Place place, Color color, Func<float> step) => new(name, place)
    {
        new SceneObject("Face", Place.Top(112, 112))
        {
            new Image { Sprite = Plain.Art("Knob"), Tint = color },
            new SceneObject("Hand", Place.Center(8, 46).Around(0.5f, 0.1f)) { new Image { Tint = Plain.Ink }, new Turns { Step = step } },
        },
        Plain.Text(name, Place.BottomStrip(32)),
    };

    static SceneObject Notebook(Place place)
    {
        var panel = Page(place, "What is remembered");
        var sound = Plain.Toggle("Music", Place.TopStrip(44), music);
        // The toggle only starts from the saved value; this callback is what carries a change back
        // to it. The volume slider below is tied to its setting in the same way.
        sound.Get<Toggle>().Changed = on => music.Value = on;
        panel.Add(sound);
        panel.Add(Plain.Text("Volume", Place.TopStrip(30), align: Align.Left));
        panel.Add(Plain.Slider(Place.TopStrip(36), Plain.Green, new Slider { Value = volume, Changed = value => volume.Value = value }));
        panel.Add(Told(() => "Visits to this page: " + visits));
        return panel;
    }

    /// <summary>
    /// The column layout stacks what is added, so the order of the Add calls is the order down the
    /// panel, and the title comes first.
    /// </summary>
    static SceneObject Page(Place place, string title)
    {
        var panel = Plain.Panel(place);
        panel.Add(new ColumnLayout { Padding = new Edges(28, 22, 28, 26), Spacing = 12 });
        panel.Add(Plain.Text(title, Place.TopStrip(40), 28, bold: true));
        return panel;
    }

    static SceneObject Told(Func<string> what) => new("Told", Place.TopStrip(30)) { new Label { Size = 20, Tint = Plain.Ink }, new Tells { What = what } };

    /// <summary>Looks a few times a second, in real time.</summary>
    class Tells : Component
    {
        public Func<string> What;

        /// <summary>
        /// Starting here and not in WhenStarted gets the text going again after the object has been
        /// disabled and enabled.
        /// </summary>
        protected override void WhenEnabled() => StartRoutine(Tell());

        IEnumerator<Wait> Tell()
        {
            // The loop has no end of its own; the wait hands control back between two looks. Being
            // unscaled, it keeps the text fresh during a pause.
            while (true)
            {
                Get<Label>().Text = What();
                yield return Wait.UnscaledSeconds(0.1f);
            }
        }
    }

    class Turns : Component
    {
        public Func<float> Step;

        /// <summary>
        /// At normal speed the hand moves on by 120 a second. A step of 0 leaves it where it is.
        /// </summary>
        protected override void EachFrame() => Transform.LocalRotation -= Step() * 120;
    }
}
