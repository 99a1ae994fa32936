/*
 * Drives a popup through its life on a screen state: opening from a parameter object, closing by
 * button or message, and refusing to close while locked. The constructor registers the popup's
 * template and makes Screen the current state, which later holds the popup as CurPopup. Open fills
 * in the parameter and adds the popup, and the tests read the outcome from the counters closed and
 * Refused.
 */
using Vantor;
using Vantor.UI;

namespace Tests;

public class UIBasePopupTests : WorldTests
{
    class Screen : BaseUIState { }
    class AskParam : UIBasePopupParam<AskParam> { }
    class AskModel : UIBasePopupModel { }
    class AskView : UIBasePopupView<AskModel> { }

    class Ask : UIBasePopupState<AskModel, AskView>
    {
        public int Refused;

        public override void OnEnterModel()
        {
            base.OnEnterModel();
            // The parameter that Open wrapped with EventParam.Create arrives as item1; the model
            // needs it before it can act on the callbacks and the lock.
            Model.OnEnter(StateParams.Cast<AskParam>().item1);
        }

        public override void OnBlockClosePopup() => Refused++;
    }

    readonly UIState screen;
    readonly Transform root;
    int closed;

    public UIBasePopupTests()
    {
        root = SceneObject.Create("Root").Transform;
        Templates.Register("Popups/Ask", () => new SceneObject("Ask", Place.Fill) { new AskView() });
        UIStateManager.Instance.SetNextStateImmediately<Screen>();
        screen = UIStateManager.Instance.GetCurState();
    }

    Ask Open(AskParam param)
    {
        // Path and name are joined to find the template, so together they must give the registered
        // "Popups/Ask".
        param.SetPoupRoot(root).SetPopupName("Ask").AddCloseCallback(() => closed++).popupPath = "Popups/";
        return (Ask)screen.AddPopup(typeof(Ask), EventParam.Create(param));
    }

    [Fact]
    public void TheCloseButtonTellsTheCallerAndClosesThePopup()
    {
        var popup = Open(AskParam.Create());
        var view = popup.View;
        Assert.Same(root, view.Transform.Parent);
        view.OnCloseClick();
        // A second click on a popup that is already closing must not call the callback again;
        // closed stays at 1.
        view.OnCloseClick();
        Assert.Equal(1, closed);
        Assert.Null(screen.CurPopup);
        // The view is gone after the next frame, and a destroyed view compares equal to null.
        Loop.RunFrame();
        Assert.True(view == null);

        // The state object is reused for the same popup type, but it gets a new, running view.
        Assert.Same(popup, Open(AskParam.Create()));
        Assert.True(popup.View.IsRunning);
    }

    [Fact]
    public void ALockedPopupStaysOpen()
    {
        var popup = Open(AskParam.Create().SetLockClose(true));
        UIStateManager.Send("ClosePopup");
        Assert.Same(popup, screen.CurPopup);
        Assert.Equal(1, popup.Refused);
    }

    [Fact]
    public void PooledParametersComeBackWithoutCallbacks()
    {
        var param = AskParam.Create().SetPopupName("Ask").AddConfirmCallback(() => { }).SetLockClose(true);
        AskParam.Dispose(param);
        AskParam again;
        // Draws parameters until the disposed one turns up, since the pool may hold others before
        // it. The loop ends only if Dispose really gave the object back.
        do again = AskParam.Create();
        while (again != param);
        // The name outlives the return to the pool, while the callback and the lock are reset.
        Assert.Equal(("Ask", null, false), (again.popupName, again.onConfirmCallback, again.isLockClose));
    }
}
