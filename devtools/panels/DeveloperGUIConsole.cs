/*
 * Holds the commands behind the console's buttons: moving between fields, engine speed, game time,
 * items, creatures, missions and marks on both sides. Most work is handed on to CheatSystem,
 * Console or EventManager. The marks run through one chain: a Set method reads its flag, Each
 * visits the side's creatures, and Mark gives or removes the buff. The flag must therefore be set
 * before its Set method is called.
 */
using KOL.Vantor.Table;

namespace Devtools;

/// <summary>Buttons for what is often needed while the game runs. The command GUI opens it.</summary>
public partial class DeveloperGUIConsole : Component
{
    const float FastestEngine = 30;

    public bool invinciblePlayer1, invinciblePlayer2, disarmedPlayer1, disarmedPlayer2;

    public void OnStagePrevClick() => CheatSystem.GoTo(User.Stage.FieldLevel - 1);
    public void OnStageNextClick() => CheatSystem.GoTo(User.Stage.FieldLevel + 1);

    public void OnRemoveAllClick() => EventManager.System.Send("RemoveAll");

    /// <summary>
    /// Steps stay between 0 and 30: from 0.3 a step of -0.5 ends at 0, from 29.8 a step of +0.5
    /// ends at 30. OnTimeScaleSet has no such bounds.
    /// </summary>
    public void OnTimeScaleAdd(float value) => Time.Scale = Math.Clamp(Time.Scale + value, 0, FastestEngine);
    public void OnTimeScaleSet(float value) => Time.Scale = value;

    public void AddItem(string item, string amount)
    {
        // Text that isn't a whole number in the range of int, such as "", "1.5" or "5000000000",
        // gives nothing and says nothing.
        if (!int.TryParse(amount, out var count)) return;
        CheatSystem.Grant([RewardData.Create(item, count)], SyncType.Deferred);
        NotificationBadge.NotifyAll();
    }

    public void AddTimeSpan(int sec) => CheatSystem.AddTime(sec, TimeSpan.FromSeconds(1));

    /// <summary>
    /// Reaches those that FindUnits returns at this moment. One that joins the side later stays
    /// without the mark until the switch is used again.
    /// </summary>
    public void SetPlayerInvulernable() => Each(Team.Player1, creature => Invulernable(creature, invinciblePlayer1));
    public void SetEnemyInvulernable() => Each(Team.Player2, creature => Invulernable(creature, invinciblePlayer2));
    public void SetPlayerDisarmed() => Each(Team.Player1, creature => Disarmed(creature, disarmedPlayer1));
    public void SetEnemyDisarmed() => Each(Team.Player2, creature => Disarmed(creature, disarmedPlayer2));

    public void Invulernable(Creature creature, bool enabled) => Mark(creature, BuffKey.Buff_000101, enabled);
    public void Disarmed(Creature creature, bool enabled) => Mark(creature, BuffKey.Buff_000201, enabled);

    public void SetTestEnvironment() => Console.RunCommand(nameof(CheatSystem.SetTestEnvironment));
    public void OnBeginnerClick() => CheatSystem.ResolveBeginner();
    public void OnIntermediateClick() => CheatSystem.ResolveIntermediate();

    public void OnExitClick() => World.Destroy(SceneObject);

    void AddCreature(string key)
    {
        CheatSystem.AddCreature([key], 1);
        NotificationBadge.NotifyAll();
    }

    static void Mark(Creature creature, string buff, bool enabled)
    {
        // The creature is its own source of the buff, and the endless duration leaves it to
        // RemoveBuff, with the same key, to end it.
        if (enabled) creature.TakeBuff(creature, buff, float.PositiveInfinity, 0);
        else creature.RemoveBuff(buff);
    }

    static void Each(Team team, Action<Creature> change)
    {
        // Walks a copy, so a change that adds or removes units can't upset the loop.
        foreach (var creature in UnitManager.Instance.FindUnits(team).ToArray()) change(creature);
    }
}
