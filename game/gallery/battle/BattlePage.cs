/*
 * Plays a whole fight between two line-ups, given by a seed or by names. Open sets up the battle
 * scene and then calls Begin, which picks teams and ground and hands a BattleShow to the
 * GameManager. Keys changes the page's fields and restarts the gallery show, and the next Begin
 * reads them. Speed and pause act on the running fight at once.
 */
namespace Gallery;

public class BattlePage : GalleryPage
{
    static readonly string[] maps = ["Map_Battle_Green", "Map_Battle_Pond", "Map_Battle_Wood", "Map_Battle_Hill", "Map_Dungeon_Grotto"];

    // What the next fight begins with.
    int seed = 1, map, speed = 1;
    bool areSwapped;

    public override string Hint => "Space: pause.  1, 2: speed.  S: sides change places.  R: the same fight again.  N: another one.  M: another place.";

    /// <summary>The number of a fight, or two teams: "Fernip,Cindle Plimp,Truffo".</summary>
    public override bool Knows(string thing) => int.TryParse(thing, out _) || (thing.Split(' ') is { Length: 2 } teams && Array.TrueForAll(teams, BattleLineUps.Knows));

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        if (int.TryParse(Thing, out var number)) seed = number;
        BattleGround.Open(stage, canvas);
        canvas.Add(new SceneObject("News", Place.Fill) { new Canvas { SortingLayer = "UI" }, Look.Outlined(Place.BottomStrip(40).Offset(0, 12), size: 26).As(out Label news) });
        stage.Add(new SceneObject("Keys") { new Keys(this, Begin(), news) });
    }

    public override void Close() => BattleGround.Close();

    BattleShow Begin()
    {
        // Both generators are seeded before the teams are drawn, so that the same number brings
        // the same fight.
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        // Without two names split by a space, both teams are drawn, the second from where the
        // first left the random sequence.
        var (left, right) = Thing?.Split(' ') is [var one, var other] ? (BattleLineUps.Of(one), BattleLineUps.Of(other)) : (BattleLineUps.Draw(), BattleLineUps.Draw());
        // Map 0 counts as no choice, so a boss on the right side gets its lair; any other index
        // overrules that.
        var ground = map == 0 && LairOf(right) is { } lair ? lair : maps[map];
        var fight = areSwapped ? new BattleShow(ground, right, left) : new BattleShow(ground, left, right);
        GameManager.Instance.Transition(fight);
        App.TimeScale = speed;
        return fight;
    }

    /// <summary>Bosses fight at home.</summary>
    static string LairOf(FormationData team) => Table.DungeonStage.Values.Find(stage => team.SlotList.Any(slot => slot.unitInfo.key == stage.boss))?.mapPrefab;

    class Keys(BattlePage page, BattleShow fight, Label news) : Component
    {
        static readonly Key[] again = [Key.S, Key.R, Key.N, Key.M];

        protected override void EachFrame()
        {
            // Pausing uses Time.Scale and leaves App.TimeScale alone, so the chosen speed is still
            // there afterwards.
            if (Input.WasPressed(Key.Space)) Time.Scale = Time.Scale == 0 ? 1 : 0;
            if (Input.WasPressed(Key.D1)) App.TimeScale = page.speed = 1;
            if (Input.WasPressed(Key.D2)) App.TimeScale = page.speed = 2;
            if (Input.WasPressed(Key.S)) page.areSwapped = !page.areSwapped;
            if (Input.WasPressed(Key.N)) page.seed++;
            if (Input.WasPressed(Key.M)) page.map = (page.map + 1) % maps.Length;
            // Comes after the lines that change the page's fields. R needs no line of its own, as
            // it restarts with nothing changed.
            if (Array.Exists(again, Input.WasPressed)) World.Find<GalleryShow>().Restart();
            news.Text = Time.Scale == 0 ? "Paused" : !fight.IsOver ? "" : fight.Winner == Team.Player1 ? "The left side has won." : "The right side has won.";
        }
    }
}
