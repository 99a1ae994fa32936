namespace Engine;

/// <summary>Many short-lived copies of a sprite. They start from the beginning whenever their object becomes active.</summary>
/// <remarks>Lengths are in the units of the object: of the world, or of the canvas that it stands on.</remarks>
public sealed class ParticleRenderer : Renderer
{
    /// <summary>So many at once, so many seconds after the start.</summary>
    public readonly record struct Burst(float At, int Count);

    struct Particle
    {
        public Vector2 At, Speed;
        public float Age, Life, Size, Turn, Spin;
    }

    readonly List<Particle> living = [];
    double clock;
    float due;
    Rect covered;

    public Sprite? Sprite { get; set; }

    /// <summary>How many come in a second.</summary>
    public float Rate { get; set; }

    public List<Burst> Bursts { get; init; } = [];

    /// <summary>Seconds in which particles come, again and again when it loops.</summary>
    public float Duration { get; set; } = 1;
    public bool Loops { get; set; } = true;

    /// <summary>Where they come from: a box around the object, or its ellipse.</summary>
    public Vector2 SourceSize { get; set; }
    public bool SourceIsRound { get; set; } = true;

    /// <summary>Seconds until one is gone.</summary>
    public FloatRange Life { get; set; } = 1;

    public FloatRange Speed { get; set; } = 1;

    /// <summary>Degrees from the right, counter-clockwise.</summary>
    public FloatRange Direction { get; set; } = (0, 360);

    public Vector2 Gravity { get; set; }

    /// <summary>The part of the speed that is lost in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Height of the sprite.</summary>
    public FloatRange Size { get; set; } = 0.2f;

    /// <summary>Degrees at the start, and degrees a second.</summary>
    public FloatRange Turn { get; set; }
    public FloatRange Spin { get; set; }

    /// <summary>Factors of the size from birth to end, evenly spread over the life.</summary>
    public float[] SizeOverLife { get; set; } = [1];

    /// <summary>Colours from birth to end, evenly spread over the life.</summary>
    public Color[] ColorOverLife { get; set; } = [Color.White, Color.White.WithAlpha(0)];

    /// <summary>Those that have come stay where they are when the object moves.</summary>
    public bool InWorld { get; set; }

    /// <summary>They go on while scaled time stands still.</summary>
    public bool Unscaled { get; set; }

    /// <summary>New ones may still come.</summary>
    public bool IsEmitting { get; private set; }

    public int Count => living.Count;

    public void Restart()
    {
        living.Clear();
        clock = 0;
        due = 0;
        IsEmitting = true;
    }

    public override Rect Bounds => InWorld ? covered : covered.Transformed(Transform.ToWorld);

    protected internal override void WhenEnabled() => Restart();

    protected internal override void AfterFrame()
    {
        var step = Unscaled ? Time.UnscaledStep : Time.Step;
        Move(step);
        if (IsEmitting) Emit(step);
        Measure();
    }

    void Move(float step)
    {
        var gravity = InWorld ? Vector2.TransformNormal(Gravity, Transform.ToWorld) : Gravity;
        var kept = 0;
        var all = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(living);
        foreach (ref var particle in all)
        {
            particle.Age += step;
            if (particle.Age >= particle.Life) continue;
            particle.Speed += gravity * step;
            particle.Speed *= MathF.Max(0, 1 - Drag * step);
            particle.At += particle.Speed * step;
            particle.Turn += particle.Spin * step;
            all[kept++] = particle;
        }
        living.RemoveRange(kept, living.Count - kept);
    }

    void Emit(float step)
    {
        var (from, to) = (clock, clock + step);
        clock = to;
        for (due += Rate * step; due >= 1; due--) Add();
        foreach (var burst in Bursts)
            if (IsDue(burst, from, to))
                for (var i = 0; i < burst.Count; i++) Add();
        if (!Loops && clock >= Duration) IsEmitting = false;
    }

    bool IsDue(Burst burst, double from, double to)
    {
        double at = burst.At;
        if (Loops && Duration > 0) at += (Math.Ceiling((to - at) / Duration) - 1) * Duration;
        return at >= from && at < to;
    }

    void Add()
    {
        var random = RandomSource.Looks;
        var place = SourceIsRound ? random.InsideUnitCircle : new Vector2(random.Range(-1f, 1f), random.Range(-1f, 1f));
        var (sin, cos) = MathF.SinCos(Direction.Pick(random) * Angles.ToRadians);
        var particle = new Particle
        {
            At = place * SourceSize / 2,
            Speed = new Vector2(cos, sin) * Speed.Pick(random),
            Life = Life.Pick(random),
            Size = Size.Pick(random),
            Turn = Turn.Pick(random),
            Spin = Spin.Pick(random),
        };
        if (InWorld)
        {
            var toWorld = Transform.ToWorld;
            particle.At = Vector2.Transform(particle.At, toWorld);
            particle.Speed = Vector2.TransformNormal(particle.Speed, toWorld);
            particle.Size *= Transform.WorldScale.Y;
        }
        living.Add(particle);
    }

    void Measure()
    {
        if (living.Count == 0)
        {
            covered = default;
            return;
        }
        var (min, max, largest) = (living[0].At, living[0].At, 0f);
        foreach (var particle in living)
        {
            min = Vector2.Min(min, particle.At);
            max = Vector2.Max(max, particle.At);
            largest = MathF.Max(largest, particle.Size);
        }
        var growth = 0f;
        foreach (var factor in SizeOverLife) growth = MathF.Max(growth, factor);
        // Wide sprites reach further than half their height.
        covered = Rect.Between(min, max).Grown(largest * growth * (Sprite is null ? 1 : MathF.Max(1, Sprite.Size.X / Sprite.Size.Y)));
    }

    protected internal override void Draw(DrawList to)
    {
        var sprite = Sprite ?? Sprite.White;
        var space = InWorld ? Matrix3x2.Identity : Transform.ToWorld;
        var brush = to.Brush;
        foreach (var particle in living)
        {
            var part = particle.Age / particle.Life;
            var height = particle.Size * Along(SizeOverLife, part, static (a, b, t) => a + (b - a) * t);
            var size = new Vector2(height * sprite.Size.X / sprite.Size.Y, height);
            var color = (Color)brush.Tint * Along(ColorOverLife, part, Color.Lerp);
            if (color.A <= 0) continue;
            to.Brush.Tint = color;
            to.Quad(sprite.Texture, Matrix3x2.CreateRotation(particle.Turn * Angles.ToRadians) * Matrix3x2.CreateTranslation(particle.At) * space,
                new Rect(-sprite.Pivot * size, size), sprite.Uv);
        }
        to.Brush = brush;
    }

    static T Along<T>(T[] steps, float part, Func<T, T, float, T> between)
    {
        var at = Math.Clamp(part, 0, 1) * (steps.Length - 1);
        var index = Math.Min((int)at, steps.Length - 2);
        return steps.Length < 2 ? steps[0] : between(steps[index], steps[index + 1], at - index);
    }
}
