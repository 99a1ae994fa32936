/*
 * Follows single popups from opening to release, including those that close early, are destroyed
 * with their scene or throw on the way. PopupWorld collects what popups, events and messages say
 * in Heard, and TakeHeard empties it, so that a check sees just what came since the last one.
 * SuddenPopup ends within the closing call, while SpeakingPopup has an animation and needs frames
 * before it is released. Many tests run both, because the order of the messages differs.
 */
namespace Tests;

public class PopupLifeTests : PopupWorld
{
    /// <summary>
    /// Constants, because attribute arguments must be. The {0} is filled with the popup's name by
    /// string.Format in the test.
    /// </summary>
    const string Closing = "UIPopup.Close {0}, PopupClose {0}", Ending = "release, released, PopupRelease {0}";

    /// <summary>Without a closing animation everything has been said when the call returns.</summary>
    [Theory]
    [InlineData(nameof(SuddenPopup), "closed, " + Ending + ", " + Closing, "")]
    [InlineData(nameof(SpeakingPopup), "closed, " + Closing, Ending)]
    public void EverybodyHearsOfItInThisOrder(string name, string atClose, string afterwards)
    {
        // With game time standing still, the closing animation must still come to its end.
        Time.Scale = 0;
        var popup = Popups.OpenPopup(name);
        Assert.Equal($"opened, UIPopup.Open {name}", TakeHeard());
        Assert.True(popup.IsActive);
        Loop.Run(0.3f);

        popup.OnClosePopup();
        Assert.Equal(string.Format(atClose, name), TakeHeard());
        Loop.RunFrame();
        // One frame after the call the animated popup is still closing; the sudden one, which has
        // nothing left to say, is not.
        Assert.Equal(afterwards != "", popup.IsClosing);
        Loop.Run(0.3f);
        Assert.Equal(string.Format(afterwards, name), TakeHeard());
        Assert.False(popup.IsActive);
        // The variable still holds its object, as the line before shows; it is the type's own ==
        // that reports a destroyed popup as null. Assert.Null would look at the reference instead.
        Assert.True(popup == null);
    }

    [Fact]
    public void ClosedTwiceItEndsOnce()
    {
        var popup = Popups.OpenPopup<SpeakingPopup>();
        // The task stands for the release and not for the close: it is still open a frame after
        // ClosePopup and completes once the animation is over.
        var waiting = popup.ToTask(TestContext.Current.CancellationToken);
        // Takes the place of the handler that says "closed", so only "replaced" may be heard, and
        // just once in spite of two calls.
        popup.SetCloseCallBack(() => Heard.Add("replaced"));
        TakeHeard();
        Popups.ClosePopup(popup);
        Popups.ClosePopup(popup);
        Loop.RunFrame();
        Assert.False(waiting.IsCompleted);
        Loop.Run(0.5f);
        Assert.True(waiting.IsCompleted);
        Assert.Equal(["replaced"], Heard.Where(said => said is "closed" or "replaced"));
        Assert.Single(Heard, "released");
    }

    /// <summary>It finds that there is nothing to show: nobody is told that it is there, and nothing stays behind.</summary>
    [Theory]
    [InlineData(nameof(SuddenPopup))]
    [InlineData(nameof(SpeakingPopup))]
    public void ClosedWhileItInitialisesItNeverOpens(string name)
    {
        // The action is the popup's parameter, which SpeakingPopup runs inside Initialize, so the
        // close arrives before the popup has opened.
        Popups.OpenPopup(name, (BaseUIPopup popup) => popup.OnClosePopup());
        Assert.False(Popups.IsAnyPopupOpening);
        Assert.DoesNotContain("UIPopup.Open " + name, Heard);
        Loop.Run(0.3f);
        Assert.Null(World.Find<SpeakingPopup>());
    }

    [Fact]
    public void ItIsReleasedAlsoWhenItsSceneEnds()
    {
        var waiting = Popups.OpenPopup<SpeakingPopup>().ToTask(TestContext.Current.CancellationToken);
        // No ClosePopup here: the popup goes down with its parent, and whoever awaits it must
        // still be let go.
        World.DestroyNow(RootManager.Root.SceneObject);
        Loop.Run(0.1f);
        Assert.True(waiting.IsCompleted);
        Assert.Single(Heard, "released");
        Assert.False(Popups.IsAnyPopupOpening);
    }

    /// <summary>Whoever opened it gets the error; nothing is left that covers the game or takes its presses.</summary>
    [Theory]
    [InlineData(nameof(SuddenPopup))]
    [InlineData(nameof(SpeakingPopup))]
    public void OneThatFailsToOpenLeavesNothingBehind(string name)
    {
        // The exception comes out of Initialize after the handlers were added, which is why
        // "released" can still be heard from a popup that failed to open.
        Assert.Throws<NotSupportedException>(() => Popups.OpenPopup(name, new Action<BaseUIPopup>(_ => throw new NotSupportedException())));
        Assert.False(Popups.IsAnyPopupOpening);
        Assert.Null(World.Find<BaseUIPopup>());
        Assert.Single(Heard, "released");
    }

    [Fact]
    public void OneThatFailsAsItClosesGoesAllTheSame()
    {
        // Assigned with = and not +=, so the throwing handler replaces the one that says
        // "released". One popup ends after its animation and the other within the call, which
        // covers both ways.
        Popups.OpenPopup<SpeakingPopup>().OnPopupReleased = () => throw new NotSupportedException();
        Popups.OpenPopup<SuddenPopup>().OnPopupReleased = () => throw new NotSupportedException();
        Popups.ClearPopup();
        Loop.Run(0.3f);
        Assert.Null(World.Find<BaseUIPopup>());
    }

    /// <summary>The others close too, and everybody hears of each.</summary>
    [Fact]
    public void AFailingCloseHandlerStopsNothing()
    {
        Popups.OpenPopup<SuddenPopup>();
        // The failing popup lies on top and is closed first, so the one below it closes only if
        // the exception is contained.
        Popups.OpenPopup<SpeakingPopup>().OnPopupClosed = () => throw new NotSupportedException();
        TakeHeard();
        Popups.ClearPopup();
        Assert.False(Popups.IsAnyPopupOpening);
        Assert.Contains(string.Format(Closing, nameof(SpeakingPopup)), TakeHeard());
    }

    [Fact]
    public void WhoeverWaitsForAFailingOneHearsOfItsEnd()
    {
        Popups.OpenPopup<FailingPopup>();
        TakeHeard();
        Popups.ClosePopup();
        Assert.Contains("released, PopupRelease FailingPopup", TakeHeard());
    }
}

public class FailingPopup : SuddenPopup
{
    /// <summary>
    /// Doesn't call the base, so "release" isn't said for this popup, while "released" and the
    /// event still are.
    /// </summary>
    public override void Release() => throw new NotSupportedException();
}
