namespace Engine;

/// <summary>Draws the way that its object came, for as long as it lasts.</summary>
public sealed class TrailRenderer : Renderer
{
    readonly record struct Step(Vector2 At, double When);

    const float ShortestStep = 0.05f;

    readonly List<Step> steps = [];

    /// <summary>Seconds of scaled time until a piece is gone.</summary>
    public float Lasts { get; set; } = 0.5f;

    /// <summary>At the object, and where the trail ends.</summary>
    public float StartWidth { get; set; } = 0.2f;
    public float EndWidth { get; set; }
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White.WithAlpha(0);

    public Sprite? Sprite { get; set; }

    /// <summary>Forgets the way, for an object that was put somewhere else.</summary>
    public void Clear() => steps.Clear();

    public override Rect Bounds
    {
        get
        {
            if (steps.Count == 0) return default;
            var (min, max) = (steps[0].At, steps[0].At);
            foreach (var step in steps)
            {
                min = Vector2.Min(min, step.At);
                max = Vector2.Max(max, step.At);
            }
            return Rect.Between(min, max).Grown(MathF.Max(StartWidth, EndWidth));
        }
    }

    protected internal override void WhenEnabled() => Clear();

    /// <summary>The last step follows the object until it is far enough from the one before.</summary>
    protected internal override void AfterFrame()
    {
        var now = new Step(Transform.Position.XY(), Time.Now);
        if (steps.Count > 1 && Vector2.DistanceSquared(steps[^2].At, now.At) < ShortestStep * ShortestStep) steps[^1] = now;
        else steps.Add(now);
        var old = 0;
        while (old < steps.Count - 1 && steps[old + 1].When <= now.When - Lasts) old++;
        steps.RemoveRange(0, old);
    }

    protected internal override void Draw(DrawList to)
    {
        using var lease = Buffers<Ribbon.Point>.Rent(out var band);
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var age = Math.Clamp((float)(Time.Now - steps[i].When) / MathF.Max(Lasts, 0.001f), 0, 1);
            band.Add(new(steps[i].At, (StartWidth + (EndWidth - StartWidth) * age) / 2, Color.Lerp(StartColor, EndColor, age)));
        }
        Ribbon.Draw(to, band, Sprite, 0, round: false);
    }
}
