/// <summary>A stat before and after.</summary>
public partial class UIGainStatSlot : Component
{
    public UIText textStat;
    public UIText textBeforeValue;
    public UIText textAfterValue;

    /// <summary>
    /// The name comes from the stat's table row, the values from the caller.
    /// </summary>
    public void OnRefresh(StatType statType, float before, float after)
    {
        textStat.text = Localize.Get(Table.Stat.GetData(statType).name);
        // Both values are rounded up, so 10.2 appears as 11, and a change from 10.2 to 10.8 shows
        // 11 twice.
        textBeforeValue.text = MathF.Ceiling(before).ToString();
        textAfterValue.text = MathF.Ceiling(after).ToString();
    }

    /// <summary>One slot for each stat that changed.</summary>
    public static void Show(IReadOnlyList<UIGainStatSlot> slots, UIDisplayDiffStat stats) =>
        UIUtility.ActivateElements([.. slots], stats.GetDiffStat(), (_, slot, type) => slot.OnRefresh(type, stats.GetBeforeStatValue(type), stats.GetAfterStatValue(type)));
}
