namespace KOL.Vantor.Table;

/// <summary>The numbers of the game's rules, each a property with the name and type of its row.</summary>
public partial class TableDefine
{
    public float FloatingTextQueueTimeMin => Table.Define.FLOATING_TEXT_QUEUE_TIME_MIN;
    public float FloatingTextQueueTimeMax => Table.Define.FLOATING_TEXT_QUEUE_TIME_MAX;
    public int FloatingTextQueueMaxSpeedCount => Table.Define.FLOATING_TEXT_QUEUE_MAX_SPEED_COUNT;
}
