/*
 * Shows the combat power of the blue team on the left and of the red team on the right. Layout
 * creates both setters, so it must run before Initialize, which sets them to 0 and registers for
 * events. Each combat power message then replaces both numbers, until Release unregisters.
 */
namespace UI;

/// <summary>How strong both teams are.</summary>
public class UIBattleCombatPower : Component, IWidget, IEventListener
{
    public UISetterTeamCombatPower setterCombatPowerBlue, setterCombatPowerRed;

    public SceneObject Layout() => new(nameof(UIBattleCombatPower), Place.TopStrip(36))
    {
        this,
        Power(Align.Left, out setterCombatPowerBlue),
        Power(Align.Right, out setterCombatPowerRed),
    };

    public void Initialize()
    {
        Reset();
        EventManager.UI.Add(this);
    }

    public void Release() => EventManager.UI.Remove(this);

    public void Reset() => Set(0, 0);

    public void OnEvent(EventMessage msg)
    {
        // Parameters that can't be cast to two floats change nothing.
        if (msg.Msg == EventName.Simulator.OnChangeCombatPower && msg.InParams.TryCast(out float blue, out float red)) Set(blue, red);
    }

    void Set(float blue, float red)
    {
        setterCombatPowerBlue.Set(blue);
        setterCombatPowerRed.Set(red);
    }

    static SceneObject Power(Align side, out UISetterTeamCombatPower power) => new("Power", Place.Fill.Inset(12, 0))
    {
        (power = new UISetterTeamCombatPower()),
        Look.Number(Place.Fill, align: side).As(out power.txtCp),
    };
}
