/// <summary>A row of a table of rewards, such as those for places in a ranking. It stands out while it is the player's.</summary>
public abstract partial class UIRewardSectionElement<T> : UKolTableItemCellView<T> where T : class, IRewardSection
{
    public SceneObject goInactive;
    public SceneObject goActive;
    public Label textName;
    public UIItemElement uiItemElement;

    public virtual bool IsSectionActive => false;

    public override void Initialize(T t)
    {
        base.Initialize(t);
        uiItemElement.Initialize(t.RewardData);
        textName.Text = Localize.Get(t.Name);
        goActive.Active = IsSectionActive;
        goInactive.Active = !IsSectionActive;
    }
}
