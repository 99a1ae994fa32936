/*
 * Checks that completing a tutorial topic ends play, marks that topic and advances the sequence by
 * one.
 */
namespace Tests;

public class UserTutorialTests : PlayerTests
{
    [Fact]
    public void TopicsAreDoneOneByOne()
    {
        var tutorial = User.Tutorial;
        Assert.True(tutorial.IsPlaying());
        Assert.True(tutorial.SetTutorialID(TutorialType.TryTalk));
        Assert.NotNull(tutorial.GetTutorialData(0));
        // Steps count from zero, so the number of rows is the first index past the end and gives
        // null.
        Assert.Null(tutorial.GetTutorialData(tutorial.TableTutorialDatas.Count));

        tutorial.Complete();
        Assert.Equal((false, true, false, 1), (tutorial.IsPlaying(), tutorial.IsComplete(TutorialType.TryTalk), tutorial.IsAllComplete(), tutorial.TutorialSequenceId));
        foreach (var topic in Enum.GetValues<TutorialType>()) tutorial.Complete(topic);
        Assert.True(tutorial.IsAllComplete());
    }
}
