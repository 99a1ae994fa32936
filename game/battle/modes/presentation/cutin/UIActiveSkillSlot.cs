/// <summary>The room for an active skill on the battle's screen.</summary>
public class UIActiveSkillSlot : Component
{
    public UIActiveSkillElement uiElement;

    public void Initialize() { }

    public void Refresh() { }
}

public class UIActiveSkillElement : Component;
