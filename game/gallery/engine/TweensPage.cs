/*
 * Draws each easing as a small graph with a dot running along it, and below them shows a repeated
 * punch, a row of hopping coins and a text that types itself. Open fills the grid through Cell,
 * which takes any function from time to progress, so built-in easings and a custom curve are
 * handled alike. The motions are endless tweens set up once while the objects are built, and On
 * names the object each belongs to; no component here runs per frame.
 */
namespace Gallery;

public class TweensPage : GalleryPage
{
    const float Width = 96, Height = 46;

    static readonly Color ink = Color.Hex("#33402a"), line = Color.Hex("#8fb26a");
    static readonly string[] colors = ["#ff7b54", "#ffb52e", "#4ecdc4", "#ff6b9d", "#7b8cff", "#a06cd5", "#3fa34d", "#f25f5c"];

    public override string Hint => "Every easing: how far a motion has come over its time. Below: punches, a sequence and typed text.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var shapes = Enum.GetValues<Ease>();
        for (var i = 0; i < shapes.Length; i++)
        {
            var shape = shapes[i];
            canvas.Add(Cell(i, shape.ToString(), t => shape.At(t)));
        }
        // Takes the index after the last easing, so it lands in the next free cell. Its second
        // point lies at 1.2, which takes the line above the usual top.
        canvas.Add(Cell(shapes.Length, "own curve", new Curve((0, 0), (0.3f, 1.2f), (0.6f, 0.4f), (1, 1)).At));

        canvas.Add(Punched(Place.Bottom(200, 100).Offset(-480, 40)));
        canvas.Add(Sequence(Place.Bottom(300, 100).Offset(-200, 40)));
        canvas.Add(Typed(Place.Bottom(540, 100).Offset(330, 40)));
    }

    static SceneObject Cell(int index, string name, Func<float, float> way)
    {
        // Index 0 has the first colour to itself, then three cells in a row share one: 1 to 3 the
        // second, 4 to 6 the third. After eight colours it starts over.
        var color = Color.Hex(colors[(index + 2) / 3 % colors.Length]);
        var curve = new LineRenderer { Local = true, StartWidth = 3, EndWidth = 3, StartColor = line, EndColor = line, Round = true };
        for (var i = 0; i <= 80; i++) curve.Points.Add(At(i / 80f));
        var dot = new SceneObject("Dot", Place.Center(18, 18)) { new ShapeRenderer { Fill = color, Outline = ink, OutlineWidth = 3 } };
        // The dot arrives at four fifths of the 1.8 seconds and rests at the end for the remaining
        // 0.36. The tween is linear because At already applies the easing; another one here would
        // bend the motion away from the drawn line.
        Tween.Value(0, 1, 1.8f, t => dot.Transform.LocalPosition = At(MathF.Min(t * 1.25f, 1))).Ease(Ease.Linear).Forever().On(dot);
        // Eight cells to a row, centred around 3.5. Index 9 is column 1 of row 1, at x -380 and y
        // -204. The division must stay one of whole numbers, or the rows would slope.
        return new SceneObject(name, Place.Top(150, 104).Offset((index % 8 - 3.5f) * 152, -92 - index / 8 * 112))
        {
            new SceneObject("Curve", Place.Center(Width, Height).Offset(0, 14)) { curve, dot },
            new SceneObject("Name", Place.BottomStrip(24)) { new Label { Text = name, Size = 18, Tint = ink, Wraps = false } },
        };

        // Centres the graph on its object: progress 0 lies at y -23 and 1 at 23. An easing that
        // overshoots leaves this box, as 1.2 does at about 32.
        Vector3 At(float t) => new((t - 0.5f) * Width, (way(t) - 0.5f) * Height, 0);
    }

    static SceneObject Punched(Place place)
    {
        var badge = new SceneObject("Punched", place)
        {
            new ShapeRenderer { Fill = Color.Hex("#ff7b54"), Outline = ink, OutlineWidth = 5 },
            new SceneObject("Text", Place.Fill) { new Label { Text = "Punch!", Size = 32, Bold = true, Outline = ink } },
        };
        // The pause is part of the sequence, so it comes back between any two punches.
        Tween.Sequence().Then(badge.Transform.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.4f)).Wait(1).Forever().On(badge);
        return badge;
    }

    /// <summary>Three coins pop up, hop to the other side and fade, again and again.</summary>
    static SceneObject Sequence(Place place)
    {
        var floor = new SceneObject("Sequence", place);
        for (var i = 0; i < 3; i++)
        {
            // Starts unseen, because the second and third coins wait before their fade-in begins.
            var group = new CanvasGroup { Alpha = 0 };
            var coin = new SceneObject("Coin", Place.Center(46, 46).Offset(-110, 0)) { group, new ShapeRenderer { Fill = Color.Hex("#ffd166"), Outline = ink, OutlineWidth = 4 } };
            floor.Add(coin);
            // Each coin starts 0.15 seconds after the one before and waits that much less at the
            // end. Every round thus lasts 2.35 seconds for all three, and they stay in step
            // however often they repeat. A change to one wait needs the same change in the other.
            Tween.Sequence()
                .Wait(i * 0.15f)
                .Then(coin.Transform.ScaleTo(1, 0.35f).From(Vector3.Zero).Ease(Ease.OutBack)).With(group.FadeTo(1, 0.1f).From(0))
                .Then(coin.RectTransform.SlideTo(new Vector2(110, 0), 0.8f).Ease(Ease.InOutBack))
                .Then(group.FadeTo(0, 0.3f))
                .Wait(0.9f - i * 0.15f)
                .Forever().On(coin);
        }
        return floor;
    }

    static SceneObject Typed(Place place)
    {
        var label = new Label { Size = 24, Tint = ink, Align = Align.Left };
        // Both texts are typed into the same label, so the second replaces the first. The waits
        // leave each finished text standing for 1.2 seconds.
        Tween.Sequence()
            .Then(label.TypeTo("“Look! <b><color=#d1495b>Something</color></b> moved in the grass …\n풀숲에서 <b>무언가</b>가 움직였어!”", 2.2f))
            .Wait(1.2f)
            .Then(label.TypeTo("Combat power: <b><color=#2a7f62>48,213,907</color></b>", 1, Scramble.Digits))
            .Wait(1.2f)
            .Forever().On(label);
        return new SceneObject("Typed", place) { new Image { Sprite = Assets.Load<Sprite>("Panel") }, new SceneObject("Text", Place.Fill.Inset(24, 10, 24, 12)) { label } };
    }
}
