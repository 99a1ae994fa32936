/*
 * Gives popup tests a canvas to open popups on, and popup classes that report on themselves.
 * Popups write to the static list Heard, and so do the two GameEvent handlers and the listener for
 * UI messages, so that the order between these sources can be checked. The constructor empties the
 * list, builds the root and subscribes; Dispose undoes the subscriptions before the base takes the
 * world down.
 */
namespace Tests;

/// <summary>A world with a place for popups, where everything that is said about them is written down.</summary>
public abstract class PopupWorld : WorldTests, IEventListener
{
    /// <summary>
    /// Static, because popups and the static handlers write to it without knowing the test. What an
    /// earlier test left is cleared in the constructor.
    /// </summary>
    public static readonly List<string> Heard = [];

    protected PopupWorld()
    {
        Heard.Clear();
        UIResource.Initialize();
        var root = new Root();
        var canvas = new SceneObject("Canvas", Place.Fill) { root, new Canvas() }.Place();
        root.UIPopup = root.UIToast = canvas.Transform;
        RootManager.Root = root;
        EventManager.UI.Add(this);
        // Must be matched by the -= in Dispose: the event is static, and a handler left behind
        // would write its lines twice in the next test.
        GameEvent.OnPopupReleased += Released;
        GameEvent.OnPopupClosed += Closed;
    }

    public override void Dispose()
    {
        EventManager.UI.Remove(this);
        GameEvent.OnPopupReleased -= Released;
        GameEvent.OnPopupClosed -= Closed;
        base.Dispose();
    }

    protected static UIPopupManager Popups => UIPopupManager.Instance;

    /// <summary>What was heard since the last time.</summary>
    protected static string TakeHeard()
    {
        var heard = string.Join(", ", Heard);
        Heard.Clear();
        return heard;
    }

    void IEventListener.OnEvent(EventMessage msg)
    {
        // Messages that carry anything but a single string are passed over.
        if (msg.InParams is EventParam<string> name) Heard.Add($"{msg.Msg} {name.item1}");
    }

    static void Released(string name) => Heard.Add("PopupRelease " + name);
    static void Closed(string name) => Heard.Add("PopupClose " + name);
}

/// <summary>Says what happens to it, and does what its parameter says while it initialises.</summary>
public class SpeakingPopup : BaseUIPopup<Action<BaseUIPopup>>
{
    public override void Initialize()
    {
        OnPopupOpened += () => Say("opened");
        OnPopupClosed += () => Say("closed");
        OnPopupReleased += () => Say("released");
        base.Initialize();
        // Comes last, so that an action that closes the popup or throws finds the handlers already
        // in place. Without a parameter nothing happens.
        Param?.Invoke(this);
    }

    public override void Release()
    {
        Say("release");
        base.Release();
    }

    public override void Refresh() => Say("refreshed " + TypeName);

    protected override SceneObject[] Layout() => [new("Panel", Place.Center(100, 100)) { new Image() }];

    /// <summary>
    /// A second template for the same class, opened by this name and without any children.
    /// </summary>
    [OtherLayout("OtherSpeakingPopup")]
    SceneObject[] Other() => [];

    static void Say(string what) => PopupWorld.Heard.Add(what);
}

/// <summary>Comes and goes at once.</summary>
public class SuddenPopup : SpeakingPopup
{
    /// <summary>
    /// Without an animator there is nothing to wait for, so closing and release happen within one
    /// call.
    /// </summary>
    protected override Animator Motion(SceneObject[] layout) => null;
}

public class StubbornPopup : SuddenPopup
{
    public StubbornPopup() => SupportsBackKey = false;
}
