/// <summary>A stat before and after, in its own format.</summary>
public partial class UIStatIncreaseElement : UIStructDataElement<StatDiffData>
{
    /// <summary>
    /// Refresh skips the icon and the name when they are null, so a layout may leave them out; the
    /// two value labels must exist.
    /// </summary>
    [MayBeMissing] public Image imageIcon;
    [MayBeMissing] public Label textStatName;
    public Label textPrevValue;
    public Label textNextValue;

    public override void Initialize(StatDiffData difference)
    {
        base.Initialize(difference);
        Refresh();
    }

    public void Refresh()
    {
        if (imageIcon != null) imageIcon.Sprite = ResourceManager.GetSprite(Data.Data.colorIcon);
        if (textStatName != null) textStatName.Text = Localize.Get(Data.Data.name);
        // Both values go through the format of the same key, so they stay comparable.
        textPrevValue.Text = StatUtility.Format(Data.key, Data.prev);
        textNextValue.Text = StatUtility.Format(Data.key, Data.curr);
    }
}
