public partial class UIDetailItemElement
{
    /// <summary>
    /// Add puts the caption inside the slot, so it moves and is removed with it.
    /// </summary>
    public override SceneObject Layout()
    {
        var slot = base.Layout();
        // The negative inset widens the strip by 16 on either side for long names, and -56 drops
        // its 50 units clear below the slot.
        slot.Add(Look.Caption(Place.BottomStrip(50).Inset(-16, 0).Offset(0, -56), align: Align.Top).As(out textName));
        return slot;
    }
}
