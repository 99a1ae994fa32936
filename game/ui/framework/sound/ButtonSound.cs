/// <summary>Clicks when its object is clicked.</summary>
public class ButtonSound : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent eventData) => SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Button_Default);
}
