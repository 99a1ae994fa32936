public partial class UIArtifactScrollFrame : IWidget
{
    /// <summary>A row is wider than the lists that show it.</summary>
    public const float Width = 742, ShownAt = 0.6f;
    /// <summary>
    /// Six stones take 6 × 104 × 1.12, about 699 of the width of 742, and each is about 121 high in
    /// a row of 160.
    /// </summary>
    const float CellScale = 1.12f;

    public SceneObject Layout()
    {
        // The array has to exist before Stone runs, which puts each element into its own slot. The
        // Select below uses only the index, as the slots are still null.
        uiArtifactElements = new UIArtifactElement[ArtifactItemGroupItem.InARow];
        return new(nameof(UIArtifactScrollFrame), Place.TopStrip(ArtifactItemGroupItem.Height))
        {
            this,
            new RowLayout { Widths = Sizing.Fill, Heights = Sizing.Fill },
            uiArtifactElements.Select((_, i) => Stone(i)),
        };
    }

    SceneObject Stone(int number)
    {
        var stone = UIArtifactElement.Scaled(Place.Left(0, 0), CellScale, CellScale * ShownAt, out uiArtifactElements[number]);
        uiArtifactElements[number].SceneObject.Name = "Stone" + (number + 1);
        // Only the first stone carries the tag, so objFirst is set once for a row. It starts off.
        if (number == 0) stone.Add(new SceneObject("Cell_Artifact", Place.Fill) { new Tag { targetObject = uiArtifactElements[0].SceneObject } }.SwitchedOff().As(out objFirst));
        return stone;
    }
}
