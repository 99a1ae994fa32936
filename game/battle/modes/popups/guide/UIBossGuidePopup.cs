/*
 * Shows a scrolling guide to the boss of one dungeon. Initialize looks up the dungeon through the
 * param's key, turns its data into a flat list of rows in m_CellDatas and has the list reload. The
 * list then asks the popup, as its IListSource, for the number of rows and for the height and view
 * of a row by its index. The type of a row's data picks both height and view, so a new kind of row
 * needs a case in GetCellViewSize and in GetCellView.
 */
using KOL.Vantor.Table;

public class UIBossGuidePopupParam(string dungeonKey)
{
    public string DungeonKey { get; } = dungeonKey;
    /// <summary>
    /// Looked up by the key on each read; the param itself keeps only the key.
    /// </summary>
    public TableDungeonData TableDungeonData => Table.Dungeon.GetData(DungeonKey);
}

/// <summary>What the boss of a dungeon can do, and who does well against it.</summary>
public partial class UIBossGuidePopup : BaseUIPopup<UIBossGuidePopupParam>, IListSource
{
    public ListView scroller;

    List<ICellData> m_CellDatas = [];

    TableDungeonData Data => Param.TableDungeonData;

    public override void Initialize()
    {
        base.Initialize();
        // The order here is the order on the screen. A boss with 3 skills gives 1 + 3 + 3 + 3 = 10
        // rows. The rows must be in place before Reload, since the list takes its count from them.
        m_CellDatas =
        [
            new HeaderData(LocalizeKey.Localize_Common_BossGuide_Header_1),
            .. Table.Creature.GetData(Data.enemyCreatureKey).skills.Select(static skill => new SkillData(skill)),
            new HeaderData(LocalizeKey.Localize_Common_BossGuide_Header_2),
            new DescData(Data.descAdvTribe),
            new AdvanceData(Data.tribeAdvCreatures),
            new HeaderData(LocalizeKey.Localize_Common_BossGuide_Header_3),
            new DescData(Data.descAdvAbility),
            new AdvanceData(Data.advAbilityCreatures),
        ];
        scroller.Reload();
        Refresh();
        LOG.FTUES.Send(LOG.FIRST.OPEN_BOSS_GUIDE);
    }

    public override void Refresh() => scroller.Refresh();

    public override void Release()
    {
        base.Release();
        m_CellDatas.Clear();
    }

    public int GetNumberOfCells(ListView scroller) => m_CellDatas.Count;

    /// <summary>
    /// Has to know the same kinds of row as GetCellView; a kind without a case throws instead of
    /// getting a wrong height.
    /// </summary>
    public float GetCellViewSize(ListView scroller, int dataIndex) => m_CellDatas[dataIndex] switch
    {
        HeaderData => headerCellSize,
        SkillData => skillCellSize,
        DescData => descCellSize,
        AdvanceData => advCellSize,
        var other => throw new ArgumentOutOfRangeException(nameof(dataIndex), other, "The guide has no such rows."),
    };

    public ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        return m_CellDatas[dataIndex] switch
        {
            HeaderData header => Fill<UIBossGuideHeaderElement, HeaderData>(header),
            SkillData skill => Fill<UIBossGuideSkillElement, SkillData>(skill),
            DescData text => Fill<UIBossGuideDescElement, DescData>(text),
            AdvanceData creatures => Fill<UIBossGuideCreatureFrameElement, AdvanceData>(creatures),
            var other => throw new ArgumentOutOfRangeException(nameof(dataIndex), other, "The guide has no such rows."),
        };

        // The constraint ties each row class to the data it can show, so a wrong pair in the
        // switch above doesn't compile.
        ListCell Fill<TRow, T>(T data) where TRow : UIBossGuideContentElement<T>, IWidget, new()
        {
            var row = scroller.TakeRow<TRow>();
            row.Initialize(data);
            return row;
        }
    }
}
