using Vantor;

namespace Tests;

public class UIStateTests : WorldTests
{
    static readonly List<string> log = [];

    class Screen : BaseUIState
    {
        public override void OnNothingPopupToClose() => log.Add("nothing");
    }

    class Popup : BaseUISubState
    {
        public bool Refuses;

        public override bool IsLockClose() => Refuses;

        public override void OnBlockClosePopup() => log.Add("blocked " + GetType().Name);

        public override void OnEnter() => log.Add("+" + GetType().Name);

        public override void OnExit()
        {
            log.Add("-" + GetType().Name);
            base.OnExit();
        }

        public override void SetOpen(IEventParam nextParams) => log.Add("again " + GetType().Name);

        public override void OnEvent(EventMessage msg)
        {
            base.OnEvent(msg);
            if (msg.Msg == "Hello") log.Add("hello " + GetType().Name);
        }
    }

    class A : Popup { }
    class B : Popup { }
    class C : Popup { }
    class D : Popup { }

    readonly Screen screen;

    public UIStateTests()
    {
        UIStateManager.Instance.SetNextStateImmediately<Screen>();
        screen = (Screen)UIStateManager.Instance.GetCurState();
        log.Clear();
    }

    static string TakeLog()
    {
        var text = string.Join(", ", log);
        log.Clear();
        return text;
    }

    static T Open<T>(UIState on) where T : Popup => (T)on.AddPopup(typeof(T));

    static void PressBack()
    {
        Input.PressKey(Key.Escape);
        Loop.RunFrame();
        Input.PressKey(Key.Escape);
        Loop.RunFrame();
        Input.ReleaseKey(Key.Escape);
        Loop.RunFrame();
    }

    /// <summary>Also when the key repeats because it is held.</summary>
    [Fact]
    public void TheBackKeyClosesTheDeepestPopupOnTop()
    {
        var a = Open<A>(screen);
        var b = Open<B>(screen);
        Open<C>(b);
        Assert.False(a.IsActive);
        TakeLog();
        PressBack();
        Assert.Equal("-C", TakeLog());
        PressBack();
        Assert.Equal("-B", TakeLog());
        Assert.True(a.IsActive);
        PressBack();
        PressBack();
        Assert.Equal("-A, nothing", TakeLog());
        UIStateManager.Send("SetLockClosePopup", true);
        PressBack();
        Assert.Equal("", TakeLog());
    }

    [Fact]
    public void ARefusingPopupStaysButNotWhatIsOnIt()
    {
        Open<A>(screen);
        var b = Open<B>(screen);
        Open<C>(b);
        b.Refuses = true;
        TakeLog();
        UIStateManager.Send("ClosePopup");
        UIStateManager.Send("ClosePopup");
        Assert.Equal("-C, blocked B", TakeLog());
        Open<D>(screen);
        UIStateManager.Send("ClearPopup");
        Assert.Equal("+D, -D", TakeLog());
        Assert.Same(b, screen.CurPopup);
    }

    [Fact]
    public void ClosingAllEndsAtARefusal()
    {
        var a = Open<A>(screen);
        Open<C>(a).Refuses = true;
        Open<B>(screen);
        TakeLog();
        Assert.Equal(RemoveType.Block | RemoveType.Child, screen.RemoveAllPopup());
        Assert.Equal("-B, blocked C", TakeLog());
        // The popup on top is willing, only what stands on it isn't: the new one still opens.
        Assert.NotNull(screen.CloseAddPopup(typeof(B)));
        ((Popup)screen.CurPopup).Refuses = true;
        Assert.Null(screen.CloseAddPopup(typeof(D)));
    }

    [Fact]
    public void APopupLeavesTheMiddleOfItsChain()
    {
        var (a, b, c) = (Open<A>(screen), Open<B>(screen), Open<C>(screen));
        Assert.Equal(RemoveType.Popup, screen.RemovePopup(typeof(B), true));
        Assert.Same(a, c.PreState);
        Assert.Same(c, a.NextState);
        Assert.Same(c, screen.CurPopup);
        Assert.Null(b.Parent);
    }

    [Fact]
    public void NothingOpensOnAPopupThatIsCovered()
    {
        var a = Open<A>(screen);
        var b = Open<B>(screen);
        Assert.Null(a.AddPopup(typeof(C)));
        Assert.Null(b.RecursiveAddParentPopup(2, typeof(C)));
        Assert.Same(screen, b.RecursiveAddParentPopup(1, typeof(C)).Parent);
        TakeLog();
        Assert.Same(screen.CurPopup, screen.AddSinglePopup(typeof(C)));
        Assert.Equal("again C", TakeLog());
    }

    [Fact]
    public void GoingBackToAnOpenPopupClosesWhatCameAfterIt()
    {
        var (a, b) = (Open<A>(screen), Open<B>(screen));
        var c = Open<C>(screen);
        Open<D>(c);
        TakeLog();
        var reopened = c.SetPopup(typeof(B), EventParam.Create(7));
        Assert.Equal("-D, -C, -B, +B", TakeLog());
        Assert.Same(b, reopened);
        Assert.True(reopened.HasParam(0));
        Assert.Same(b, screen.CurPopup);
        Assert.Same(a, b.PreState);
        Assert.False(a.IsActive);
    }

    [Fact]
    public void GoingBackReachesPopupsOnOtherPopups()
    {
        var a = Open<A>(screen);
        var c = Open<C>(a);
        var b = Open<B>(screen);
        TakeLog();
        Assert.Same(c, b.SetPopup(typeof(C)));
        Assert.Equal("-C, +C, -B", TakeLog());
        Assert.Same(a, c.Parent);
        Assert.Same(a, screen.CurPopup);
        Assert.Same(c, a.CurPopup);
    }

    [Fact]
    public void AnInsertedPopupStandsBetweenItsNeighbours()
    {
        var (a, b) = (Open<A>(screen), Open<B>(screen));
        var c = screen.InsertPopup(1, typeof(C));
        Assert.Equal([a, c, b], screen.PopupFSM.CurrentStates);
        Assert.Equal((a, b), (c.PreState, c.NextState));
        Assert.Equal((c, c), (a.NextState, b.PreState));
        Assert.Same(b, screen.CurPopup);
        Assert.Throws<ArgumentOutOfRangeException>(() => screen.InsertPopup(9, typeof(D)));
    }

    class Next : Screen
    {
        public override void OnEvent(EventMessage msg) => log.Add("hello " + GetType().Name);
    }

    [Fact]
    public void PopupsHearAMessageBeforeTheScreenAndTheNextScreenHearsItToo()
    {
        var a = Open<A>(screen);
        Open<C>(a);
        Open<B>(screen);
        UIStateManager.Instance.SetNextState<Next>();
        UIStateManager.Instance.AddSubStateImmediately<D>();
        TakeLog();
        UIStateManager.Send("Hello");
        Assert.Equal("hello B, hello C, hello A, hello Next, hello D", TakeLog());
    }
}
