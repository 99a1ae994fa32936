/*
 * Turns what a child asks for in one direction into the length and room it gets. WidthOf and
 * HeightOf fill in the wishes, then GiveInLine or GiveToEach writes Length and Room for the whole
 * list. Heights may depend on the width, so a child's width must be settled before HeightOf is
 * called.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What a child of a layout group wants and gets in one direction.</summary>
struct Extent
{
    public float Wish, Least;
    /// <summary>Takes a share of the room that is left; when it keeps its length, the room is around it.</summary>
    public bool Grows, KeepsLength;
    public float Length, Room;

    public static Extent WidthOf(SceneObject child, Sizing sizing)
    {
        var rect = child.RectTransform!;
        // A running FitContent for this direction sends the child to Free, so its wish comes from
        // the content and not from its present size.
        if (KeepsOwn(sizing, rect.SpansWidth) && child.Get<FitContent>() is not { Running: true, Width: true })
            return Fixed(rect.ExtraSize.X, sizing);
        return Free(Wishes.Width(child), Wishes.MinWidth(child), sizing, rect.SpansWidth);
    }

    public static Extent HeightOf(SceneObject child, Sizing sizing, float width)
    {
        var rect = child.RectTransform!;
        if (KeepsOwn(sizing, rect.SpansHeight) && child.Get<FitContent>() is not { Running: true, Height: true })
            return Fixed(rect.ExtraSize.Y, sizing);
        return Free(Wishes.Height(child, width), Wishes.MinHeight(child, width), sizing, rect.SpansHeight);
    }

    /// <summary>Deals out the room to children that stand in a line.</summary>
    public static void GiveInLine(List<Extent> extents, float room)
    {
        float wishes = 0, least = 0;
        var growing = 0;
        foreach (var extent in extents)
        {
            wishes += extent.Wish;
            least += extent.Least;
            if (extent.Grows) growing++;
        }
        var extra = growing > 0 ? MathF.Max(0, room - wishes) / growing : 0;
        // With wishes of 300, least lengths of 100 and a room of 200, squeeze is 0.5: each child
        // loses half of what it has above its least. Below the least sum it stays 0, and the
        // children overflow the room.
        var squeeze = wishes > room && wishes > least ? Math.Clamp((room - least) / (wishes - least), 0, 1) : 1;
        // The span gives references into the list; a plain foreach would change copies of the
        // structs.
        foreach (ref var extent in CollectionsMarshal.AsSpan(extents))
        {
            extent.Length = extent.Least + (extent.Wish - extent.Least) * squeeze;
            extent.Room = extent.Length;
            if (!extent.Grows) continue;
            extent.Room += extra;
            if (!extent.KeepsLength) extent.Length = extent.Room;
        }
    }

    /// <summary>Deals out the room to children that each have all of it.</summary>
    public static void GiveToEach(List<Extent> extents, float room)
    {
        foreach (ref var extent in CollectionsMarshal.AsSpan(extents))
        {
            extent.Length = extent.Grows && !extent.KeepsLength ? MathF.Max(room, extent.Least) : Math.Clamp(room, extent.Least, extent.Wish);
            extent.Room = room;
        }
    }

    static bool KeepsOwn(Sizing sizing, bool spans) => !spans && sizing is Sizing.Own or Sizing.Spread;

    static Extent Fixed(float length, Sizing sizing) =>
        new() { Wish = length, Least = length, Grows = sizing == Sizing.Spread, KeepsLength = true };

    /// <summary>
    /// Wish is never left below Least, because Math.Clamp in GiveToEach throws when its bounds are
    /// reversed.
    /// </summary>
    static Extent Free(float wish, float least, Sizing sizing, bool spans) => new()
    {
        Wish = MathF.Max(wish, least),
        Least = least,
        Grows = sizing is Sizing.Fill or Sizing.Spread || sizing == Sizing.Own && spans,
        KeepsLength = sizing == Sizing.Spread && !spans,
    };
}
