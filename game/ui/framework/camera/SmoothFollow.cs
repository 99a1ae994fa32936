/// <summary>Brings a value to its target without overshooting, in about the given time. It keeps its speed from step to step.</summary>
public struct SmoothFollow
{
    Vector3 velocity;

    public void Stop() => velocity = Vector3.Zero;

    public Vector3 Step(Vector3 current, Vector3 target, float time, float step)
    {
        if (time <= 0 || step <= 0) return step > 0 ? target : current;
        // A spring that is damped just so much that it never swings through, solved exactly: the length of steps doesn't matter.
        var pull = 4 / time;
        var away = current - target;
        var drift = velocity + away * pull;
        var left = MathF.Exp(-pull * step);
        velocity = (velocity - drift * (pull * step)) * left;
        return target + (away + drift * step) * left;
    }

    public float Step(float current, float target, float time, float step) => Step(new Vector3(current), new Vector3(target), time, step).X;
}
