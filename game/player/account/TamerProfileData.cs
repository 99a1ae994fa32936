/// <summary>How a tamer is shown to others.</summary>
public struct TamerProfileData(string nickname, string skeletonName, IReadOnlyList<string> usingSkins)
{
    public string Nickname { get; set; } = nickname;
    public string SkeletonName { get; set; } = skeletonName;
    public IReadOnlyList<string> UsingSkins { get; set; } = usingSkins;
}
