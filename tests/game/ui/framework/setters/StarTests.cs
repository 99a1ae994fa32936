/*
 * Checks which pictures two kinds of star rows show. Each test creates the element with
 * Look.Element, sets its numbers and compares the sprite names that Shown collects from the active
 * images.
 */
namespace Tests;

public class StarTests : WorldTests
{
    static string Shown(Image[] stars) => string.Join(" ", stars.Where(star => star.SceneObject.Active).Select(star => star.Sprite.Name));

    [Fact]
    public void AscensionsShowOnTheFirstStars()
    {
        Look.Element(Place.Fill, out UISetterAscendStar stars);
        stars.Set(3, 1);
        Assert.Equal("Icon_CreStar01 Icon_CreStar02 Icon_CreStar02", Shown(stars.imageStars));
    }

    /// <summary>The numbers of the pictures: 1 is an empty star, 5 a full one.</summary>
    [Theory]
    [InlineData(0, false, "1")]
    [InlineData(1, false, "2")]
    [InlineData(4, false, "5")]
    [InlineData(4, true, "5 1")]
    [InlineData(5, false, "5 2")]
    [InlineData(8, true, "5 5")]
    [InlineData(20, false, "5 5")]
    [InlineData(-1, true, "")]
    public void FormsFillTheirStarsInFourSteps(int step, bool hasNext, string expected)
    {
        Look.Element(Place.Fill, out UICreatureEvoStar stars);
        // A star takes four steps: step 5 fills the first and puts one into the second, "5 2". At
        // step 4 hasNext adds an empty second star. Both stars are full from 8 on, and below 0
        // nothing is shown.
        stars.Refresh(step, hasNext);
        Assert.Equal(expected, Shown(stars.imageEvos).Replace("Icon_Evo_Star_", ""));
    }
}
