/// <summary>What there is in a dungeon: its own treasures, and what is found everywhere.</summary>
public class UIDungeonStageRewardScroller : Component, IListSource, IWidget
{
    /// <summary>
    /// One row of the list. The class of the row decides which element shows it, and CellSize how
    /// high it is.
    /// </summary>
    public class CellData
    {
        public virtual float CellSize => 0;
    }

    public class HeaderCellData(string header) : CellData
    {
        public readonly string Header = header;
        public override float CellSize => 40;
    }

    /// <summary>
    /// GetCellView matches this common base, so both kinds of reward rows end up in the same
    /// element.
    /// </summary>
    public class RewardGroupCellData(IReadOnlyList<RewardData> rewards) : CellData
    {
        public readonly IReadOnlyList<RewardData> RewradDatas = rewards;
        public override float CellSize => 76;
    }

    public class VerticalCellData(IReadOnlyList<RewardData> rewards) : RewardGroupCellData(rewards);

    public class HorizontalCellData(IReadOnlyList<RewardData> rewards) : RewardGroupCellData(rewards);

    public ListView scroller;

    public IReadOnlyList<RewardData> VerticalRewards { get; private set; } = [];
    public IReadOnlyList<RewardData> HorizontalRewards { get; private set; } = [];
    public List<CellData> CellDatas { get; } = [];

    /// <summary>
    /// The rewards are stored first, because UpdateCellDatas builds its rows from them; only then
    /// may the list ask for rows.
    /// </summary>
    public void Initialize(string uniqueRewardHeader, IReadOnlyList<RewardData> verticalRewards, IReadOnlyList<RewardData> horizontalRewards)
    {
        (VerticalRewards, HorizontalRewards) = (verticalRewards, horizontalRewards);
        UpdateCellDatas(uniqueRewardHeader);
        scroller.Reload();
    }

    public void UpdateCellDatas(string uniqueRewardHeader)
    {
        // Starts from nothing, or a second call would add the same rows again.
        CellDatas.Clear();
        // Without a header of its own the dungeon gets no treasure row either, whatever
        // VerticalRewards holds. With one, there are four rows of 40, 76, 40 and 76; without, only
        // the last two.
        if (!string.IsNullOrEmpty(uniqueRewardHeader)) CellDatas.AddRange([new HeaderCellData(uniqueRewardHeader), new VerticalCellData(VerticalRewards)]);
        CellDatas.AddRange([new HeaderCellData(LocalizeKey.Localize_Dungeon_Header_Item), new HorizontalCellData(HorizontalRewards)]);
    }

    public void Release()
    {
        // The list goes first, as its rows are looked up in CellDatas by index.
        scroller.Release();
        CellDatas.Clear();
    }

    public int GetNumberOfCells(ListView scroller) => CellDatas.Count;

    /// <summary>
    /// Has to match the order in CellDatas, which the index refers to directly.
    /// </summary>
    public float GetCellViewSize(ListView scroller, int dataIndex) => CellDatas[dataIndex].CellSize;

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        // Chooses by the type of the row: a header takes a title element, and a group of either
        // kind takes a line of rewards.
        switch (CellDatas[dataIndex])
        {
            case HeaderCellData header:
                var title = scroller.TakeRow<UIDungeonStageRewardHeaderElement>();
                title.Initialize(header.Header);
                return title;
            case RewardGroupCellData group:
                var rewards = scroller.TakeRow<UIDungeonStageRewardElement>();
                rewards.Initialize(group.RewradDatas);
                return rewards;
            default: return null;
        }
    }

    /// <summary>
    /// Passes itself as the source, so the list calls back the three methods above.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIDungeonStageRewardScroller), Place.Fill) { this, Look.List(Place.Fill, this, spacing: 4).As(out scroller) };
}

/// <summary>
/// The title row above a group of rewards; it takes a text key and translates it itself.
/// </summary>
public class UIDungeonStageRewardHeaderElement : ListCell, IWidget
{
    public UIText textHeader;

    public void Initialize(string header) => textHeader.text = Localize.Get(header);

    public SceneObject Layout() => new(nameof(UIDungeonStageRewardHeaderElement), Place.TopStrip(0)) { this, Look.Number(Place.Fill.Inset(8, 0), align: Align.Left).As(out textHeader) };
}

/// <summary>
/// One line of rewards, filled anew from whichever group the row stands for.
/// </summary>
public class UIDungeonStageRewardElement : ListCell, IWidget
{
    /// <summary>
    /// Five cells of 66 with gaps of 4 and a padding of 4 make 350, which fits the 400 wide reward
    /// area of the stage popup.
    /// </summary>
    const int Most = 5;

    public UIItemElement[] itemElements;

    /// <summary>
    /// The elements are fixed in number, so a sixth reward has none to show it.
    /// </summary>
    public void Initialize(IReadOnlyList<RewardData> rewards) => UIUtility.ActivateElements(itemElements, rewards, static (_, element, reward) => element.Initialize(reward));

    public SceneObject Layout() => new(nameof(UIDungeonStageRewardElement), Place.TopStrip(0))
    {
        this,
        new GridLayout { CellSize = new Vector2(66, 70), Spacing = new Vector2(4, 0), Padding = new Edges(4, 0, 0, 0) },
        Look.Elements(Most, out itemElements),
    };
}
