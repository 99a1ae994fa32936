/*
 * Checks that a currency cell shows what is left after the chosen amount is taken off, and hides
 * for data that is no currency.
 */
namespace Tests;

public class UIItemCurrencyElementTests : PlayerTests
{
    [Fact]
    public void WhatIsChosenIsNoLongerLeft()
    {
        User.Currency.SetValue("Currency_ExpDrink_000", 5);
        var drink = new GrowthCurrencyData(Table.Currency.Get("Currency_ExpDrink_000"));
        // The selection is static, so leftovers would change the count; 5 owned less 2 chosen
        // shows 3.
        GrowthTempMaterial.Clear();
        GrowthTempMaterial.AddMaterial(drink, 2);
        Look.Element(Place.Fill, out UIItemCurrencyElement cell);
        cell.Initialize(drink);
        Assert.Equal(("3", true), (cell.textCount.Text, cell.objSelect.Active));
        cell.Initialize(new CreatureShortData("Creature_10006"));
        Assert.False(cell.SceneObject.Active);
    }
}
