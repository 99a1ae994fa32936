/*
 * Runs a battle between two given line-ups on a given map, without a player's part in it.
 * BattleShow hands its base a function that makes the inner Mode, and Mode adds to the simulation
 * a walk-in, a tamer for each side and a flag for the end. Whoever started the fight asks IsOver
 * first and then Winner.
 */
using KOL.Vantor.Table;

namespace Gallery;

/// <summary>Two line-ups walk in and fight until one is defeated; then they stay to be looked at.</summary>
class BattleShow(string map, FormationData left, FormationData right) : BattleState(state => new Mode(state, map, left, right))
{
    /// <summary>
    /// The cast holds because the function given to the base makes a Mode; it needs the mode to
    /// exist already.
    /// </summary>
    public bool IsOver => ((Mode)GameMode).IsOver;

    public Team Winner => ((Mode)GameMode).GetMatchWinner();

    class Mode(BattleState owner, string map, FormationData left, FormationData right) : ModeSimulation(owner, new GameSimulationStateParameter(new Dictionary<Team, FormationData> { [Team.Player1] = left, [Team.Player2] = right }))
    {
        public bool IsOver { get; private set; }

        protected override string MapName => map;

        public override IEnumerator<Wait> OnGameReady() => WalkIn();

        // Sets the flag and ends at once without waiting, adding no steps of its own after the
        // fight.
        public override IEnumerator<Wait> OnGameEnd()
        {
            IsOver = true;
            yield break;
        }

        protected override void CreatePlayer()
        {
            base.CreatePlayer();
            CreateTamer("Npc_10001", Player.User, Team.Player1, Table.Npc.Get("Npc_10001").Skins);
        }

        protected override void CreateEnemy()
        {
            base.CreateEnemy();
            // Same tamer as on the other side, but in the skins of "Npc_10050", so that the two
            // can be told apart.
            CreateTamer("Npc_10001", Player.Computer, Team.Player2, Table.Npc.Get("Npc_10050").Skins);
        }
    }
}
