namespace Vantor;

/// <summary>Marks a button whose program gives it no sound: its click is heard by nobody.</summary>
public class ButtonSound : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent eventData) { }
}
