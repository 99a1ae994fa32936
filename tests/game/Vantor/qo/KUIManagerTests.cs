/*
 * Checks how modal and non-modal screens open, stack, close and answer on the framework's global
 * canvas. The constructor starts the small program, Ask opens a modal whose answer goes to
 * results, and the loop has to run before a closing screen is really gone and its view can be
 * counted.
 */
using qo;
using static Tests.KFramework;

namespace Tests;

public class KUIManagerTests : WorldTests
{
    readonly List<string> results = [];

    public KUIManagerTests() => Start();

    Question Ask(string text) => Question.OpenUI(text, results.Add);

    [Fact]
    public void ModalsStackAndAnswerWhenTheyClose()
    {
        var (a, b, c, d) = (Ask("a"), Ask("b"), Ask("c"), Ask("d"));
        Loop.Run(0.1f);
        Assert.Equal(KUIState.enabled, d.State);

        // Closes a modal from the middle of the stack; it waits as toBeClosing until the loop
        // runs, and c above it stays enabled.
        b.Close();
        Assert.Equal(KUIState.toBeClosing, b.State);
        Loop.Run(0.1f);
        Assert.Equal((KUIState.disabled, KUIState.enabled), (b.State, c.State));

        // Closes c and d but leaves a. The next call returns false because b is already closed.
        Assert.True(a.CloseAbove(includeMyself: false));
        Assert.False(b.CloseAbove(includeMyself: true));
        Loop.Run(0.1f);
        // The answers come from the lower modal to the upper one, c before d.
        Assert.Equal(["answer to b", "answer to c", "answer to d"], results);
        Assert.Same(a, World.Find<QuestionView>().Context);
        Assert.Single(World.FindAll<QuestionView>());
    }

    [Fact]
    public void ANonModalIsOpenOnceAndCanBeOpenedAgain()
    {
        var map = MapContext.OpenUI(null);
        // While the map is open, a second request gives null instead of the open instance, which
        // is reached through Instance.
        Assert.Null(MapContext.OpenUI(null));
        Assert.Same(map, MapContext.Instance);
        map.Close();
        map.Close();
        Loop.Run(0.1f);
        Assert.Null(MapContext.Instance);
        // The closed context object itself can be opened again and gets one new view.
        Assert.True(map.Open());
        Assert.Single(World.FindAll<MapView>());
    }

    class NewsView : KUIModalView<News>;

    class News : KUINonModal<News>
    {
        public override void Init(Dictionary<string, object> param) { }
        public override Dictionary<string, object> OnClosed() => null;
    }

    /// <summary>Nobody could close it again.</summary>
    [Fact]
    public void AViewOfTheOtherKindIsNotShown()
    {
        KTemplates.RegisterView<News>(static () => new SceneObject("News", Place.Fill) { new NewsView { layerID = 1 } });
        // NewsView is a modal view for a non-modal context. Open fails on the cast, and the check
        // below makes sure that no view is left behind.
        Assert.Throws<InvalidCastException>(() => new News().Open());
        Assert.Null(World.Find<NewsView>());
    }

    /// <summary>The global canvas serves the next scene too, with what is open in it.</summary>
    [Fact]
    public void ScreensOutliveAChangeOfScene()
    {
        var question = Ask("stay?");
        KSceneManager.Instance.OpenScene<SecondScene>(new Param());
        Loop.Run(0.5f);
        Assert.Equal(KUIState.enabled, question.State);
        question.Close();
        // Opened in the same frame in which the other closes: the new modal stays, and just the
        // closed one has answered.
        Ask("more?");
        Loop.Run(0.1f);
        Assert.Equal(["answer to stay?"], results);
        Assert.Single(World.FindAll<QuestionView>());
    }
}
