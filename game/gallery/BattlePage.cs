/*
 * Lets one watch simulated battles and repeat or vary them by key. Open prepares the battle
 * ground, a line of news and the Fights component, which begins the first fight when it starts.
 * After that each frame reads the keys and renews the news. Seed, map and the swapped sides are
 * kept between fights, and Begin makes each new BattleShow from them; Close takes the battle
 * ground down.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class BattlePage : GalleryPage
{
    public override string Hint => "Space: pause.  1, 2: speed.  S: sides change places.  R: the same fight again.  N: another one.  M: another place.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        var news = Look.Outlined(Place.BottomStrip(40).Offset(0, 12), size: 26).As(out Label label);
        canvas.Add(new SceneObject("News", Place.Fill) { new Canvas { SortingLayer = "UI" }, news });
        stage.Add(new SceneObject("Fights") { new Fights(label) });
    }

    public override void Close() => BattleGround.Close();

    class Fights(Label news) : Component
    {
        static readonly string[] maps = ["Map_Battle_Green", "Map_Battle_Pond", "Map_Battle_Wood", "Map_Battle_Hill", "Map_Dungeon_Grotto"];

        int seed = 1, map;
        bool areSwapped;
        BattleShow fight;

        /// <summary>
        /// Sets the fight that EachFrame reads for the news.
        /// </summary>
        protected override void WhenStarted() => Begin();

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space)) Time.Scale = Time.Scale == 0 ? 1 : 0;
            if (Input.WasPressed(Key.D1)) App.TimeScale = 1;
            if (Input.WasPressed(Key.D2)) App.TimeScale = 2;
            // The argument is worked out before the call, so the field has already changed when
            // Begin reads it. Begin ignores the value itself; the same goes for N and M.
            if (Input.WasPressed(Key.S)) Begin(areSwapped = !areSwapped);
            if (Input.WasPressed(Key.R)) Begin();
            if (Input.WasPressed(Key.N)) Begin(++seed);
            // After the last of the five maps, (4 + 1) % 5 leads back to 0.
            if (Input.WasPressed(Key.M)) Begin(map = (map + 1) % maps.Length);
            news.Text = Time.Scale == 0 ? "Paused" : !fight.IsOver ? "" : fight.Winner == Team.Player1 ? "The left side has won." : "The right side has won.";
        }

        void Begin(object changed = null)
        {
            // Kept and set again after the transition, so that a new fight runs at the speed the
            // viewer chose.
            var speed = App.TimeScale;
            // Both sources of chance are seeded before the line-ups are drawn, so the same seed
            // draws the same ones. A draw placed before this would break the repeat on R.
            UtilRandom.Seed = seed;
            RandomSource.Global.Seed((ulong)seed);
            var (left, right) = (BattleLineUps.Draw(), BattleLineUps.Draw());
            // Swapped after drawing, so that the same two line-ups change sides instead of new
            // ones coming.
            if (areSwapped) (left, right) = (right, left);
            GameManager.Instance.Transition(fight = new BattleShow(maps[map], left, right));
            App.TimeScale = speed;
        }
    }
}
