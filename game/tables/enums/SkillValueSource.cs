/// <summary>Whose stat an effect reads.</summary>
public enum SkillValueSource
{
    User = 0,
    Target = 1,
}
