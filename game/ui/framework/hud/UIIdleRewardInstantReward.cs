/// <summary>A place for the reward that comes without waiting.</summary>
public class UIIdleRewardInstantReward : UIEntity
{
    public SceneObject goFree;
    public SceneObject goPaid;
    public SceneObject goDone;
    public UIPrice uiPrice;
    public Label textFreeCount;

    public void Refresh() { }
}
