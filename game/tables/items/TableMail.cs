/*
 * Finds mail rows, and their keys, by mail type through the index made in OnInit.
 */
namespace KOL.Vantor.Table;

public partial class TableMail
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(MailCol.mailType);

    public TableMailData GetData(MailType mailType) => GetIndexingData(mailType);

    public string GetKey(MailType mailType) => GetData(mailType).Key;
}
