/// <summary>An arc through the air. The place of whoever flies runs over the ground with their shadow, and their figure above it.</summary>
public class Flight(Transform place, Skeleton figure)
{
    const float SquashSeconds = 0.3f;

    Vector3 from, to;
    float seconds, height, passed;

    public bool IsOver => passed >= seconds;

    public void Begin(Vector2 target)
    {
        (from, to, passed) = (place.Position, target.WithZ(), 0);
        var length = Vector3.Distance(from, to);
        (seconds, height) = (0.3f + length * 0.085f, 0.4f + length * 0.3f);
        // Above whatever one flies over.
        figure.SortingOrder = 1;
    }

    public void Step(float deltaTime)
    {
        passed = Math.Min(passed + deltaTime, seconds);
        var part = passed / seconds;
        place.Position = Vector3.Lerp(from, to, part);
        Pose(height * 4 * part * (1 - part), 0.95f + 0.2f * MathF.Abs(1 - 2 * part));
    }

    /// <summary>On the ground again, in a puff of dust.</summary>
    public void Land()
    {
        var dust = new SceneObject("Dust") { EffectParts.Spray("Puff", Color.Hex("#efeaffc0"), 9, 0.7f, 1.7f, gravity: 0, seconds: 0.6f) };
        dust.Transform.Position = place.Position;
        World.Destroy(dust.Place(), 0.6f);
        Tween.Value(0.7f, 1, SquashSeconds, tall => Pose(0, tall)).Ease(Ease.OutBack).On(figure);
    }

    /// <summary>However it ended.</summary>
    public void End()
    {
        figure.SortingOrder = 0;
        figure.KillTweens();
        Pose(0, 1);
    }

    /// <summary>Which way it faces is the sign of its width.</summary>
    void Pose(float above, float tall)
    {
        figure.Transform.LocalPosition = new Vector3(0, above, 0);
        figure.Transform.LocalScale = new Vector3(MathF.CopySign(2 - tall, figure.Transform.LocalScale.X), tall, 1);
    }
}
