/*
 * Shows all skill, effect and aura templates, fifteen at a time in a grid of five by three. Shows
 * keeps the cells on the stage and the names on a canvas of their own. In each round it empties
 * the cells and builds the effects again, so that short ones are seen more than once. After three
 * rounds, or on Enter, it goes on to the next fifteen.
 */
namespace Gallery;

public class EffectsPage : GalleryPage
{
    public override string Hint => "All effects, on one and the same creature.  They change by themselves, or with Enter.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        var names = new SceneObject("Names", Place.Fill) { new Canvas { SortingLayer = "UI" } };
        canvas.Add(names);
        stage.Add(new SceneObject("Effects") { new Shows(names) });
    }

    public override void Close() => BattleGround.Close();

    class Shows(SceneObject names) : Component
    {
        const int Columns = 5, Rows = 3;
        const int Rounds = 3;
        const float CellWidth = 2.5f, CellHeight = 2.1f, RoundSeconds = 1.6f;

        static readonly Template[] all = [.. SkillTemplates.All, .. EffectTemplates.All, .. EffectTemplates.Auras];

        readonly SceneObject[] cells = new SceneObject[Columns * Rows];
        int first, round;
        /// <summary>
        /// Starts at 0, so the first frame builds the effects without waiting.
        /// </summary>
        double due;

        protected override void WhenStarted()
        {
            for (var i = 0; i < cells.Length; i++)
            {
                SceneObject.Add(cells[i] = new SceneObject("Cell"));
                cells[i].Transform.LocalPosition = PlaceOf(i);
            }
            ShowNames();
        }

        protected override void EachFrame()
        {
            var isNext = Input.WasPressed(Key.Enter);
            if (Time.Now < due && !isNext) return;
            due = Time.Now + RoundSeconds;
            // Rounds 1 to 3 show the same effects; the fourth count, after 4.8 seconds, turns the
            // page.
            if (isNext || ++round > Rounds)
            {
                round = 1;
                // With 40 templates the pages begin at 0, 15 and 30, then at 0 again.
                first = first + cells.Length < all.Length ? first + cells.Length : 0;
                ShowNames();
            }
            for (var i = 0; i < cells.Length; i++)
            {
                foreach (var old in cells[i].Children.ToArray()) World.DestroyNow(old);
                if (first + i < all.Length) cells[i].Add(new EffectCell(all[first + i]).Build());
            }
        }

        void ShowNames()
        {
            foreach (var old in names.Children.ToArray()) World.DestroyNow(old);
            // The last page may have fewer templates than cells, and those left over get no name.
            for (var i = 0; i < cells.Length && first + i < all.Length; i++)
            {
                var at = PlaceOf(i) * 100;
                names.Add(new SceneObject("Name", Place.Center(248, 26).Offset(at.X, at.Y - 88)) { new Label { Text = all[first + i].Name, Size = 20, SmallestSize = 18, MostLines = 1, Tint = Plain.Ink } });
            }
        }

        /// <summary>
        /// Row 0 is at the top, and the whole division gives the row: cell 0 is at (-5, 1.8), cell
        /// 7 at (0, -0.3), cell 14 at (5, -2.4).
        /// </summary>
        static Vector3 PlaceOf(int cell) => new((cell % Columns - (Columns - 1) / 2f) * CellWidth, ((Rows - 1) / 2f - cell / Columns) * CellHeight - 0.3f, 0);
    }
}
