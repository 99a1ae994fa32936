/*
 * Builds the popup of a dropdown: a background and a scroll view with one row for each option.
 * Dropdown.Open hangs the result of Build on the root canvas and makes it the selected object, so
 * that losing the selection closes it. A click on a row goes back through Dropdown.Choose, which
 * closes the list before it sets the value.
 */
namespace Engine;

/// <summary>The open list of a dropdown. A press elsewhere closes it.</summary>
sealed class DropList(Dropdown owner) : Component, ISelectTarget
{
    const float Gap = 4, Margin = 8;

    public SceneObject Build()
    {
        var canvas = Canvas.RootOf(owner.SceneObject)!;
        var size = owner.SceneObject.RectTransform!.Size;
        var shown = Math.Min(owner.Options.Count, owner.MostRows);
        // With 10 options, 6 rows at most and a dropdown 40 high, this is 6 * 40 + 16 = 256.
        var height = shown * size.Y + Margin * 2;
        // Where its corner is when it isn't pressed.
        var corner = owner.SceneObject.RectTransform.Rect.Min / owner.ShownScale - new Vector2(0, Gap);
        var below = owner.Transform.LocalToWorld(corner.WithZ());
        var at = canvas.Transform.WorldToLocal(below).XY();
        // Where there is no room below, it opens upwards.
        var opensUp = at.Y - height < canvas.SceneObject.RectTransform!.Rect.Bottom;
        // From one gap below the dropdown to one gap above it: with its bottom at 100 and a height
        // of 40, from 96 to 144.
        if (opensUp) at.Y += size.Y + Gap * 2;

        // ScrollView finds its content by this name. The strip is as high as all rows together, so
        // that those beyond the window can be scrolled to.
        var rows = new SceneObject("Content", Place.TopStrip(owner.Options.Count * size.Y)) { new ColumnLayout() };
        for (var i = 0; i < owner.Options.Count; i++) rows.Add(Row(i, size.Y));
        return new SceneObject("DropList", Place.Center(size.X, height).Around(0, opensUp ? 0 : 1).Offset(at.X, at.Y))
        {
            this,
            new Canvas { SortingLayer = LayerOfOwner, SortingOrder = short.MaxValue },
            Background(),
            new SceneObject("View", Place.Fill.Inset(Margin)) { new ScrollView(), rows },
        };
    }

    public void OnDeselect(PointerEvent eventData) => owner.Close();

    /// <summary>The layer of the picture that the dropdown is drawn on.</summary>
    string? LayerOfOwner
    {
        get
        {
            for (var at = owner.SceneObject; at is not null; at = at.Parent)
                if (at.Get<Canvas>() is { OwnSorting: true } canvas) return canvas.SortingLayer;
            return null;
        }
    }

    Image Background()
    {
        var like = owner.Get<Image>();
        return new Image { Sprite = like?.Sprite, Tint = like?.Tint ?? Color.White };
    }

    SceneObject Row(int number, float height)
    {
        var like = owner.Letters;
        return new SceneObject("Row " + number, Place.TopStrip(height))
        {
            new Image(),
            new DropRow { List = owner, Number = number },
            new SceneObject("Text", Place.Fill.Inset(12, 0)) { new Label { Text = owner.Options[number], Size = like.Size, Bold = like.Bold, Tint = like.Tint, Align = like.Align, Wraps = false } },
        };
    }
}

sealed class DropRow : Component, IPointerHover, IPointerClick
{
    public Dropdown List = null!;
    public int Number;

    public void OnPointerEnter(PointerEvent eventData) => Mark(0.16f);
    public void OnPointerExit(PointerEvent eventData) => Mark(Number == List.Value ? 0.1f : 0);
    public void OnPointerClick(PointerEvent eventData) => List.Choose(Number);

    /// <summary>
    /// Gives the row its resting tint before any pointer comes, so List and Number must be set by
    /// then.
    /// </summary>
    protected internal override void WhenCreated() => OnPointerExit(default);

    void Mark(float strength) => Get<Image>()!.Tint = Color.Black.WithAlpha(strength);
}
