/*
 * Shows an icon with two plain numbers and their difference, written with a decimal point whatever
 * the player's language.
 */
using System.Globalization;

/// <summary>A value before and after, and the difference.</summary>
public partial class UIStatsIncreamentElement : Component
{
    public Label textPrev;
    public Label textNext;
    public Label textDiff;
    public Image imageIonc;

    public void Initialize(string icon, float prev, float next)
    {
        imageIonc.Sprite = ResourceManager.GetSprite(icon);
        textPrev.Text = prev.ToString("F2", CultureInfo.InvariantCulture);
        textNext.Text = next.ToString("F2", CultureInfo.InvariantCulture);
        // Drops trailing zeros, unlike the two values: 1.5 and 2 show as 1.50, 2.00 and 0.5.
        textDiff.Text = (next - prev).ToString("0.##", CultureInfo.InvariantCulture);
    }
}
