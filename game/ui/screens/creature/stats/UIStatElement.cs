/// <summary>A stat in a table. A press says its whole name.</summary>
public partial class UIStatElement : UIStructDataElement<StatData>
{
    public UISetterStat statSetter;

    public override void Initialize(StatData stat)
    {
        base.Initialize(stat);
        Refresh();
    }

    public void Refresh() => statSetter.Set(Data);

    public void OnClick() => UIPopoverManager.Instance.Show(Localize.Get(Table.Stat.GetData(Data.type).name), Transform.Position);
}
