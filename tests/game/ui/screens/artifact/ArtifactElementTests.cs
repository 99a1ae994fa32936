/*
 * Fills one row of an artifact list with four random stones owned by the player and checks what
 * its cells show. Show passes the stones, the current choice and the guids for sale to the row;
 * the tests then read which parts of a cell are active.
 */
namespace Tests;

public class ArtifactElementTests : PlayerTests
{
    readonly UIArtifactScrollFrame row;
    readonly ArtifactData[] stones;
    readonly UISelectArtifactData chosen = new();

    public ArtifactElementTests()
    {
        stones = [.. Enumerable.Range(0, 4).Select(_ => Logic.Artifact.CreateRandomArtifact())];
        foreach (var stone in stones) User.Artifact.Add(stone);
        Look.Element(Place.Fill, out row).Place();
    }

    /// <summary>
    /// Selling is on as soon as one guid is given; Show() without any turns it off again.
    /// </summary>
    void Show(params string[] forSale) => row.Initialize(stones, forSale.Length > 0, chosen, forSale.ToHashSet());

    [Fact]
    public void TheRowShowsWhatIsChosenAndForSale()
    {
        chosen.Select(isEquip: false, stones[1].Guid);
        Show(stones[2].Guid);
        // The row has six cells, so the last two stay empty with four stones.
        Assert.Equal("stone stone+chosen stone+sale stone - -", string.Join(" ", row.uiArtifactElements.Select(Seen)));
        Assert.Equal(Logic.Artifact.GetSellingPrice(stones[2]).price.ToString(), row.uiArtifactElements[2].textPrice.Text);

        Show();
        Assert.Equal("stone stone+chosen stone stone - -", string.Join(" ", row.uiArtifactElements.Select(Seen)));

        static string Seen(UIArtifactElement cell) =>
            (cell.toggler.SceneObject.Active ? "stone" : "-") + (cell.imageSelect.SceneObject.Active ? "+chosen" : "") + (cell.togglerSell.SceneObject.Active ? "+sale" : "");
    }

    [Fact]
    public void ANewStoneIsSeenWithTheFirstPress()
    {
        Show();
        Assert.True(row.uiArtifactElements[0].objRedDot.Active);
        row.uiArtifactElements[0].OnClickItem();
        Assert.False(row.uiArtifactElements[0].objRedDot.Active);
        // The press must reach the stone's own data, not just the dot in the cell.
        Assert.False(stones[0].IsNew);
    }
}
