/*
 * Checks which of its faces an item cell shows as its reward changes, and how a currency cell
 * counts down what has been chosen. Cells are reused for several rewards, so each step also checks
 * that the previous face is gone.
 */
namespace Tests;

public class ItemElementTests : PlayerTests
{
    [Fact]
    public void ABoxShowsItsStoneOnceItIsOpen()
    {
        Look.Element(Place.Fill, out UIItemElement cell);
        var box = RewardData.Create("Item_ArtifactBox_Z_2", 1);
        cell.Initialize(box);
        Assert.True(cell.toggleArtifactBox._Toggle);
        // Unpacking changes the reward, and Refresh makes the cell read the same object again.
        box.Unpack();
        cell.Refresh();
        Assert.Equal((false, true), (cell.toggleArtifactBox._Toggle, cell.toggleArtifact._Toggle));
        // An amount of 0 hides the number instead of showing a zero.
        cell.Initialize(RewardData.Create("Item_Gold", 0));
        Assert.Equal((false, true), (cell.toggleArtifact._Toggle, cell.toggleItem._Toggle));
        Assert.False(cell.setterItem.textAmount.SceneObject.Active);
    }

    [Fact]
    public void WhatIsChosenIsNoLongerLeft()
    {
        User.Currency.SetValue("Currency_ExpDrink_000", 5);
        var drink = new GrowthCurrencyData(Table.Currency.Get("Currency_ExpDrink_000"));
        // The selection is static and has to start empty for 5 - 2 to show 3.
        GrowthTempMaterial.Clear();
        GrowthTempMaterial.AddMaterial(drink, 2);
        Look.Element(Place.Fill, out UIItemCurrencyElement cell);
        cell.Initialize(drink);
        Assert.Equal(("3", true), (cell.textCount.Text, cell.objSelect.Active));
        cell.Initialize(new CreatureShortData("Creature_10006"));
        Assert.False(cell.SceneObject.Active);
    }
}
