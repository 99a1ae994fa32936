/*
 * Writes a rank point value as digits independent of the device's culture, and skips a label that
 * the layout lacks.
 */
namespace UI;

public class UISetterRankPoint : UISetter
{
    public Label txtPoint;

    public void Set(int point) => SetText(txtPoint, point.ToString(System.Globalization.CultureInfo.InvariantCulture));
}
