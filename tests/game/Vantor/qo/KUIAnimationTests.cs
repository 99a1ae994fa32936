/*
 * Checks the timing of KUIAnimation over a root with two children: when parts begin relative to
 * their parent, and that the root reports once the whole tree has finished. Part builds an object
 * with an animator whose clip lengths set the durations, and Expect starts a phase and watches the
 * log around the expected moment.
 */
using qo;

namespace Tests;

public class KUIAnimationTests : WorldTests
{
    readonly List<string> log = [];

    /// <summary>
    /// The animator rests in "Waits" until the triggers "Opened" and "Closed" move it on; open and
    /// close are the clip lengths in seconds.
    /// </summary>
    static SceneObject Part(string name, KUIAnimation animation, float open, float close, params SceneObject[] children)
    {
        var part = new SceneObject(name)
        {
            animation,
            new Animator
            {
                new AnimatorState("Waits") { StateChange.To("Open").On("Opened") },
                new AnimatorState("Open", new Clip("Open", open)) { StateChange.To("Close").On("Closed") },
                new AnimatorState("Close", new Clip("Close", close)),
            },
        };
        part.Add(children);
        return part;
    }

    /// <summary>The parts run for 0.5, 0.3 and 0.3 seconds.</summary>
    [Theory]
    [InlineData(false, 0.5f, 0.3f + 0.2f)]
    [InlineData(true, 0.5f + 0.2f + 0.3f, 0.3f + 0.2f)]
    public void PartsFollowOneAnotherAndTheRootTellsOnceAllAreDone(bool afterParent, float opens, float closes)
    {
        // When children wait for the parent, B ends last: 0.5 for the root, 0.2 delay and 0.3 of
        // its own make 1.0. Otherwise they run alongside and the root's 0.5 decides. Closing takes
        // the children's 0.3 and then the root's 0.2.
        var root = new KUIAnimation { disappearAfterChildren = true };
        Part("Root", root, 0.5f, 0.2f,
            Part("A", new KUIAnimation { appearAfterParent = afterParent, appearAniDelay = afterParent ? 0.1f : 0 }, 0.3f, 0.3f),
            Part("B", new KUIAnimation { appearAfterParent = afterParent, appearAniDelay = afterParent ? 0.2f : 0 }, 0.3f, 0.3f)).Place();
        root.OnAppearAniPlayed += () => log.Add("open");
        root.OnDisappearAniPlayed += () => log.Add("closed");

        // A second without any request shows that nothing opens or reports by itself.
        Loop.Run(1);
        Assert.Empty(log);
        Expect("open", opens, root.Appear);
        Expect("closed", closes, root.Disappear);
    }

    void Expect(string told, float after, Action begin)
    {
        log.Clear();
        begin();
        // The report must fall between 0.05 seconds before and 0.1 after the given time, which
        // leaves room for whole frames.
        Loop.Run(after - 0.05f);
        Assert.Empty(log);
        Loop.Run(0.15f);
        Assert.Equal([told], log);
    }
}
