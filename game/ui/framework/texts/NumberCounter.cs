namespace UI;

/// <summary>Counts from the number that its label shows to another one.</summary>
public class NumberCounter : CountingLabel<int>
{
    public bool showPercentage;

    int start;

    public void Initialize() => displayText.Text = TextOf(0);

    protected override void Begin() => start = int.Parse(displayText.Text.Replace("%", ""));

    protected override string TextAt(int target, float part) => TextOf((int)(Math.Clamp(part, 0, 1) * (target - start) + start));

    protected override string TextOf(int target) => showPercentage ? target + "%" : target.ToString();
}
