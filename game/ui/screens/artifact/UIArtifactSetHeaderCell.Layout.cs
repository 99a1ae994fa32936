public partial class UIArtifactSetHeaderCell : IWidget
{
    /// <summary>
    /// The title takes 70 and the effect lies from 74 to 124 of the 130. These are the two heights
    /// that ArtifactSetHeaderItem reports, with and without a set, so they must change together.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIArtifactSetHeaderCell), Place.TopStrip(130))
    {
        this,
        new SceneObject("Title", Place.TopStrip(70))
        {
            Look.Icon(Place.Left(52, 52).Offset(10, 0)).As(out image_Icon),
            Large(Look.Title(Place.Fill.Inset(74, 0, 150, 0), align: Align.Left)).As(out text_Name),
            Fold(Place.Right(54, 54).Offset(-76, 0), OnGlobalCollapseClick, arrows: 2, out togglerMulti),
            Fold(Place.Right(54, 54).Offset(-10, 0), OnIndividualToggleClick, arrows: 1, out togglerSingle),
        },
        new SceneObject("Effect", Place.Fill.Inset(10, 74, 10, 6)) { Look.Well(), Large(Look.Title(Place.Fill.Inset(18, 0, 18, 2), align: Align.Left, color: Look.SoftText)).As(out text_Option) },
    };

    /// <summary>Lists show it smaller than it is.</summary>
    static SceneObject Large(SceneObject text)
    {
        // At a scale of 0.6 the limit becomes about 1.67 times the smallest text, which is again
        // the smallest text once it is shown.
        text.Get<Label>().SmallestSize = Look.SmallestText / UIArtifactScrollFrame.ShownAt;
        return text;
    }

    /// <summary>Its arrows point to where the stones are, or will be.</summary>
    static SceneObject Fold(Place place, Action clicked, int arrows, out ActiveToggler isOpen)
    {
        // Two pictures of the same arrows lie on each other, one turned by half. The closed one is
        // on at first, until RefreshButtonStates sets the toggler.
        var (open, closed) = (Arrows(arrows, turn: 180).SwitchedOff(), Arrows(arrows, turn: 0));
        var button = Look.QuietButton(place, clicked: clicked);
        button.Add(open);
        button.Add(closed);
        // Handed out as isOpen: true stands for stones that are unfolded.
        isOpen = button.Add(new ActiveToggler { _exclusive = open, _group = [open, closed] });
        return button;
    }

    static SceneObject Arrows(int count, float turn)
    {
        var arrows = new SceneObject("Arrows", Place.Center(28, 28).Offset(0, 3));
        // Spreads the arrows evenly around the middle: one sits at 0, two at -5 and 5.
        for (var i = 0; i < count; i++)
            arrows.Add(new SceneObject("Arrow", Place.Center(28, 28).Offset(0, i * 10 - (count - 1) * 5)) { new Image { Sprite = Look.Art("ArrowDown"), Tint = Look.Text, TakesPointer = false } });
        // The parent is turned, not each arrow, so the group keeps its shape and its offsets turn
        // with it.
        arrows.Transform.LocalRotation = turn;
        return arrows;
    }
}
