/*
 * Checks which part of an item cell is switched on for a closed box, for the stone out of it and
 * for gold.
 */
namespace Tests;

public class UIItemElementTests : PlayerTests
{
    [Fact]
    public void ABoxShowsItsStoneOnceItIsOpen()
    {
        Look.Element(Place.Fill, out UIItemElement cell);
        var box = RewardData.Create("Item_ArtifactBox_Z_2", 1);
        cell.Initialize(box);
        Assert.True(cell.toggleArtifactBox._Toggle);
        box.Unpack();
        cell.Refresh();
        Assert.Equal((false, true), (cell.toggleArtifactBox._Toggle, cell.toggleArtifact._Toggle));
        // The same cell is used again, so the artifact part must go off; an amount of 0 hides the
        // text.
        cell.Initialize(RewardData.Create("Item_Gold", 0));
        Assert.Equal((false, true), (cell.toggleArtifact._Toggle, cell.toggleItem._Toggle));
        Assert.False(cell.setterItem.textAmount.SceneObject.Active);
    }
}
