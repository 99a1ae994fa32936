/// <summary>A place for the reward of a tamer level.</summary>
public class UITamerLevelReward : Component
{
    public SceneObject goExist;
    public Image imageIcon;
    public Label textLevel;

    public void Refresh(int level) { }
}
