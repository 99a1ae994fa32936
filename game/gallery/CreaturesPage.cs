/*
 * Shows creatures side by side in their forms, a page at a time. The page puts one Shows component
 * on the stage, which builds a figure for each name of the current page as its own child. Space
 * goes through these children and lets them attack; Enter destroys them and builds the next page,
 * and after the last comes the first.
 */
namespace Gallery;

public class CreaturesPage : GalleryPage
{
    /// <summary>
    /// Each inner array is a page and each string a row, with its forms divided by single spaces. A
    /// name is also that of its file in "skeletons/", so a second space in a row would ask for a
    /// file without a name.
    /// </summary>
    static readonly string[][] pages =
    [
        ["Fernip Ferndoe Fernhart", "Cindle Cinduff Cindermane"],
        ["Mizzle Drizzfin Torrentail", "Zizzip Zizzerpent Nimbulong"],
        ["Whirlet Gustwing Galecrest", "Pipwit"],
        ["Cobbo Cobbrum Cobblord", "Grumbolder"],
        ["Plimp Sorbi Sorbelle", "Lullow Lullabell Gulpond"],
        ["Pottle Capkin Capking", "Truffo Auroryx"],
    ];

    public override string Hint => "All forms of all creatures, at their true size.  Enter: the next ones.  Space: attack.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Creatures") { new Shows() });

    class Shows : Component
    {
        int page;

        protected override void WhenStarted() => Build();

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space))
                foreach (var figure in SceneObject.Children) Attack(figure.Get<Skeleton>());
            if (!Input.WasPressed(Key.Enter)) return;
            page = (page + 1) % pages.Length;
            // Goes through a copy, since destroying a child changes the list. They have to be gone
            // before Build, or Space would find old and new ones together.
            foreach (var old in SceneObject.Children.ToArray()) World.DestroyNow(old);
            Build();
        }

        void Build()
        {
            for (var row = 0; row < pages[page].Length; row++)
            {
                var forms = pages[page][row].Split(' ');
                for (var i = 0; i < forms.Length; i++)
                {
                    var figure = new SceneObject(forms[i]) { new Skeleton { Data = Assets.Load<SkeletonData>("skeletons/" + forms[i]), FirstClip = "Idle" } };
                    // Shares a width of 12.4 evenly and centres the row: three forms stand at
                    // -4.13, 0 and 4.13, two at -3.1 and 3.1, a single one at 0. Dividing by 2f
                    // matters, as 3 / 2 in whole numbers would move the row aside. The second row
                    // stands 3.2 lower, at -3.1.
                    figure.Transform.LocalPosition = new Vector3((i + 0.5f - forms.Length / 2f) * 12.4f / forms.Length, 0.1f - row * 3.2f, 0);
                    SceneObject.Add(figure);
                }
            }
        }

        static void Attack(Skeleton figure)
        {
            figure.Play("Attack");
            // Waits for the attack to end; without it the figure wouldn't return to idling.
            figure.Queue("Idle", loop: true);
        }
    }
}
