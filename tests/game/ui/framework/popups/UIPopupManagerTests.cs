/*
 * Checks how UIPopupManager keeps its stack of popups: how they are looked up, closed, queued and
 * reached by the back key. The tests open the small popup classes of PopupWorld, then look at
 * Current or at the messages in Heard. SuddenPopup and StubbornPopup are used where a close has to
 * be complete at once; SpeakingPopup brings in one that lingers while it closes.
 */
namespace Tests;

public class UIPopupManagerTests : PopupWorld
{
    [Fact]
    public void AnUnknownTemplateOpensNothing()
    {
        Assert.Throws<InvalidOperationException>(() => Popups.OpenPopup("NoSuchPopup"));
        // The template exists, but its class is a base of StubbornPopup and not the class asked
        // for. Both calls fail before anything is announced.
        Assert.Throws<InvalidOperationException>(() => Popups.OpenPopupName<StubbornPopup>(nameof(SpeakingPopup)));
        Assert.False(Popups.IsAnyPopupOpening);
        Assert.Empty(Heard);
    }

    [Fact]
    public void AnotherLayoutIsOpenedByItsName()
    {
        var popup = Popups.OpenPopupName<SpeakingPopup>("OtherSpeakingPopup");
        Assert.Contains("UIPopup.Open OtherSpeakingPopup", Heard);
        Assert.Empty(popup.SceneObject.Children);
        Popups.ClosePopup();
        // Opening is announced under the name of the template, closing under that of the class.
        Assert.Contains("UIPopup.Close SpeakingPopup", Heard);
    }

    [Fact]
    public void ClassesAreFoundFromBelowAndClosedFromAbove()
    {
        var first = Popups.OpenPopup<SuddenPopup>();
        var second = Popups.OpenPopup<SuddenPopup>();
        var top = Popups.OpenPopup<StubbornPopup>();
        // All three popups derive from SpeakingPopup, yet none is found: the lookup wants the very
        // class. The next line finds the lower of the two SuddenPopups.
        Assert.Null(Popups.GetPopup<SpeakingPopup>());
        Assert.Same(first, Popups.GetOrOpenPopup<SuddenPopup>());

        // Closing goes the other way and takes the StubbornPopup on top, which derives from
        // SuddenPopup. With the first one closed as well, the second is left.
        Popups.ClosePopup<SuddenPopup>();
        Assert.True(top == null);
        Popups.ClosePopup(first);
        Assert.Same(second, Popups.Current);
    }

    [Fact]
    public void ClearingClosesFromTheTop()
    {
        Popups.OpenPopup<SuddenPopup>();
        Popups.OpenPopup<SpeakingPopup>();
        Popups.OpenPopup<StubbornPopup>();
        Popups.ClearPopup();
        Assert.Equal("UIPopup.Close StubbornPopup, UIPopup.Close SpeakingPopup, UIPopup.Close SuddenPopup",
            string.Join(", ", Heard.Where(said => said.StartsWith("UIPopup.Close", StringComparison.Ordinal))));
    }

    /// <summary>Only the top one is asked. One that is still closing is out of the way.</summary>
    [Fact]
    public void TheBackKeyClosesTheTopOne()
    {
        var lowest = Popups.OpenPopup<StubbornPopup>();
        Popups.OpenPopup<SuddenPopup>();
        Popups.OpenPopup<SpeakingPopup>();
        // The first press closes the SpeakingPopup, the second the SuddenPopup, though the other
        // may still be closing. The third reaches the StubbornPopup, which doesn't support the key
        // and stays.
        PressBack();
        PressBack();
        PressBack();
        Assert.Same(lowest, Popups.Current);
    }

    [Fact]
    public void TheBackKeyClosesAnOpenListFirst()
    {
        var popup = Popups.OpenPopup<SuddenPopup>();
        popup.SceneObject.Add(Look.Dropdown(Place.Center(200, 40), "Chosen", out var dropdown, "one", "two"));
        CanvasInput.Click(dropdown.SceneObject);
        Assert.True(dropdown.objList.Active);
        PressBack();
        // The first press is used up by the open list; the popup goes with the second.
        Assert.Equal((false, popup), (dropdown.objList.Active, Popups.Current));
        PressBack();
        Assert.Null(Popups.Current);
    }

    [Fact]
    public void WaitingOnesOpenOneAfterTheOther()
    {
        Popups.OpenPopup<SuddenPopup>();
        // The condition of the first entry is false, so that popup is skipped and the queue goes
        // on with the StubbornPopup. None of them opens while the popup from the line above is
        // there.
        Popups.RegisterPopup<SuddenPopup>(() => false).RegisterPopup<StubbornPopup>().RegisterPopup<SpeakingPopup>();
        Loop.RunFrame();
        Assert.IsType<SuddenPopup>(Popups.Current);
        Popups.ClosePopup();
        Assert.Null(Popups.Current);
        Loop.RunFrame();
        Assert.IsType<StubbornPopup>(Popups.Current);
        Popups.ClosePopup();
        // No frame is needed here: closing a popup that came from the queue opens the next within
        // the call, whereas after the first, opened directly, the queue waited for a frame.
        Assert.IsType<SpeakingPopup>(Popups.Current);
    }

    [Fact]
    public void OneThatOpensAnotherLiesBelowIt()
    {
        // The inner popup opens while the outer one is still in Initialize, so its message comes
        // first.
        Popups.OpenPopup<SuddenPopup>(new Action<BaseUIPopup>(_ => Popups.OpenPopup<StubbornPopup>()));
        Assert.Equal(["UIPopup.Open StubbornPopup", "UIPopup.Open SuddenPopup"], Heard.Where(said => said.StartsWith("UIPopup", StringComparison.Ordinal)));
    }

    static void PressBack()
    {
        // Pressed for one frame and up again for another, so that the next call counts as a new
        // press.
        Input.PressKey(Key.Escape);
        Loop.RunFrame();
        Input.ReleaseKey(Key.Escape);
        Loop.RunFrame();
    }
}
