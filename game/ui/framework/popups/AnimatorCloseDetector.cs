/// <summary>Stands on the state of an animator in which a popup closes, and tells the popup.</summary>
public sealed class AnimatorCloseDetector : StateBehaviour
{
    public Action OnStateEntered;
    public Action OnStateExited;

    protected override void WhenEntered(Animator animator) => OnStateEntered?.Invoke();

    protected override void WhenLeft(Animator animator) => OnStateExited?.Invoke();
}
