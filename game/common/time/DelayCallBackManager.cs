/// <summary>Calls back after a while of scaled time, also across scene loads.</summary>
public class DelayCallBackManager : Vantor.MonoSingletonWithCreateDontDestory<DelayCallBackManager>
{
    readonly Dictionary<int, Routine> pending = [];
    int lastIndex;

    /// <summary>Answers what the call can be cancelled by.</summary>
    public int DelayCallback(float delay, Action onCallback)
    {
        lastIndex = lastIndex + 1 == int.MaxValue ? 0 : lastIndex + 1;
        pending[lastIndex] = StartRoutine(Wait(lastIndex, delay, onCallback));
        return lastIndex;
    }

    public void CancelDelayCallback(int routineIndex)
    {
        if (pending.Remove(routineIndex, out var routine)) StopRoutine(routine);
    }

    IEnumerator<Wait> Wait(int index, float delay, Action onCallback)
    {
        yield return Engine.Wait.Seconds(delay);
        pending.Remove(index);
        onCallback?.Invoke();
    }
}
