// What flies through the pictures of the story.
public partial class UIProloguePanel
{
    /// <summary>
    /// 960 / 2 = 480, the offset from the picture's centre to its upper edge; Widest spans the
    /// picture from side to side.
    /// </summary>
    const float Highest = PictureHeight / 2, Widest = PictureWidth;

    /// <summary>By the name of the picture. A drawing without an entry is still.</summary>
    readonly Dictionary<string, SceneObject> air = new()
    {
        ["Prologue_Arena"] = Air(new ParticleRenderer
        {
            Sprite = Look.Art("Strip"),
            Rate = 9,
            Life = 9,
            Speed = (80, 130),
            Direction = (255, 285),
            Size = (12, 20),
            Spin = (-200, 200),
            ColorOverLife = [Color.Hex("#ff9ab8"), Color.Hex("#ffd257"), Color.Hex("#6bc7ef")],
        }),
        ["Prologue_Hill"] = Air(new ParticleRenderer
        {
            Sprite = Look.Art("Petal"),
            Rate = 2.5f,
            Life = 16,
            Speed = (50, 80),
            Direction = (225, 250),
            Size = (12, 20),
            Spin = (-60, 60),
            ColorOverLife = [Color.White, Color.Hex("#ffd3e0")],
        }),
        ["Prologue_Evening"] = Air(new ParticleRenderer
        {
            Sprite = Look.Art("Puff"),
            Rate = 5,
            Life = (4, 7),
            Speed = (8, 26),
            SourceSize = new Vector2(Widest, 300),
            Size = (8, 15),
            SizeOverLife = [0, 1, 0.5f, 1, 0],
            ColorOverLife = [Color.Hex("#ffe88a"), Color.Hex("#ffd257")],
        }, height: -20),
    };

    /// <summary>
    /// Compares each key with the wanted name, so at most one entry is on; a null, empty or
    /// unlisted name switches them all off.
    /// </summary>
    void ShowAir(string picture)
    {
        foreach (var (name, particles) in air) particles.Active = name == picture;
    }

    /// <summary>
    /// Builds the emitter switched off, so nothing flies until ShowAir finds its name. Without a
    /// height it sits on the upper edge; the evening passes -20 and so starts just below the
    /// centre.
    /// </summary>
    static SceneObject Air(ParticleRenderer particles, float height = Highest)
    {
        particles.SourceIsRound = false;
        if (particles.SourceSize == default) particles.SourceSize = new Vector2(Widest, 0);
        return new SceneObject("Air", Place.Center(0, 0).Offset(0, height)) { particles }.SwitchedOff();
    }
}
