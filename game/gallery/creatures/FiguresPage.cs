/*
 * Puts three of the game's own components on show: a figure driven by a chain of animations, one
 * with a moving fill phase, and a row fed with creatures from the table. Open creates the
 * components first, links them to their parts while it builds the tree, and only then gives them
 * something to show.
 */
namespace Gallery;

public class FiguresPage : GalleryPage
{
    public override string Hint => "A figure that leaps and then rests, one that somebody fills with colour, and a row of whom one is weak against.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        GameParts.PrepareData();
        var leaping = new UISetterSkeleton();
        var filled = new SkeletonFillAnimator();
        var weakness = new UISetterWeakness();
        // The out arguments write the new skeleton, icon, toggler and elements into the
        // components' fields, so the calls to Set have to wait until this tree is built.
        canvas.Add(
        [
            new SceneObject("Leaping", Place.Center(0, 0).Offset(-280, -40)) { leaping, new Skeleton { Clock = SkeletonClock.Unscaled }.As(out leaping.skeleton) },
            new SceneObject("Filled", Place.Center(0, 0).Offset(280, -40)) { new Skeleton { Data = Figure("Fernip"), FirstClip = "Idle", Clock = SkeletonClock.Unscaled }, filled },
            new SceneObject("Weakness", Place.Bottom(620, 130).Offset(0, 50))
            {
                weakness,
                new RowLayout { Spacing = 14, Align = Align.Center },
                Look.Icon(Place.Left(60, 60), "MarkDown").As(out weakness.imgWeakElemental).ShownBy(out weakness.weakToggler),
                Look.Elements(4, out weakness.uiElements),
            },
        ]);
        // The attack plays once, and the looping idle is lined up behind it.
        leaping.Set(Figure("Cindle")).SetAnimation("Attack", false).AddAnimation("Idle", true, 0);
        // Runs the phase from 0 to 1 in a second, back again, and so on without end.
        Tween.Value(0, 1, 1, filled.SetFillPhase).ThereAndBack().Forever().On(filled);
        weakness.Set([.. Table.Creature.Values.Take(3)]);
        weakness.Toggle(true);
    }

    static SkeletonData Figure(string name) => Assets.Load<SkeletonData>(name);
}
