/// <summary>Opens and closes the choice of nets.</summary>
public class UICreatureCaptureNetSelectPanel : Component
{
    public Toggler toggler;
    public UICreatureCaptureNetSelectView netSelectView;

    public void Initialize(Action<int> onChangeNet) { }

    /// <summary>
    /// Opening also refreshes, so the slots show current balances and the given net is marked.
    /// </summary>
    public void OnOpen(int curNetIndex)
    {
        toggler.SetToggle(true);
        Refresh(curNetIndex);
    }

    public void OnClose() => toggler.SetToggle(false);

    /// <summary>
    /// The index is a position in the view's slots and must exist there, as the view doesn't check
    /// it.
    /// </summary>
    public void Refresh(int curNetIndex)
    {
        netSelectView.Refresh();
        netSelectView.OnChangeSelected(curNetIndex);
    }

    public void OnChangeNet(int index) => Refresh(index);

    /// <summary>
    /// Cuts the slots' click callbacks.
    /// </summary>
    public void Release() => netSelectView.Release();
}
