/*
 * Checks a speech text that types itself out, stays to be read and then hides. The constructor
 * lays it out and initializes it without an owner; SetText followed by Toggle(true) starts it, and
 * the loop carries it on.
 */
namespace Tests;

public class TalkTests : WorldTests
{
    readonly UIActorHudTalk talk = new() { displayDuration = 3 };

    public TalkTests()
    {
        talk.Layout().Place();
        talk.Initialize(null);
    }

    [Fact]
    public void ATextIsTypedReadAndTakenBack()
    {
        Assert.False(talk.SceneObject.Active);
        talk.SetText("abc").Toggle(true);
        // The first letter is there at once, before a frame has run.
        Assert.Equal("a", talk.textMessage.Text);
        for (var i = 0; i < 8; i++) Loop.RunFrame();
        Assert.Equal("abc", talk.textMessage.Text);
        // The display time starts only after the typing, so the text is still there after these 3
        // seconds and gone 0.2 later.
        Loop.Run(3);
        Assert.Equal("abc", talk.textMessage.Text);
        Loop.Run(0.2f);
        Assert.False(talk.SceneObject.Active || talk.IsRunning);
    }

    [Fact]
    public void ANewTextBeginsAtItsStart()
    {
        talk.SetText("abc").Toggle(true);
        Loop.Run(1);
        talk.SetText("xyz").Toggle(true);
        Assert.Equal("x", talk.textMessage.Text);
    }
}
