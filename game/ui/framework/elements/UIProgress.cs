/// <summary>A gauge with the numbers that it stands for.</summary>
public class UIProgress : Component
{
    /// <summary>Drawn as a partial fill.</summary>
    public Image imageFill;

    /// <summary>Not every layout writes the numbers.</summary>
    [MayBeMissing] public Label textMinMax;

    /// <summary>Writes the highest value too.</summary>
    public bool showMax;

    public virtual void Initialize()
    {
        // Starts empty: the text reads 0, or 0/0 with showMax.
        RefreshFillAmount(0);
        RefreshProgressText(0, 0);
    }

    public void Refresh(int current, int destination)
    {
        RefreshProgressText(current, destination);
        // The cast keeps the fraction: 3 of 4 gives 0.75, where whole numbers would give 0.
        RefreshFillAmount((float)current / destination);
    }

    public void Refresh(float current, float destination)
    {
        // Decimals are cut off in the text alone: 2.9 of 5 reads 2/5 but fills 0.58.
        RefreshProgressText((int)current, (int)destination);
        RefreshFillAmount(current / destination);
    }

    /// <summary>
    /// Unlike Refresh, this writes the decimals too, and a destination close to 0 empties the gauge
    /// instead of being divided by.
    /// </summary>
    public void RefreshInternal(float current, float destination)
    {
        RefreshProgressText(current, destination);
        RefreshFillAmount(Floats.AreClose(destination, 0) ? 0 : current / destination);
    }

    /// <summary>
    /// 0 of 0 comes in as NaN and counts as empty.
    /// </summary>
    public void RefreshFillAmount(float rate) => imageFill.FillAmount = float.IsNaN(rate) ? 0 : rate;

    public void RefreshProgressText(int current, int destination)
    {
        if (textMinMax != null) textMinMax.Text = showMax ? $"{current}/{destination}" : current.ToString();
    }

    public void RefreshProgressText(float current, float destination)
    {
        if (textMinMax != null) textMinMax.Text = showMax ? $"{current}/{destination}" : current.ToString();
    }
}
