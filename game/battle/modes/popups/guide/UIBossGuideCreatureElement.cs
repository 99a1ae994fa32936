/// <summary>A kind of creature that does well. A press opens its page of the book.</summary>
public class UIBossGuideCreatureElement : UICreatureFrameElement
{
    public override SceneObject Layout()
    {
        var layout = base.Layout();
        layout.Add(new ButtonEx { Clicked = OnClickItem });
        return layout;
    }

    /// <summary>Without level and stars: it stands for all of its kind.</summary>
    public void Show(string creatureKey)
    {
        Initialize(CreatureShortData.Convert(Table.Creature.GetData(creatureKey)));
        OnRefresh();
        textLevel.SceneObject.Active = false;
        uiAscendStarElement.SceneObject.Active = false;
    }

    public override void OnClickItem() =>
        UIPopupManager.Instance.TryOpenPopup("UICreatureIndexInfoPopup", new UICreatureIndexInfoPopupParam(User.CreatureIndex.GetCreatureIndexData(Data.Key)));
}
