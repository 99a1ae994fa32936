/// <summary>A stat of all creatures before and after, and what has come on top.</summary>
public partial class UIStatIncreaseDiffElement : UIDataElement<GlobalStatDiffData>
{
    public Image imageIcon;
    public Label textPrevValue;
    public Label textNextValue;
    public Label textDiffValue;

    public override void Initialize(GlobalStatDiffData difference)
    {
        base.Initialize(difference);
        Refresh();
    }

    public void Refresh()
    {
        // The table row inside the data gives the icon, and its stat picks the format for all
        // three numbers.
        var row = Data.Data;
        imageIcon.Sprite = ResourceManager.GetSprite(row.icon);
        textPrevValue.Text = StatUtility.Format(row.stat, Data.PrevValue);
        textNextValue.Text = StatUtility.Format(row.stat, Data.CurrValue);
        // Subtracts the raw values and formats the result afterwards, since the texts beside it
        // may already be rounded.
        textDiffValue.Text = StatUtility.TEXT_PLUS + StatUtility.Format(row.stat, Data.CurrValue - Data.PrevValue);
    }
}
