namespace KOL.Vantor.Table;

public partial class TableDialogue
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(DialogueCol.groupId);

    /// <summary>The lines of one conversation in their order; null when there is no such group.</summary>
    public List<TableDialogueData> GetDatas(string groupId) => GetIndexingList(groupId);
}
