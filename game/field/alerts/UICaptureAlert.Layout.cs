public partial class UICaptureAlert : IWidget
{
    /// <summary>
    /// The panel starts switched off, so nothing is seen until DisplayCreature turns it on; As
    /// hands the icon and the panel to the fields.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICaptureAlert), Place.BottomRight(250, 96))
    {
        this,
        new SceneObject("Panel", Place.Fill)
        {
            Look.Cell(),
            Look.Icon(Place.Left(80, 80).Offset(8, 2)).As(out imageIcon),
            Look.MainButton(Place.Right(146, 64).Offset(-10, 2), LocalizeKey.Localize_Common_View, OnClaimClick).Named("ViewCreature"),
        }.SwitchedOff().As(out rectOffset),
    };
}
