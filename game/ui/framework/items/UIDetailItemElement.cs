/// <summary>A reward with its name below.</summary>
public partial class UIDetailItemElement : UIItemElement
{
    [MayBeMissing] public Label textName;

    public override void Refresh()
    {
        base.Refresh();
        if (textName != null) textName.Text = Localize.Get(Data.GetName());
    }
}
