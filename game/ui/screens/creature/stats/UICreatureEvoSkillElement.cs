/// <summary>A skill that comes with a later form.</summary>
public partial class UICreatureEvoSkillElement : Component
{
    public SceneObject goLock;
    public Image imageIcon;
    /// <summary>Written by whoever shows the skill.</summary>
    public Label textDesc;
    public UICreatureEvoStar uiEvoStar;

    public void Refresh(bool isUnlock, string icon, int evoStep)
    {
        goLock.Active = !isUnlock;
        imageIcon.Sprite = ResourceManager.GetSprite(icon);
        uiEvoStar.Refresh(evoStep, containsBG: false);
    }
}
