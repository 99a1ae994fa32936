public partial class UIItemElement : IWidget
{
    /// <summary>
    /// The four views fill the same place, one over the other. ShownBy leaves each switched off, so
    /// no reward is seen until Refresh has turned a toggler on.
    /// </summary>
    public virtual SceneObject Layout() => new(nameof(UIItemElement), Place.TopLeft(104, 108).AboutMiddle)
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnClick },
        Look.Element(Place.Fill, out setterItem).ShownBy(out toggleItem),
        Look.Element(Place.Fill, out setterArtifact).ShownBy(out toggleArtifact),
        Look.Element(Place.Fill, out setterArtifactBox).ShownBy(out toggleArtifactBox),
        Look.Element(Place.Fill, out setterAbstractReward).ShownBy(out toggleAbstractReward),
    };
}
