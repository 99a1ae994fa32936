namespace Vantor;

/// <summary>Something that a flying object does for a while. Steps of one order run together, the next order follows them.</summary>
public abstract class SequenceStep : Component
{
    /// <summary>The orders of an object are 0, 1, 2 and so on: its flight ends where one is missing.</summary>
    public int order;
    public EasingType ease = new();
    public float duration = 1;

    protected float elapsedTime;
    protected Vector3 startPos;
    protected Vector3 destPos;
    protected Transform cTrf;

    Action<int> onEnd;

    public bool isPlaying { get; private set; }

    /// <summary>Pauses and battle speed leave it alone.</summary>
    protected abstract bool IsUnscaled { get; }

    protected float Progress => elapsedTime / duration;

    /// <param name="onEnd">Is told the order.</param>
    public virtual void Play(Action<int> onEnd)
    {
        this.onEnd = onEnd;
        elapsedTime = 0;
        isPlaying = true;
    }

    public virtual void End()
    {
        elapsedTime = 0;
        isPlaying = false;
        onEnd?.Invoke(order);
    }

    public virtual void Process()
    {
        if (!isPlaying) return;
        elapsedTime += IsUnscaled ? Time.UnscaledStep : Time.Step;
        if (elapsedTime >= duration) End();
        else DoProcess();
    }

    /// <summary>Shows how far it has come.</summary>
    protected abstract void DoProcess();

    protected virtual void MoveStraight(Vector3 startPos, Vector3 destPos) => cTrf.Position = Easing.Ease(ease, startPos, destPos, Progress);

    protected virtual void MoveCurve(Vector3 startPos, Vector3 curvePoint, Vector3 destPos) => cTrf.Position = Easing.Bezier(ease, startPos, curvePoint, destPos, Progress);

    protected virtual void Scaling(float startScale, float endScale) => cTrf.LocalScale = new Vector3(Easing.Ease(ease, startScale, endScale, Progress));

    /// <summary>Beside the middle of the way: above or below a wide one, left or right of a high one.</summary>
    protected static Vector3 CurvePoint(Vector3 start, Vector3 end, float curvature, bool isRandomDirection)
    {
        if (isRandomDirection && RandomSource.Global.Range(0, 2) == 0) curvature = -curvature;
        return MathF.Abs(end.Y - start.Y) > MathF.Abs(end.X - start.X)
            ? new Vector3(start.X + curvature, (start.Y + end.Y) / 2, 0)
            : new Vector3((start.X + end.X) / 2, start.Y + curvature, 0);
    }
}
