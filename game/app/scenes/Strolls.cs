/// <summary>Walks a little, looks around, is happy about something, and walks on.</summary>
public class Strolls : Component
{
    /// <summary>
    /// Units per second, as WalkTo multiplies it by the frame's time.
    /// </summary>
    const float Speed = 0.9f;

    static readonly Vector2 from = new(-1.2f, -2.5f), to = new(3.2f, -1.7f);

    protected override void WhenEnabled() => StartRoutine(Live(Get<Skeleton>()));

    IEnumerator<Wait> Live(Skeleton figure)
    {
        while (true)
        {
            figure.Play("Idle", loop: true);
            yield return Wait.Seconds(RandomSource.Looks.Range(2f, 5f));
            // A joy leads back to Idle instead of on to a walk, so there is always a pause before
            // the next choice.
            if (RandomSource.Looks.Range(0, 3) == 0)
            {
                var joy = figure.Play("Win");
                // Without a clip the wait is 0 seconds and Idle simply starts again.
                yield return Wait.Seconds(joy?.Clip.Length ?? 0);
                continue;
            }
            figure.Play("Walk", loop: true);
            yield return Wait.For(WalkTo(new Vector2(RandomSource.Looks.Range(from.X, to.X), RandomSource.Looks.Range(from.Y, to.Y))));
        }
    }

    IEnumerator<Wait> WalkTo(Vector2 goal)
    {
        // Mirrors the figure to face left; a goal straight above or below leaves it facing right.
        Transform.LocalScale = Transform.LocalScale with { X = goal.X < Transform.LocalPosition.X ? -1 : 1 };
        while (Transform.LocalPosition.XY() is var at && at != goal)
        {
            var way = goal - at;
            var step = Speed * Time.Step;
            // The last step lands exactly on the goal, or the loop's exact comparison might never
            // end. With a step of 0.015 and 0.01 left, it is set to the goal.
            Transform.LocalPosition = (way.Length() <= step ? goal : at + Vector2.Normalize(way) * step).WithZ();
            yield return Wait.Frame;
        }
    }
}
