using KOL.Vantor.Table;

/// <summary>A line of the list of chances.</summary>
public record GachaRateData;

public record GachaRateHeaderData(string textHeader) : GachaRateData;

public record GachaRateItemData(List<RewardData> rewardData, string textRate) : GachaRateData;

/// <summary>Who can hatch from an egg, and how likely that is.</summary>
public class UIGachaRatePopup : BaseUIPopup<TableGachaData>, IListSource
{
    const float HeaderHeight = 52, FrameHeight = 146;

    public ListView scroller;

    readonly List<GachaRateData> rates = [];

    public override void Initialize()
    {
        base.Initialize();
        Collect();
        scroller.Reload();
    }

    public override void Release()
    {
        base.Release();
        scroller.Release();
    }

    public int GetNumberOfCells(ListView scroller) => rates.Count;

    public float GetCellViewSize(ListView scroller, int dataIndex) => rates[dataIndex] is GachaRateHeaderData ? HeaderHeight : FrameHeight;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        if (rates[dataIndex] is GachaRateHeaderData header)
        {
            var cell = scroller.TakeRow<UIGachaRateHeader>();
            cell.Initialize(header.textHeader);
            return cell;
        }
        var frame = scroller.TakeRow<UIGachaRateFrame>();
        frame.Initialize(rates[dataIndex]);
        return frame;
    }

    /// <summary>As it is for this player now: long waits raise some of them.</summary>
    void Collect()
    {
        if (Param is not { } gacha) return;
        var weights = User.Gacha.GetData(gacha.Key).GetProbs();
        float all = weights.Sum();
        for (var i = 0; i < weights.Count; i++)
        {
            var group = Table.ItemGroup.GetData(gacha.groups[i]);
            var part = weights[i] / all;
            rates.Add(new GachaRateHeaderData($"{Localize.Get(group.name)}  {part:0.##%}"));
            foreach (var some in group.rewards.Chunk(UIGachaRateFrame.InARow))
                rates.Add(new GachaRateItemData([.. some.Select(static item => RewardData.Create(item, 1))], (part / group.rewards.Count).ToString("0.##%")));
        }
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(720, LocalizeKey.Localize_Gacha_3, OnClosePopup, Look.List(Place.Fill.Inset(24, 92, 24, 26), this).As(out scroller)),
    ];
}

public class UIGachaRateHeader : ListCell, IWidget
{
    public UIText textDesc;

    public void Initialize(string text) => textDesc.text = text;

    public SceneObject Layout() => new(nameof(UIGachaRateHeader), Place.TopStrip(0)) { this, Look.Title(Place.Fill).As(out textDesc) };
}

public class UIGachaRateFrame : ListCell, IWidget
{
    public const int InARow = 5;

    public UIGachaRateElement[] uiGachaRateElement;

    public void Initialize(GachaRateData data)
    {
        var item = (GachaRateItemData)data;
        UIUtility.ActivateElements(uiGachaRateElement, item.rewardData, (_, element, reward) => element.Initialize(reward, item.textRate));
    }

    public SceneObject Layout() => new(nameof(UIGachaRateFrame), Place.TopStrip(0))
    {
        this,
        new GridLayout { CellSize = new Vector2(112, 140), Spacing = new Vector2(10, 0), Align = Align.Center },
        Look.Elements(InARow, out uiGachaRateElement),
    };
}

public class UIGachaRateElement : Component, IWidget
{
    public UIItemElement uiItemElement;
    public UIText textRate;

    public void Initialize(RewardData reward, string rate)
    {
        uiItemElement.Initialize(reward);
        textRate.text = rate;
    }

    public SceneObject Layout() => new(nameof(UIGachaRateElement), Place.Center(112, 140))
    {
        this,
        Look.Element(Place.Top(100, 104), out uiItemElement),
        Look.Number(Place.BottomStrip(34)).As(out textRate),
    };
}
