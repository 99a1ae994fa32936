/// <summary>A text with dots that come one after the other, while something goes on by itself.</summary>
public partial class UISetterDots : UISetter
{
    const int MostDots = 3;

    public Label label;
    public float animationInterval = 0.5f;
    public string baseText = "Auto";

    Routine playing;

    /// <summary>Until it is cleared or disabled.</summary>
    public void Play()
    {
        Clear();
        playing = StartRoutine(Dots());
    }

    public void Clear() => StopRoutine(playing);

    protected override void WhenEnabled() => label.Text = "";

    IEnumerator<Wait> Dots()
    {
        for (var i = 0; ; i = (i + 1) % MostDots)
        {
            label.Text = baseText + new string('.', i + 1);
            yield return Wait.UnscaledSeconds(animationInterval);
        }
    }
}
