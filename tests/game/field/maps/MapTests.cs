/*
 * Checks how written maps become places, grounds and walkable ground. A sketch holds rows of
 * signs, and a legend says what a sign means; MapGrid joins the two, MapField gives the soft edge
 * of a ground, and Paths is asked about a finished map.
 */
namespace Tests;

public class MapTests : WorldTests
{
    static readonly MapLegend legend = new() { Signs = new() { ["~"] = new() { Ground = "Water", Solid = true }, ["i"] = new() { Ground = MapSign.SameGround }, ["^"] = new() { Solid = true } } };

    /// <summary>Rows are written from the top down, and y grows upwards.</summary>
    [Theory]
    [InlineData(-1.5f, 0.5f, null, false)]
    [InlineData(0.5f, 0.5f, "Water", true)]
    [InlineData(1.5f, 0.5f, "Water", false)]
    [InlineData(0.5f, -0.5f, null, false)]
    [InlineData(-2.5f, 0.5f, null, true)]
    [InlineData(0.5f, 1.5f, null, true)]
    public void AMapIsSeenAsItIsWritten(float x, float y, string ground, bool solid)
    {
        // Four places wide and two high, with the origin in the middle: the third sign of the
        // upper row has its middle at (0.5, 0.5). The sign after it takes over the water but not
        // its solidity, and places outside are solid without a ground.
        var grid = new MapGrid(new MapSketch { Rows = ["..~i", "...."] }, legend);
        var place = grid.PlaceAt(new Vector2(x, y));
        Assert.Equal((ground, solid), (grid.GroundAt(place.X, place.Y), grid[place.X, place.Y].Solid));
        Assert.Equal(new Vector2(x, y), grid.MiddleOf(place.X, place.Y));
    }

    [Fact]
    public void AGroundEndsAtTheEdgeOfItsPlaces()
    {
        // Places 0 to 2 have the ground, so the edge lies at 3 times the fineness, where the value
        // is just one half.
        var field = new MapField(6, 6, (x, _) => x < 3);
        Assert.Equal(0.5f, field[3 * MapField.Fineness, 12], 3);
        Assert.True(field[3 * MapField.Fineness - 1, 12] > 0.5f && field[3 * MapField.Fineness + 1, 12] < 0.5f);
        Assert.Equal(0, field[6 * MapField.Fineness, 12]);
    }

    [Fact]
    public void NobodyWalksIntoThePond()
    {
        SceneObject.Create("Map", new MapScenery { Map = "Map_Field_Green" });
        // The scan comes after the scenery, or it would know nothing of the pond.
        Paths.Scan();
        Assert.True(Paths.IsWalkable(new Vector3(0, 0, 0)));
        Assert.False(Paths.IsWalkable(new Vector3(14, -4, 0)));
    }

    [Fact]
    public void AMapKnowsItsOwnSignsBestThenThoseOfItsArea()
    {
        // Only one sign is given by the sketch itself, so the other two show what the named legend
        // adds.
        var legend = MapLegend.For(new MapSketch { Legend = "Ridge", Signs = new() { ["~"] = new() { Ground = "Mud" } } });
        Assert.Equal(("Mud", "Sky", "Stone"), (legend['~'].Ground, legend['^'].Ground, legend['s'].Ground));
    }
}
