/*
 * Shows the creatures of the table two to a page, one row for each creature and one figure for
 * each of its forms. Open turns Thing into a page number, and Shows builds that page when it
 * starts. Enter removes the figures and builds the next page, wrapping after the last; Space makes
 * the figures on show attack.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class CreaturesPage : GalleryPage
{
    const int RowsOnPage = 2;

    /// <summary>Creatures beside each other in two rows, each with its forms.</summary>
    static readonly TableCreatureData[][] pages = [.. Table.Creature.Values.Chunk(RowsOnPage)];

    public override string Hint => "All forms of all creatures, at their true size.  Enter: the next ones.  Space: attack.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Creatures") { new Shows { Page = Thing is null ? 0 : PageOf(Thing) } });

    public override bool Knows(string thing) => PageOf(thing) >= 0;

    /// <summary>
    /// Gives -1 when no page holds the creature. Knows relies on that, while Open uses the result
    /// as it is, so Thing has to be null or known.
    /// </summary>
    static int PageOf(string name) => Array.FindIndex(pages, page => page.Contains(Table.Creature.FindByName(name)));

    class Shows : Component
    {
        public int Page;

        protected override void WhenStarted() => Build();

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space))
                foreach (var figure in SceneObject.Children) Attack(figure.Get<Skeleton>());
            if (!Input.WasPressed(Key.Enter)) return;
            Page = (Page + 1) % pages.Length;
            // Loops over a copy because the children leave the list while the loop runs.
            foreach (var old in SceneObject.Children.ToArray()) World.DestroyNow(old);
            Build();
        }

        void Build()
        {
            for (var row = 0; row < pages[Page].Length; row++)
            {
                var forms = Table.CreatureEvo.GetDatas(pages[Page][row].Key);
                for (var i = 0; i < forms.Count; i++)
                {
                    var figure = new SceneObject(forms[i].spine) { new Skeleton { Data = Assets.Load<SkeletonData>("skeletons/" + forms[i].spine), FirstClip = "Idle" } };
                    // Spreads the forms evenly over 12.4 units around the middle: three forms
                    // stand at about -4.13, 0 and 4.13. The second row lies 3.2 lower.
                    figure.Transform.LocalPosition = new Vector3((i + 0.5f - forms.Count / 2f) * 12.4f / forms.Count, 0.1f - row * 3.2f, 0);
                    SceneObject.Add(figure);
                }
            }
        }

        static void Attack(Skeleton figure)
        {
            figure.Play("Attack");
            // Idle waits behind the attack and then loops, which brings the figure back to rest.
            figure.Queue("Idle", loop: true);
        }
    }
}
