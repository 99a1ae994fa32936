using Vantor;

/// <summary>Lets icons fly from where something was won to where it is counted.</summary>
public class SequenceManager : MonoSingleton<SequenceManager>
{
    const int MostIcons = 10;

    static readonly Vector3 punch = new(0.3f, 0.3f, 0);

    /// <param name="type">A template of the sequence pool.</param>
    /// <param name="onSequenceFinished">When it has arrived.</param>
    public void Play(string type, string icon, int sortingOrder, Vector3 from, Transform to, Action onSequenceFinished = null)
    {
        if (ObjectManager.Sequence.Spawn<SequenceObject>(type, RootManager.Root.Sequence) is not { } flying) return;
        flying.Init(icon, sortingOrder);
        flying.Play(from, to, _ =>
        {
            onSequenceFinished?.Invoke();
            Welcome(to);
            ObjectManager.Sequence.Despawn(flying);
        });
    }

    /// <summary>One after the other, around the point; ten at most.</summary>
    public void Play(string type, string icon, int sortingOrder, int amount, float interval, Vector3 from, Transform to, Action onSequenceFinished = null) =>
        StartRoutine(OnPlayAsync(type, icon, sortingOrder, amount, interval, from, to, onSequenceFinished));

    public IEnumerator<Wait> OnPlayAsync(string type, string icon, int sortingOrder, int amount, float interval, Vector3 from, Transform to, Action onSequenceFinished = null)
    {
        for (var i = 0; i < Math.Min(MostIcons, amount); i++)
        {
            Play(type, icon, sortingOrder, from + UtilRandom.GetOnUnitCircle(0, 1), to, onSequenceFinished);
            yield return Wait.UnscaledSeconds(interval);
        }
    }

    static void Welcome(Transform to)
    {
        if (to == null || !to.SceneObject.ActiveInHierarchy) return;
        to.CompleteTweens();
        to.PunchScale(punch, 0.2f, vibrations: 5, elasticity: 0.4f);
    }
}
