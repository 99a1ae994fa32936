/// <summary>Any reward: an item, a stone, a closed box or something of a kind. Pressed, it tells its name.</summary>
public partial class UIItemElement : UIDataElement<RewardData>
{
    public UISetterItemElement setterItem;
    public ActiveToggler toggleItem;
    public UISetterArtifactElement setterArtifact;
    public ActiveToggler toggleArtifact;
    public UISetterArtifactBoxElement setterArtifactBox;
    public ActiveToggler toggleArtifactBox;
    public UISetterAbstractRewardElement setterAbstractReward;
    public ActiveToggler toggleAbstractReward;

    public bool IsAbstractType => Data.Type == ItemType.AbstractReward;

    public override void Initialize(RewardData reward)
    {
        base.Initialize(reward);
        // Refresh reads Data and not the parameter, so it comes after the base call. It is
        // virtual: a derived element writes its own parts, such as a name, in this same call.
        Refresh();
    }

    public virtual void Refresh()
    {
        var artifact = Data.GetArtifact();
        // A box that already has an artifact is shown as that artifact; it counts as closed only
        // while GetArtifact gives null.
        var isBox = Data is ArtifactBoxRewardData && artifact is null;
        toggleAbstractReward.SetToggle(IsAbstractType);
        toggleArtifactBox.SetToggle(isBox);
        toggleArtifact.SetToggle(artifact is not null);
        toggleItem.SetToggle(!IsAbstractType && !isBox && artifact is null);

        // Only the view for this kind is given data. The others keep what they last showed, which
        // matters when an element is reused for another reward.
        if (IsAbstractType) setterAbstractReward.Set(Data);
        else if (isBox) setterArtifactBox.Set(Data);
        else if (artifact is not null) setterArtifact.Set(artifact);
        else setterItem.Set(Data);
    }

    public void OnClick() => UIPopoverManager.Instance.Show(Localize.Get(Data.GetName()), Transform.Position);
}
