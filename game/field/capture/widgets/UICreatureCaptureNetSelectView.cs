/// <summary>Several nets of which one is chosen.</summary>
public class UICreatureCaptureNetSelectView : Component
{
    public List<UISlotCaptureNet> slots = [];

    public void Initialize(Action<int> onClick) { }

    public void Refresh()
    {
        foreach (var slot in slots) slot.Refresh();
    }

    /// <summary>
    /// Clears all slots before marking one, so no earlier choice stays lit. An index outside the
    /// list throws after everything is already off.
    /// </summary>
    public void OnChangeSelected(int index)
    {
        foreach (var slot in slots) slot.Toggle(false);
        slots[index].Toggle(true);
    }

    public void Release()
    {
        foreach (var slot in slots) slot.Release();
    }
}
