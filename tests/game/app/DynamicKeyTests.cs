/*
 * Checks that DynamicKey.Replace swaps words with a leading $ for keys of the player, leaves other
 * keys alone and throws for unknown words.
 */
using KOL.Vantor.Table;

namespace Tests;

public class DynamicKeyTests : WorldTests
{
    [Fact]
    public void WordsWithTheSignStandForThePlayersOwn()
    {
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
        var first = User.Creature.Add("Creature_10006");

        string[] keys = ["Creature_1", "$STARTINGCREATURE", "$ITEMSTARTINGCREATURE", "$MAX", "$JANE"];
        // Results match the keys by position; $STARTINGCREATURE gives a Guid, not a key.
        Assert.Equal(["Creature_1", first.Guid, "Item_Creature_10006", "Creature_10010", "Creature_10002"], keys.Select(DynamicKey.Replace));
        var error = Assert.Throws<NotImplementedException>(() => DynamicKey.Replace("$OTHER"));
        Assert.Equal("Not Implement Parameter : OTHER", error.Message);
    }
}
