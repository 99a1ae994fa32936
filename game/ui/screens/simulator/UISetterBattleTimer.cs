/*
 * Shows seconds as minutes and seconds, both rounded down: 125.9 becomes 02:05.
 */
namespace UI;

public class UISetterBattleTimer : UISetter
{
    public Label txtPassedTime;

    public void Set(float seconds) => SetText(txtPassedTime, GetFormattedTime(seconds));

    public static string GetFormattedTime(float sec) => $"{MathF.Floor(sec / 60):00}:{MathF.Floor(sec % 60):00}";
}
