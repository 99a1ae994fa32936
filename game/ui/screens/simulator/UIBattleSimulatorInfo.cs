/*
 * Keeps health, combat power and time of a simulated battle on screen. Initialize hides the stop
 * button, resets the values and registers for events; Release unregisters. In between, simulator
 * messages update health and power, while Transition decides whether the button is visible.
 */
namespace UI;

/// <summary>Both sides of a simulated battle, its time, and a button that ends it.</summary>
public partial class UIBattleSimulatorInfo : Component, IEventListener
{
    public enum State
    {
        None = 0,
        Formation = 1,
        Battle = 2,
        End = 3,
    }

    public UISetterTotalHpBar setterHpBarBlue, setterHpBarRed;
    public UISetterTeamCombatPower setterCombatPowerBlue, setterCombatPowerRed;
    public UISetterBattleTimer setterBattleTimer;
    public ActiveToggler toggleBattleStopButton;

    public void Initialize()
    {
        toggleBattleStopButton.SetToggle(false);
        Reset();
        EventManager.UI.Add(this);
    }

    public void Release() => EventManager.UI.Remove(this);

    public void Reset()
    {
        // The bars start full, although the amount beside them is 0 until the first health
        // message.
        setterHpBarBlue.Set(1, 1);
        setterHpBarRed.Set(1, 1);
        setterCombatPowerBlue.Set(0);
        setterCombatPowerRed.Set(0);
        setterBattleTimer.Set(0);
    }

    /// <summary>
    /// Only a running battle shows the button, and a value outside the enum throws.
    /// </summary>
    public void Transition(State state) => toggleBattleStopButton.SetToggle(state switch
    {
        State.Battle => true,
        State.None or State.Formation or State.End => false,
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
    });

    public void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Simulator.OnChangeHealth && msg.InParams is EventParam<float, float, float, float> health)
        {
            // Blue's health comes first, then its maximum: 300 of 1200 fills a quarter and shows
            // 300. A maximum of 0 is replaced by 1 to avoid dividing by zero.
            setterHpBarBlue.Set(health.item1 / (health.item2 == 0 ? 1 : health.item2), health.item1);
            setterHpBarRed.Set(health.item3 / (health.item4 == 0 ? 1 : health.item4), health.item3);
        }
        else if (msg.Msg == EventName.Simulator.OnChangeCombatPower && msg.InParams is EventParam<float, float> power)
        {
            setterCombatPowerBlue.Set(power.item1);
            setterCombatPowerRed.Set(power.item2);
        }
    }

    public void OnClickStopBattle() => Simulator.Logic.Start();
}
