/// <summary>A boost that works for the player. Pressed, it says for how long.</summary>
public class UIBoostElement : UIDataElement<BoostData>, IWidget
{
    public Image imageIcon;

    public SceneObject Layout() => new(nameof(UIBoostElement), Place.Left(40, 40))
    {
        this,
        new Image { Sprite = Look.Art("Icon_ExpBoost"), KeepsShape = true }.As(out imageIcon),
        new ButtonEx { Clicked = OnBoostClick },
    };

    public void OnBoostClick()
    {
        if (Data.EndTime is { } end) UIToast.Show(Localize.Format(LocalizeKey.Localize_Toast_8, UtilTime.ToString(end - FixedDateTime.UtcNow)));
    }
}
