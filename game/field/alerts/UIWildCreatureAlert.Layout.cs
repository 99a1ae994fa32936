public partial class UIWildCreatureAlert : IWidget
{
    public SceneObject Layout()
    {
        // The order has to match the numbers of Alert, because SetAlert compares them with the
        // index: Epic is 3, the fourth entry.
        goAlertStates =
        [
            new SceneObject("None", Place.Fill),
            News(LocalizeKey.Localize_Common_FindCapturableCreature_Common, Rarity.Common),
            News(LocalizeKey.Localize_Common_FindCapturableCreature_Rare, Rarity.Rare),
            News(LocalizeKey.Localize_Common_FindCapturableCreature_Epic, Rarity.Epic),
            News(LocalizeKey.Localize_Common_FindCapturableCreature_Legendary, Rarity.Legendary),
        ];
        // The search button starts switched off, and SetAlert turns it on with the first alert
        // other than None.
        return new SceneObject(nameof(UIWildCreatureAlert), Place.TopLeft(290, 76))
        {
            this,
            goAlertStates,
            Look.IconButton(Place.Right(62, 66).Offset(4, 0), "Engage_Search", OnSearchClick).Named("Search").SwitchedOff().As(out goSearch),
        };
    }

    /// <summary>
    /// The inset of 68 keeps the text clear of the search button, which is 62 wide and lies at the
    /// right edge.
    /// </summary>
    static SceneObject News(string text, Rarity rarity) => new SceneObject(rarity.ToString(), Place.Fill)
    {
        Look.Slot(),
        Look.Caption(Place.Fill.Inset(18, 4, 68, 6), text, Align.Left, ResourceManager.GetTextColor(rarity)),
    }.SwitchedOff();
}
