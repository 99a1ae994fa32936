public partial class UICreatureCaptureElement : IWidget
{
    public SceneObject Layout()
    {
        // The shared slot brings its own pictures, which are caught here by name; only the mark
        // for the chosen state is added.
        var slot = Look.CreatureSlot(Place.Center(104, 108)).As("Back", out imagePanel).As("Picture", out imageIcon).As("Tribe", out imageElement);
        slot.Add(this);
        slot.Add(new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("CellChosen"), TakesPointer = false } }.ShownBy(out var chosen));
        toggleSelect = chosen;
        return slot;
    }
}
