/// <summary>A word about a skill.</summary>
public class UISkillTagElement : UIStatus, IWidget
{
    public Image imgBackground;
    public UIText textTag;

    public SceneObject Layout() => new(nameof(UISkillTagElement), Place.Left(120, 34))
    {
        this,
        Look.Slot().As(out imgBackground),
        Look.Outlined(Place.Fill.Inset(12, 0, 12, 3), size: 20).As(out textTag),
    };

    /// <param name="color">All tags look alike for now.</param>
    public void OnRefresh(string tag, Color color) => textTag.text = tag;
}
