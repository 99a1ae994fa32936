/*
 * Shows twelve ways in which icons can fly to a box, one for each button. Open turns each entry of
 * kinds into a button and a template whose icon carries that entry's steps, and hands both to a
 * SequenceObjectDemo, which does the spawning when a button is clicked. The order of a step gives
 * its place in the chain: Then sets it, and steps without it stay at the default.
 */
using Vantor;

namespace Gallery;

public class FlightsPage : GalleryPage
{
    /// <summary>
    /// Steps is a function because steps are added to an icon as components, so each icon that is
    /// built needs new ones. HasTrail also reaches the demo as IsVolley, so the icons with trails
    /// are the ones sent in quick succession.
    /// </summary>
    static readonly (string Name, Func<SequenceStep[]> Steps, bool HasTrail)[] kinds =
    [
        ("Straight", static () => [new SequenceMoveStraight { duration = 0.6f }], false),
        ("And growing", static () => [new SequenceMoveStraight { duration = 0.6f }, new SequenceScale { duration = 0.6f }], false),
        ("Spread, straight", static () => [Spread(), Then(new SequenceMoveStraight { duration = 0.5f }, 1)], false),
        ("Curve", static () => [new SequenceMoveCurve { duration = 0.8f, isRandomCurveDirection = false }], false),
        ("Either side", static () => [new SequenceMoveCurve { duration = 0.8f }], false),
        ("Spread, curve", static () => [Spread(), Then(new SequenceMoveCurve { duration = 0.7f }, 1)], false),
        ("Jump, straight", static () => [Jump(0), Then(new SequenceMoveStraight { duration = 0.5f }, 1)], false),
        ("Jump, curve", static () => [Jump(0), Then(new SequenceMoveCurve { duration = 0.7f }, 1)], false),
        ("Three jumps", static () => [Jump(0), Jump(1), Jump(2), Then(new SequenceMoveCurve { duration = 0.7f }, 3)], false),
        ("Own chain", static () => [Spread(), Then(new SequenceDelay { duration = 0.4f }, 1), Then(new SequenceMoveStraight { duration = 0.6f, ease = EaseType.InBack }, 2)], false),
        ("Volley", static () => [Spread(), Then(new SequenceMoveCurve { duration = 0.7f, ease = EaseType.InQuad }, 1)], true),
        ("Jumping volley", static () => [Jump(0), Then(new SequenceMoveCurve { duration = 0.7f, ease = EaseType.InQuad }, 1)], true),
    ];

    public override string Hint => "Each button lets ten icons fly to the box in its own way.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var box = new SceneObject("Box", Place.Center(110, 110)) { new Image { Sprite = Plain.Art("Icon_DrinkChest"), KeepsShape = true } };
        var sky = new SceneObject("Icons", Place.Fill);
        var demo = new SequenceObjectDemo { target = box.Transform, holder = sky.Transform, flights = new (Button, Template, bool)[kinds.Length] };
        for (var i = 0; i < kinds.Length; i++)
        {
            // A local of the loop body, so that each template's function keeps its own kind; the
            // loop variable would be shared by all of them.
            var kind = kinds[i];
            // Even entries stand left, odd ones right, and each pair is 88 lower: entry 5 lies at
            // x 480, y 190 - 2 * 88 = 14.
            var button = Plain.Button(kind.Name, Place.Center(240, 64).Offset(i % 2 == 0 ? -480 : 480, 190 - i / 2 * 88), i % 2 == 0 ? Plain.Orange : Plain.Green).Named(kind.Name);
            canvas.Add(button);
            demo.flights[i] = (button.Get<Button>(), new Template(kind.Name, () => Icon(kind.Steps(), kind.HasTrail)), kind.HasTrail);
        }
        // Added last, when all flights are filled in, since the demo reaches for every button as
        // soon as it is enabled.
        canvas.Add([box, sky, new SceneObject("Demo") { demo }]);
    }

    static SceneObject Icon(SequenceStep[] steps, bool hasTrail)
    {
        var icon = new SceneObject("Icon", Place.Center(44, 44))
        {
            new Vantor.SequenceObject(),
            new Sequencer(),
            new SpriteRenderer { Sprite = Plain.Art("Currency_Gold"), Size = new Vector2(44) },
        };
        foreach (var step in steps) icon.Add(step);
        // The end colour is the start colour with an alpha of zero, so the trail fades without
        // changing its hue.
        if (hasTrail) icon.Add(new TrailRenderer { StartWidth = 0.3f, StartColor = Color.Hex("#ffd166"), EndColor = Color.Hex("#ffd16600"), Lasts = 0.3f, SortingOrder = -1 });
        return icon;
    }

    static SequenceSpread Spread() => new() { duration = 0.3f, ease = EaseType.OutQuad };

    static SequenceJump Jump(int order) => new() { order = order, duration = 0.45f, jumpPowerX = 1, jumpPowerY = 2, floorHeight = -0.4f };

    /// <summary>
    /// Returns the step in its own type, so that it can be ordered inside the list where it is
    /// made.
    /// </summary>
    static T Then<T>(T step, int order) where T : SequenceStep
    {
        step.order = order;
        return step;
    }
}
