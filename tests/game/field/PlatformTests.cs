/*
 * Checks the platform that takes field keys and leads to the next field. Standing on it for a
 * while moves keys from User.Currency to FilledFieldKey, and a full count changes the field. The
 * tests move the player there directly and let the loop run, then compare keys, level and map. Two
 * of them cover the end of the road, where a full platform stays full, and a save that was written
 * there before the road went on.
 */
using KOL.Vantor.Table;

namespace Tests;

public class PlatformTests : FieldWorld
{
    const string Platform = "FieldObject_000002";

    /// <summary>Walking away and back in the middle loses no key, and standing there while the field changes clears only one.</summary>
    [Fact]
    public void KeysOpenTheWayToTheNextField()
    {
        User.Currency.FieldKey.Set(5);
        Tamer.SetPosition(Actor<FieldActor>(Platform).Position);
        Loop.Run(0.3f);
        // One key has moved from the five in hand to the platform. It must still be there after a
        // second spent elsewhere, with the level unchanged.
        Assert.Equal((1, 4), (User.Field.FilledFieldKey, (int)User.Currency.FieldKey));
        Tamer.SetPosition(Vector3.Zero);
        Loop.Run(1);
        Assert.Equal((1, 1), (User.Field.FilledFieldKey, User.Stage.FieldLevel));

        Tamer.SetPosition(Actor<FieldActor>(Platform).Position);
        Loop.Run(0.8f);
        Tamer.SetPosition(Vector3.Zero);
        Loop.RunFrame();
        Tamer.SetPosition(Actor<FieldActor>(Platform).Position);
        Loop.Run(3);
        Assert.Equal((0, 2), (User.Field.FilledFieldKey, User.Stage.FieldLevel));
        // This field takes two keys, one on each visit, so 5 - 2 = 3 remain. Fewer would mean that
        // stepping back on during the change had paid again.
        Assert.Equal(3, User.Currency.FieldKey);
        Assert.Equal("Map_Field_Hill", Map.MapData.prefabName);
        Assert.Equal(Map.StartPoint, Tamer.Position);
    }

    [Fact]
    public void ANewAreaTellsOfTheEmblemOfTheLast()
    {
        // The first field beyond area 1, so the message must name the emblem of area 1. Entering
        // also uses up the changed flag, or the message would come again.
        User.Stage.SetCurrentFieldLevel(Table.Field.Values.First(static field => field.area > 1).level);
        Enter();
        Assert.Contains(World.FindAll<UIToastMessage>(), static toast => toast.textMessage.text.Contains(Localize.Get(LocalizeKey.Localize_AreaSymbol_1), StringComparison.Ordinal));
        Assert.False(User.Stage.IsAreaChanged);
    }

    [Fact]
    public void TheLastFieldStays()
    {
        User.Stage.SetCurrentFieldLevel(Table.Field.GetLastFieldLevel());
        Enter();
        User.Currency.FieldKey.Set(5);
        var platform = FieldActorManager.Instance.Actors.First(static actor => actor is PlatformFieldActor);
        // The platform becomes the target only when progress has reached its own step.
        User.Field.FieldProgress = platform.Data.progress;
        Assert.Same(platform, FieldActorManager.Instance.GetTargetActor());
        Tamer.SetPosition(platform.Position);
        Loop.Run(2);
        // Elsewhere the count falls back to 0 with the new field; here it stays full, and so there
        // is no target left.
        Assert.Equal(User.Field.TargetClearCount, User.Field.FilledFieldKey);
        Assert.True(User.Stage.IsLastField());
        Assert.Contains(World.FindAll<UIToastMessage>(), static toast => toast.textMessage.text == Localize.Get(LocalizeKey.Localize_Field_EndStage));
        Assert.Null(FieldActorManager.Instance.GetTargetActor());
        Assert.Contains(User.Stage.TableAreaData.symbol, User.Stage.AreaSymbols);
    }

    /// <summary>The last field may get a next one, and its people may have moved since the save was written.</summary>
    [Fact]
    public void WhoStoodAtTheEndOfTheRoadGoesOn()
    {
        Enter("Field_Neverdock");
        var platform = FieldActorManager.Instance.Actors.First(static actor => actor is PlatformFieldActor);
        (User.Field.FieldProgress, User.Field.FilledFieldKey) = (platform.Data.progress, User.Field.TargetClearCount);
        User.Field.AddFieldObjectData("FieldObject_050602");
        // The filled count was set to the target just above, yet the fill must not pass as
        // complete, or the player would be stuck here.
        Assert.False(User.Field.IsFillComplete());

        Enter();
        // Compared by Data, because the platform was looked up before the field was entered again.
        Assert.Same(platform.Data, FieldActorManager.Instance.GetTargetActor().Data);
        Tamer.SetPosition(FieldActorManager.Instance.GetTargetActor().Position);
        Loop.Run(3);
        Assert.Equal("Map_Field_MoonShip", Map.MapData.prefabName);
    }
}
