/*
 * Checks that two screens make their sounds at the right moment and only once. An Ear takes the
 * place of the sound device for the length of a test and counts clips by name.
 */
namespace Tests;

public class ScreenSoundTests : LobbyWidgetTests
{
    readonly Ear heard = new();

    public ScreenSoundTests() => Sounds.Device = heard;

    public override void Dispose()
    {
        // The device is static and would otherwise stay in use after this test.
        Sounds.Device = null;
        base.Dispose();
    }

    /// <summary>The result below it opens in the same frame, with notes of its own.</summary>
    [Fact]
    public void ANewLevelIsHeardWhenItsNumberComes()
    {
        var popup = Popups.OpenPopup<UITamerLevelupPopup>(new UITamerLevelupPopupParam(4, 5));
        Loop.Run(0.5f);
        // Half a second in, the old level is still shown and silent; number and sound must have
        // come together by the full second.
        Assert.Equal(("4", 0), (popup.textLevel.text, heard.Count("TamerUpgrade")));
        Loop.Run(0.5f);
        Assert.Equal(("5", 1), (popup.textLevel.text, heard.Count("TamerUpgrade")));
    }

    [Fact]
    public void ATapOnALessonClicksOnce()
    {
        SceneObject.Create("Camera", new Camera { Size = 3.6f });
        var lesson = Show(new UITutoDialogue());
        lesson.SceneObject.Active = true;
        lesson.Play("Hello");
        Loop.Run(0.1f);
        Hand.Tap(lesson.imageTouch);
        Assert.Equal(1, heard.Count("Click"));
    }
}
