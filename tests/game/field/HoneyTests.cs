/*
 * Puts the player and a creature on the same spot of Field_Cart, then checks that the player walks
 * off it slowly while the creature stays held there.
 */
namespace Tests;

public class HoneyTests : FieldWorld
{
    static readonly Vector3 amidHoney = new(0.5f, -1, 0);

    public HoneyTests() => Enter("Field_Cart");

    [Fact]
    public void TamersGetOnSlowlyAndCreaturesStay()
    {
        var creature = Map.FieldActors.OfType<CreatureFieldActor>().First();
        creature.SetPosition(amidHoney);
        Tamer.SetPosition(amidHoney);
        Input.PressKey(Key.D);
        Loop.Run(0.5f);
        Input.ReleaseKey(Key.D);
        // Half a second at full speed would cover 0.5 of the move speed, so the cap demands at
        // most half of that.
        Assert.InRange(Tamer.Position.X - amidHoney.X, 0.1f, 0.25f * Table.Define.TAMER_DEFAULT_MOVE_SPEED);
        Loop.Run(8);
        Assert.True(creature.IsHeld);
        Assert.InRange(Vector3.Distance(creature.Position, amidHoney), 0, 0.5f);
    }
}
