/*
 * Runs a firing range: a caster and a friend face three dummies, on which single skills, actions
 * or effects are tried. WhenCreated moves the game into a battle state of its own. Set places the
 * creatures and must have run before anything is fired; Prepare runs it only when needed. Cast,
 * Start and Apply each teach the caster one skill, then enter the skill system at a different
 * depth, aiming at Enemy. EachFrame watches that last skill and brings the caster back to idle.
 */
using KOL.Vantor.Table;

namespace Gallery;

/// <summary>A caster with a friend, and dummies that let everything happen to them. Each has a sign that tells its state.</summary>
class RangeField(SceneObject signs) : Component
{
    const string Dummy = "Creature_10034";
    const int Level = 20;

    static readonly Vector3 casterAt = new(-3, -0.8f, 0), friendAt = new(-4.6f, 1.1f, 0);
    static readonly Vector3[] enemiesAt = [new(1.6f, -0.8f, 0), new(3, 1.1f, 0), new(3, -2.5f, 0)];

    Skill skill;

    public Creature Caster { get; private set; }

    /// <summary>The nearest one.</summary>
    public Creature Enemy { get; private set; }

    protected override void WhenCreated() => GameManager.Instance.Transition(new Ground());

    /// <summary>Everybody new.</summary>
    public void Set(string caster)
    {
        ObjectManager.Instance.DespawnAll();
        UnitManager.Instance.RemoveAll();
        // Dropped together with the creatures, or EachFrame would go on watching a skill of the
        // caster that was just removed.
        skill = null;
        // The array is a copy, since destroying a sign changes the children that are being walked.
        foreach (var old in signs.Children.Where(static child => child.Get<RangeSign>() is not null).ToArray()) World.DestroyNow(old);
        Caster = Put(caster, Team.Player1, casterAt);
        Put(Dummy, Team.Player1, friendAt);
        // Placed from last to first, so that the final assignment leaves Enemy at the first place,
        // (1.6, -0.8).
        foreach (var place in enemiesAt.Reverse()) Enemy = Put(Dummy, Team.Player2, place);
    }

    /// <summary>Whoever stands there stays, unless another caster is needed or somebody has fallen.</summary>
    public void Prepare(string caster)
    {
        // A dummy that is merely hurt keeps its wounds and buffs for the next shot.
        if (Caster == null || Caster.Key != caster || UnitManager.Instance.Creatures.Any(static creature => creature.IsDead())) Set(caster);
    }

    public void Cast(string key)
    {
        skill = Learn(key);
        skill.UseSkillActions(Enemy, Enemy);
    }

    /// <summary>
    /// Runs one action by itself: the skill is told its target first, then the action made from the
    /// row searches its own targets before it starts.
    /// </summary>
    public void Start(string key, TableSkillActionData row)
    {
        skill = Learn(key);
        skill.TargetExists(Enemy, Enemy);
        var action = TableClient.Client(row).Create(skill);
        action.ActionTargetSearcher.Search(Enemy, Enemy, Enemy);
        action.Start();
    }

    public void Apply(string key, TableSkillEffectData row)
    {
        skill = Learn(key);
        var effect = TableClient.Client(row).Create(skill);
        effect.EffectTargetSearcher.Search(Enemy, Enemy, Enemy);
        // Works on a copy of the targets, so a change to the searcher's list while an effect
        // starts can't break the loop.
        foreach (var target in effect.EffectTargetSearcher.Targets.ToArray()) effect.Start(Caster, target, Caster, 0);
    }

    protected override void EachFrame()
    {
        // A looping animation has no end to wait for and is left alone.
        if (skill is null || !skill.IsComplete() || Caster.GetAnimationState().Loop) return;
        if (Caster.Skeleton.Playing() is { PlayedThrough: true }) Caster.SetForceIdle();
    }

    /// <summary>The only skill that the caster knows from now on.</summary>
    Skill Learn(string key)
    {
        Caster.SkillSystem.Initialize();
        Caster.SkillSystem.AddSkill(key, 1);
        // Single throws unless exactly one skill is there, so this relies on Initialize having
        // removed the earlier ones.
        return Caster.SkillSystem.Skills.Values.SelectMany(static skills => skills).Single();
    }

    Creature Put(string key, Team team, Vector3 place)
    {
        var row = Table.Creature.Get(key);
        var info = BattleLineUps.Grown(row, Level) with { ascend = 0, skillLevels = [] };
        var creature = GameMode.Create(row.GetBaseStat(0), info, Player.Computer, team, place);
        creature.AddStatsModifier(Table.CreatureRank.GetData(info.rank).GetStatModifiers(Level));
        creature.LookAt(Vector3.Zero);
        // It does nothing by itself.
        creature.FSM.Enabled = false;
        signs.Add(new SceneObject("State", Place.Center(230, 130)) { new RangeSign(creature) });
        return creature;
    }

    /// <summary>A battle that never ends, on a stage whose minions can be called.</summary>
    class Ground() : BattleState(static state => new Mode(state))
    {
        class Mode(BattleState owner) : GameMode(owner)
        {
            /// <summary>
            /// The first stage that names a minion; Minion takes both unit and stats from it.
            /// </summary>
            static readonly TableDungeonStageData stage = Table.DungeonStage.Values.Find(static stage => !string.IsNullOrEmpty(stage.minion));

            public override (UnitInfo Info, BaseStat Stats)? Minion => (stage.GetMinionUnitInfo(), stage.MinionBaseStat);

            public override void OnEnter() => InProgress = true;

            public override void OnExit() => InProgress = false;
        }
    }
}
