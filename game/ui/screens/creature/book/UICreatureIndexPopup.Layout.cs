public partial class UICreatureIndexPopup
{
    /// <summary>
    /// Creates creatureIndexCollection, which Initialize, Refresh and Release use without a null
    /// check.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_CreatureIndex_Name, OnClosePopup, Look.Element(Place.Fill.Inset(22, 88, 22, 24), out creatureIndexCollection)),
    ];
}
