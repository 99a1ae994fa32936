/// <summary>As much of a skill as a list shows. Name and description are keys of texts.</summary>
public struct UISkillData(string name, int level, string icon, string desc = "")
{
    public string name = name;
    public int level = level;
    public string icon = icon;
    public string desc = desc;
}
