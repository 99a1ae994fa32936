/// <summary>A skill and its new level.</summary>
public struct SkillUpResult
{
    public string key;
    public int level;

    /// <summary>A new list on each call, for whoever raises skills.</summary>
    public static List<SkillUpResult> SkillUpResults => new(4);
}
