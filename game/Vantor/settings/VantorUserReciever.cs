namespace Vantor;

/// <summary>Told by the table tools what they have done.</summary>
public class VantorUserReciever
{
    public virtual void OnPostTableGenerateScript(List<string> sheetNames) { }
    public virtual void OnPostTableGenerateAsset() { }
    public virtual void OnPostTableImport() { }
}
