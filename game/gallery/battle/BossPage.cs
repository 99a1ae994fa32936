/*
 * Shows the boss widgets on a unit of a running fight. Open starts a BattleShow and then adds a
 * Board to the canvas. When it starts, Board takes the first unit of the second team, whether or
 * not it is a boss, and binds the widgets for energy, ice and skills to it.
 */
namespace Gallery;

public class BossPage : GalleryPage
{
    public override string Hint => "What the screen says about a boss: its skills with the next one marked, its energy, the ice around it.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        // Set after BattleGround.Open, which initialises the generator, and before the draws, so
        // that the same teams come each time.
        UtilRandom.Seed = 3;
        GameManager.Instance.Transition(new BattleShow("Map_Battle_Hill", BattleLineUps.Draw(), BattleLineUps.Draw()));
        canvas.Add(new SceneObject("Boss", Place.BottomStrip(110)) { new Canvas { SortingLayer = "UI" }, new Board() });
    }

    public override void Close() => BattleGround.Close();

    /// <summary>Follows the first enemy.</summary>
    class Board : Component
    {
        readonly UISkillCost energy = new();
        readonly UIIceshieldCount ice = new();

        protected override void WhenStarted()
        {
            // Needs the enemy team to exist already, which is why the fight begins before the
            // board is added.
            var boss = UnitManager.Instance.FindUnits(Team.Player2)[0];
            SceneObject.Add(new SceneObject("Energy", Place.Center(0, 0).Offset(-260, 0)) { energy.Layout() });
            energy.Initialize(boss);
            SceneObject.Add(new SceneObject("Ice", Place.Center(0, 0).Offset(-140, 0)) { ice.Layout() });
            ice.Initialize(boss);
            // Gives the ice widget a count to show.
            boss.IceshieldCount = 3;

            var skills = new SceneObject("Skills", Place.Center(360, 70).Offset(120, 0)) { new RowLayout { Spacing = 18 } };
            SceneObject.Add(skills);
            foreach (var skill in boss.SkillSystem.ActiveSkills.Concat(boss.SkillSystem.PassiveSkills))
            {
                var element = new UIBossSkillElement();
                skills.Add(element.Layout());
                element.Initialize(skill);
            }
        }

        protected override void EachFrame()
        {
            // Energy is read anew in each frame, as long as the widget has a creature.
            if (energy.Creature != null) energy.UpdateCostAmount();
        }
    }
}
