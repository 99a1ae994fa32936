/*
 * Builds the battle display: health and combat power for each team, the passed time and the button
 * to give up. Side creates the setters and hands them to the fields that Initialize, Reset and
 * OnEvent use, so Layout must run before those.
 */
namespace UI;

public partial class UIBattleSimulatorInfo : IWidget
{
    public SceneObject Layout()
    {
        var stop = Look.QuietButton(Place.Bottom(180, 62).Offset(0, 20), LocalizeKey.Localize_Common_Giveup, OnClickStopBattle).Named("Stop");
        return new SceneObject(nameof(UIBattleSimulatorInfo), Place.Fill)
        {
            this,
            Side("Blue", -1, Look.Calm, out setterHpBarBlue, out setterCombatPowerBlue),
            Side("Red", 1, Look.Bad, out setterHpBarRed, out setterCombatPowerRed),
            new SceneObject("Time", Place.Top(120, 44).Offset(0, -18)) { new UISetterBattleTimer().As(out setterBattleTimer), Look.Outlined(Place.Fill, size: 28).As(out setterBattleTimer.txtPassedTime) },
            stop.ShownBy(out toggleBattleStopButton),
        };
    }

    /// <summary>
    /// way is -1 for blue and 1 for red, which moves the side by -280 or 280.
    /// </summary>
    static SceneObject Side(string name, int way, Color color, out UISetterTotalHpBar health, out UISetterTeamCombatPower power) => new(name, Place.Top(420, 80).Offset(way * 280, -18))
    {
        Look.Gauge(Place.TopStrip(40), color).As("Fill", out (health = new UISetterTotalHpBar()).bar).As("Outlined", out health.txt),
        Look.Outlined(Place.BottomStrip(32), size: 22).As(out (power = new UISetterTeamCombatPower()).txtCp),
        health,
        power,
    };
}
