public partial class UILocalCharacter : IWidget
{
    /// <summary>
    /// Figure and glitter both run on unscaled time, so they keep moving while the game is paused.
    /// </summary>
    public SceneObject Layout() => new(nameof(UILocalCharacter), Place.Bottom(160, 200))
    {
        this,
        new SceneObject("Figure", Place.Bottom(0, 0)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
        new SceneObject("Glitter", Place.Center(100, 100))
        {
            new ParticleRenderer
            {
                // One burst of 14 without a loop, played when the object wakes. It is built
                // switched off, or it would glitter at first sight without a new skin.
                Sprite = Look.Art("Star"),
                Loops = false,
                Bursts = { new(0, 14) },
                SourceSize = new Vector2(60, 90),
                Life = (0.5f, 0.9f),
                Speed = (60, 160),
                Size = (16, 34),
                SizeOverLife = [0.3f, 1, 0],
                Unscaled = true,
            },
        }.SwitchedOff().As(out fxSkinChanged),
        Look.Outlined(Place.BottomStrip(28).Offset(0, -34), size: 20).As(out textName),
    };
}
