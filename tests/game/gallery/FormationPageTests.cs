/*
 * Drags creatures between the map and the bench and reads the outcome from the numbers on the
 * seats. SlotAt and SeatAt turn places of the world into points of the screen, Drag plays the
 * pointer there, and Places gives one sign for each seat.
 */
using Gallery;

namespace Tests;

/// <summary>Arranges a team as a player does, with the pointer alone.</summary>
public class FormationPageTests : WorldTests
{
    public FormationPageTests()
    {
        GalleryShow.Start("formation");
        Loop.Run(0.2f);
    }

    static FormationHandler Map => World.Find<FormationHandler>();

    /// <summary>The numbers on the creatures below: the places that the formation has for them.</summary>
    static string Places => string.Join(" ", World.FindObject("Bench").Children.Select(seat => seat.InChildren<Label>() is { Text.Length: > 0 } number ? number.Text : "."));

    static Vector2 SlotAt(int slot) => Camera.Main.WorldToScreen(Map.GetCreaturePosition(Team.Player1, slot));

    static Vector2 SeatAt(int seat) => Camera.Main.WorldToScreen(World.FindObject("Bench").Children[seat].RectTransform.WorldRect.Center.WithZ());

    static void Drag(Vector2 from, Vector2 to)
    {
        // Each change of the pointer gets a frame, or press and release would fall together. With
        // the same point twice this is a tap.
        Input.MovePointer(from);
        Input.PressPointer();
        Loop.RunFrame();
        Input.MovePointer(to);
        Loop.RunFrame();
        Input.ReleasePointer();
        Loop.Run(0.1f);
    }

    [Fact]
    public void TheFormationFollowsWhatHappensOnTheMap()
    {
        Assert.Equal("1 2 3 4 5 . .", Places);
        // The first and the fourth creature change places, so their seats now read 4 and 1.
        Drag(SlotAt(0), SlotAt(3));
        Assert.Equal("4 2 3 1 5 . .", Places);
        // A tap on the map sends the creature there away: the fourth seat loses its 1...
        Drag(SlotAt(3), SlotAt(3));
        Assert.Equal(". 2 3 1 5 . .", Places);
        Assert.Null(Map.GetUnit(Team.Player1, 3));
        // A tap on the last seat puts its creature on the free place, which is the fourth.
        Drag(SeatAt(6), SeatAt(6));
        Assert.Equal(". 2 3 1 5 . 4", Places);
        Assert.Equal(Map.GetCreaturePosition(Team.Player1, 3), Map.GetUnit(Team.Player1, 3).Position);
    }
}
