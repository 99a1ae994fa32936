namespace Engine;

public class Button : Control, IPointerClick
{
    public Action? Clicked { get; set; }

    public virtual void OnPointerClick(PointerEvent eventData)
    {
        if (Interactable) Click();
    }

    /// <summary>Tells the listeners, whatever the state of the button.</summary>
    public void Click() => Listeners.Call(Clicked, this);
}
