public static partial class Look
{
    /// <summary>Light that turns behind something new.</summary>
    public static SceneObject Rays(Place place) => new("Rays", place.AboutMiddle)
    {
        new Image { Sprite = Art("Rays"), TakesPointer = false },
        new ClipPlayer { Unscaled = true, Default = new Clip("Turn") { Wrap = Wrap.Loop }.Ease(Ease.Linear).Rotation((0, 0), (24, 360)) },
    };

    /// <summary>Stars that fly apart once, for everything that has gone well.</summary>
    /// <param name="delay">Seconds.</param>
    public static SceneObject Stars(Place at, float delay = 0, int count = 18) => new("Stars", at)
    {
        new ParticleRenderer
        {
            // Plays on unscaled time, so a changed time scale doesn't slow it. Duration grows with
            // the delay to keep the burst inside the single run: a delay of 0.5 gives 1.5 seconds,
            // with the stars starting at 0.5. Each then swells from 0.4 of its size to full and
            // shrinks to nothing.
            Unscaled = true,
            Sprite = Art("Star"),
            Loops = false,
            Duration = delay + 1,
            Bursts = { new(delay, count) },
            Life = (0.6f, 1.1f),
            Speed = (160, 460),
            Drag = 2.2f,
            Size = (18, 40),
            Turn = (0, 360),
            SizeOverLife = [0.4f, 1, 0],
        },
    };
}
