namespace Gallery;

/// <summary>Two line-ups walk in and fight until one is defeated; then they stay to be looked at.</summary>
class BattleShow(string map, FormationData left, FormationData right) : BattleState(state => new Mode(state, map, left, right))
{
    class Mode(BattleState owner, string map, FormationData left, FormationData right) : ModeSimulation(owner, new GameSimulationStateParameter(new Dictionary<Team, FormationData> { [Team.Player1] = left, [Team.Player2] = right }))
    {
        protected override string MapName => map;

        public override IEnumerator<Wait> OnGameReady() => WalkIn();

        public override IEnumerator<Wait> OnGameEnd() { yield break; }
    }
}
