/*
 * Lists buff rows by their kind through an index that OnInit builds, and lets a row answer simple
 * questions about its kind and group. A kind that is neither Buff nor Debuff answers false to both
 * questions.
 */
namespace KOL.Vantor.Table;

public partial class TableBuff
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(BuffCol.buffKind);

    public IReadOnlyList<TableBuffData> GetDatas(BuffKind buffKind) => GetIndexingList(buffKind);
}

public partial class TableBuffData
{
    public bool IsBuff => buffKind == BuffKind.Buff;

    public bool IsDebuff => buffKind == BuffKind.Debuff;

    public bool HasGroup() => !string.IsNullOrEmpty(group);
}
