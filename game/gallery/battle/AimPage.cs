/*
 * Sets a tamer against three creatures to show how its target is marked. Open prepares the battle
 * scene first, because Aims creates its units when it starts. After that Aims writes the chosen
 * target to the tamer in each frame, and the keys change only which opponent that is and whether
 * it also counts as the nearest.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class AimPage : GalleryPage
{
    public override string Hint => "A ring marks whom the tamer aims at.  Enter: the next one.  Space: the nearest opponent, or the one that is chased.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        BattleGround.Open(stage, canvas);
        stage.Add(new SceneObject("Aims") { new Aims() });
    }

    public override void Close() => BattleGround.Close();

    class Aims : Component
    {
        readonly List<Creature> opponents = [];
        Tamer tamer;
        int aimed;
        bool isChased;

        protected override void WhenStarted()
        {
            tamer = GameMode.CreateTamer(NpcKey.Npc_10001, Player.User, Team.Player1, new Vector3(-4, -1.2f, 0), Table.Npc.Get(NpcKey.Npc_10001).Skins);
            foreach (var slot in BattleLineUps.Draw(level: 1).SlotList.Take(3)) opponents.Add(Opponent(slot));
            foreach (var opponent in opponents) opponent.LookAt(tamer);
        }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter)) aimed++;
            if (Input.WasPressed(Key.Space)) isChased = !isChased;
            // aimed only grows, and the remainder brings it back: with three opponents, 3 means
            // the first again.
            var target = opponents[aimed % opponents.Count];
            tamer.ChasingTarget = target;
            // ChasingTarget is set in both cases; clearing the nearest opponent leaves it as the
            // one target.
            tamer.NearestOpponent = isChased ? null : target;
        }

        /// <summary>
        /// Slots 0, 1 and 2 stand at x = -1, 1.6 and 4.2, to the right of the tamer.
        /// </summary>
        static Creature Opponent(SlotInfo slot) => GameMode.Create(Table.Creature.Get(slot.unitInfo.key).GetBaseStat(slot.unitInfo.ascend),
            slot.unitInfo, Player.Computer, Team.Player2, new Vector3(slot.slotIndex * 2.6f - 1, -1.2f, 0));
    }
}
