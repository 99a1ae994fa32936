/// <summary>What the levels of the tamer bring.</summary>
public class UIPlayerInfoPopupProgressRewardState : UINavPanel
{
    const int Most = 20;

    public UILevelRewardElement[] uiElements;

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        UIUtility.ActivateElements(uiElements, Table.TamerLevelProgressReward.Values, static (_, element, reward) => element.Initialize(reward));
    }

    public override bool HasNotification() => User.ProgressReward.HasClaimableReward();

    public override SceneObject Layout() => new("ProgressReward", Place.Fill)
    {
        this,
        Look.Scroll(Place.Fill.Inset(22), new SceneObject("Rewards", Place.TopStrip(0))
        {
            new FitContent { Width = false },
            new GridLayout { CellSize = UILevelRewardElement.Size, Spacing = new Vector2(12, 12), Align = Align.Top },
            Look.Elements(Most, out uiElements),
        }),
    };
}
