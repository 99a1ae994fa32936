/*
 * Adds up the health and combat power of the two sides and sends the sums as events. OnEnter
 * collects the creatures and sends the first values, and OnChangeFormationState does so again for
 * a side that changed. Between BegindBattle and EndBattle each hit or heal sends the health anew.
 */
namespace Simulator;

/// <summary>How both sides of a simulated battle stand. Each change is told to the widgets above it.</summary>
public class BattleStatistics
{
    List<Creature> _blues = [], _reds = [];

    /// <summary>
    /// The side's health at the last Refresh that found anybody in it, not the sum of the
    /// creatures' own maximums.
    /// </summary>
    public float maxHpBlue { get; private set; }
    public float maxHpRed { get; private set; }

    public float curHpBlue => HealthOf(_blues);
    public float curHpRed => HealthOf(_reds);

    public float cpBlue => PowerOf(_blues);
    public float cpRed => PowerOf(_reds);

    public void Initialize() { }

    public void OnEnter()
    {
        _blues = UnitsOf(Team.Player1);
        _reds = UnitsOf(Team.Player2);
        Refresh();
    }

    public void OnExit() { }

    public void Release() { }

    public void Refresh()
    {
        // What is left now becomes the full value: a side at 250 of 300 shows 250 of 250
        // afterwards. An empty side keeps its former maximum.
        if (_blues.Count > 0) maxHpBlue = curHpBlue;
        if (_reds.Count > 0) maxHpRed = curHpRed;
        SendHealth();
        EventManager.Send(EventName.Simulator.OnChangeCombatPower, cpBlue, cpRed);
    }

    public void BegindBattle()
    {
        foreach (var creature in UnitManager.Instance.Creatures)
        {
            // Damage and healing share a handler because it ignores the amount and sums up the
            // health again.
            creature.OnDamageTaken += OnTakeDamage;
            creature.OnHealTaken += OnTakeDamage;
        }
    }

    public void EndBattle()
    {
        foreach (var creature in UnitManager.Instance.Creatures)
        {
            creature.OnDamageTaken -= OnTakeDamage;
            creature.OnHealTaken -= OnTakeDamage;
        }
    }

    public void OnTakeDamage(Creature target, Creature source, float damage) => SendHealth();

    /// <summary>Somebody has joined or left the side.</summary>
    public void OnChangeFormationState(Team team)
    {
        if (team == Team.Player1) _blues = UnitsOf(team);
        if (team == Team.Player2) _reds = UnitsOf(team);
        Refresh();
    }

    void SendHealth() => EventManager.Send(EventName.Simulator.OnChangeHealth, curHpBlue, maxHpBlue, curHpRed, maxHpRed);

    static List<Creature> UnitsOf(Team team) => [.. UnitManager.Instance.FindUnits(team)];

    static float HealthOf(List<Creature> side) => side.Sum(static creature => creature.healthPoint);

    static float PowerOf(List<Creature> side) => CombatPower.GetEnemyPower(side.Select(static creature => creature.Info));
}
