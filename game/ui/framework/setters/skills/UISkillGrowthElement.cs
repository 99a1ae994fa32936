/// <summary>What a skill gains at one of its levels.</summary>
public partial class UISkillGrowthElement : Component
{
    public SceneObject goUnLock;
    public Label textLevel;
    public Label textDesc;

    public void OnRefresh(string desc, bool isUnlock, string textLevel)
    {
        this.textLevel.Text = textLevel;
        textDesc.Text = desc;
        goUnLock.Active = isUnlock;
    }
}
