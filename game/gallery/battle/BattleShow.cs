/*
 * Runs a simulated battle between two given line-ups on a given map. BattleShow is the state that
 * the GameManager enters, and it passes a factory to its base that makes the Mode. Mode brings the
 * tamers, the announcements of skills and the end of the fight, and BattleShow reads the result
 * back from it.
 */
namespace Gallery;

/// <summary>Two line-ups walk in and fight until one is defeated; then they stay to be looked at.</summary>
class BattleShow(string map, FormationData left, FormationData right) : BattleState(state => new Mode(state, map, left, right))
{
    /// <summary>
    /// The cast holds because the factory above makes a Mode; there has to be a GameMode by the
    /// time this is read.
    /// </summary>
    public bool IsOver => ((Mode)GameMode).IsOver;

    public Team Winner => ((Mode)GameMode).GetMatchWinner();

    class Mode(BattleState owner, string map, FormationData left, FormationData right) : ModeSimulation(owner, new GameSimulationStateParameter(new Dictionary<Team, FormationData> { [Team.Player1] = left, [Team.Player2] = right }))
    {
        public bool IsOver { get; private set; }

        protected override string MapName => map;

        public override void OnEnter()
        {
            base.OnEnter();
            // Pairs with the Remove in OnExit; without that, a mode that is over would still get
            // events.
            EventManager.Game.Add(this);
        }

        public override void OnExit()
        {
            base.OnExit();
            EventManager.Game.Remove(this);
        }

        /// <summary>There is no cut-in here, so each cast is announced over the caster.</summary>
        public override void OnEvent(EventMessage msg)
        {
            if (msg.Msg != EventName.Battle.ShowSkillActivation || !msg.InParams.TryCast(out Creature caster, out Skill skill)) return;
            Effect.SkillEffect("Effect_Common_SkillActivation", caster.SocketBody);
            FloatingText.Skill(caster, Localize.Get(skill.Data.name), skill.Data.icon);
        }

        public override IEnumerator<Wait> OnGameReady()
        {
            UnitManager.Instance.ResetTalkCooldown();
            UnitManager.Instance.Talk(UnitManager.Instance.LocalPlayer);
            return WalkIn();
        }

        public override IEnumerator<Wait> OnGameEnd()
        {
            // The body of an iterator runs only when it is stepped, so the flag is set then and
            // not at the call.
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
            // Same tamer as on the left, but with the skins of another one, so the two can be told
            // apart.
            CreateTamer("Npc_10001", Player.Computer, Team.Player2, Table.Npc.Get("Npc_10050").Skins);
        }
    }
}
