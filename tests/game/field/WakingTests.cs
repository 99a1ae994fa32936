namespace Tests;

public class WakingTests : FieldWorld
{
    /// <summary>A guest and a wild creature wait for the same match, a home for the next one.</summary>
    const string Guest = "FieldObject_040604", Splasher = "FieldObject_020601", Home = "FieldObject_010601";

    public WakingTests()
    {
        User.Field.ClearField();
        Enter("Field_SnowGate");
    }

    static string Out => string.Join(" ", new[] { Guest, Splasher, Home }.Where(static key => Map.GetActorByKey(key) != null));

    /// <summary>Also in a save from before there was anybody to wake.</summary>
    [Theory]
    [InlineData(2, "")]
    [InlineData(3, $"{Guest} {Splasher}")]
    [InlineData(4, $"{Guest} {Splasher} {Home}")]
    public void EachMatchBringsOutWhoWaitsForIt(int progress, string expected)
    {
        User.Field.m_FieldObjectDatas.Clear();
        User.Field.FieldProgress = progress;
        Enter();
        Loop.Run(1);
        Assert.Equal(expected, Out);
        User.Save();
        DataManager.Instance.Initialize();
        Enter();
        Assert.Equal(expected, Out);
    }

    [Fact]
    public void NobodyComesOutBehindATalk()
    {
        var popup = UIPopupManager.Instance.OpenPopup<UIDialoguePopup>(new UIDialoguePopupParam("Npc_10002", "01010101"));
        User.Field.FieldProgress = 3;
        Loop.Run(1);
        Assert.Equal("", Out);
        UIPopupManager.Instance.ClosePopup(popup);
        Loop.Run(1);
        Assert.Equal($"{Guest} {Splasher}", Out);
    }
}
