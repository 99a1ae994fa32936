/*
 * Lets the user browse the tables of skills, actions, skill objects, effects and buffs and fire
 * the chosen row at the dummies. Open sets up the battle ground, a canvas for the signs and a
 * Chooser, which owns the RangeField. Keys change the chosen kind or row through Choose, and Fire
 * readies the field for the row's caster before the shot runs.
 */
namespace Gallery;

public class RangePage : GalleryPage
{
    public override string Hint => "Left, Right: skills, actions, objects, effects, buffs.  Up, Down: which one (with Shift ten further).  Space: fire.  R: new dummies.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        var signs = new SceneObject("Signs", Place.Fill) { new Canvas { SortingLayer = "UI" } };
        canvas.Add(signs);
        stage.Add(new SceneObject("Range") { new Chooser(signs, Thing) });
    }

    /// <summary>
    /// Find answers -1 as the shot when no row matches.
    /// </summary>
    public override bool Knows(string thing) => Chooser.Find(thing).Shot >= 0;

    public override void Close() => BattleGround.Close();

    /// <summary>Steps through all rows that can be fired.</summary>
    class Chooser(SceneObject signs, string thing) : Component
    {
        const int Leap = 10;

        static readonly (string Name, RangeShot[] Shots)[] kinds =
        [
            ("Skills", RangeShot.Skills()), ("Actions", RangeShot.Actions()), ("Skill objects", RangeShot.Objects()), ("Effects", RangeShot.Effects()), ("Buffs", RangeShot.Buffs()),
        ];

        /// <summary>
        /// One remembered row for each kind, so going back to a kind finds the row last chosen
        /// there.
        /// </summary>
        readonly int[] chosen = new int[kinds.Length];
        int kind;
        Label title;
        RangeField field;

        RangeShot Shot => kinds[kind].Shots[chosen[kind]];

        /// <summary>By its key or its name.</summary>
        public static (int Kind, int Shot) Find(string thing)
        {
            // Names are parts joined by two spaces, so the thing must equal a whole part, in upper
            // or lower case.
            for (var i = 0; i < kinds.Length; i++)
                if (Array.FindIndex(kinds[i].Shots, shot => shot.Name.Split("  ").Contains(thing, StringComparer.OrdinalIgnoreCase)) is var found and >= 0) return (i, found);
            return (0, -1);
        }

        protected override void WhenStarted()
        {
            if (thing is not null)
            {
                (kind, var shot) = Find(thing);
                chosen[kind] = shot;
            }
            signs.Add(Look.Outlined(Place.BottomStrip(36).Offset(0, 14), size: 26).As(out title));
            field = new RangeField(signs);
            SceneObject.Add(new SceneObject("Field") { field });
            Choose();
            Fire();
        }

        protected override void EachFrame()
        {
            var step = Input.IsDown(Key.Shift) ? Leap : 1;
            if (Input.WasPressed(Key.Right)) Choose(kindStep: 1);
            if (Input.WasPressed(Key.Left)) Choose(kindStep: -1);
            if (Input.WasPressed(Key.Down)) Choose(step);
            if (Input.WasPressed(Key.Up)) Choose(-step);
            if (Input.WasPressed(Key.Space)) Fire();
            // Replaces the creatures without firing.
            if (Input.WasPressed(Key.R)) field.Set(Shot.Caster);
        }

        void Choose(int step = 0, int kindStep = 0)
        {
            kind = (kind + kindStep + kinds.Length) % kinds.Length;
            var shots = kinds[kind].Shots;
            // The step is cut to the table's length first, so a leap can exceed a short table:
            // with 4 rows, row 1 and step -10 give (1 - 2 + 4) % 4 = 3.
            chosen[kind] = (chosen[kind] + step % shots.Length + shots.Length) % shots.Length;
            title.Text = $"{kinds[kind].Name}  {chosen[kind] + 1} / {shots.Length}   {Shot.Name}";
        }

        void Fire()
        {
            // Comes first, because shots use the field's Caster and Enemy directly.
            field.Prepare(Shot.Caster);
            Shot.Fire(field);
        }
    }
}
