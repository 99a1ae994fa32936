namespace KOL.Vantor;

public static partial class Reference
{
    /// <summary>The namespace of the generated tables.</summary>
    public const string TableNameSpace = "KOL.Vantor.Table";
}
