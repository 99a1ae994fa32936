/*
 * Lists the groups of creatures in an egg, each with its chance. Collect turns the player's
 * weights into a flat list of headers and rows, and Reload then makes the scroller ask this class
 * for the count, heights and cells. Collect has to come first, or the scroller would find nothing.
 */
using KOL.Vantor.Table;

/// <summary>A line of the list of chances.</summary>
public record GachaRateData;

public record GachaRateHeaderData(string textHeader) : GachaRateData;

/// <summary>
/// Holds at most InARow creatures; the rate is already text and is that of a single creature.
/// </summary>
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

    /// <summary>
    /// Has to tell the lines apart just as GetCellView does, or a cell would get the height of the
    /// other kind.
    /// </summary>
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
        // Weight i belongs to gacha.groups[i], so there have to be at least as many groups as
        // weights.
        var weights = User.Gacha.GetData(gacha.Key).GetProbs();
        // Weights need not add up to 1. With 60, 30 and 10 the sum is 100, and the second group
        // gets 0.3. The float keeps the division below from dropping fractions.
        float all = weights.Sum();
        for (var i = 0; i < weights.Count; i++)
        {
            var group = Table.ItemGroup.GetData(gacha.groups[i]);
            var part = weights[i] / all;
            rates.Add(new GachaRateHeaderData($"{Localize.Get(group.name)}  {part:0.##%}"));
            // Each creature gets an equal part of its group: 0.3 among four is 0.075, shown as
            // "7.5%". It divides by the size of the whole group, not of the row.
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
