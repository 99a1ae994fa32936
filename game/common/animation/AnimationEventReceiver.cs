/// <summary>Hands the events of clips on to whoever wants them.</summary>
public class AnimationEventReceiver : Component
{
    public Action<string> onAnimationReceived;

    public void OnAnimationEventReceived(string eventName) => onAnimationReceived?.Invoke(eventName);
}
