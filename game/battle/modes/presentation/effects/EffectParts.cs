/// <summary>What effects are put together from: each part is a small cloud of particles that starts when the effect appears.</summary>
/// <remarks>Lengths are in units of the world; a creature is about one high. Sprites in white take the colour, those in colours are given white.</remarks>
static class EffectParts
{
    public static readonly Color White = Color.White;
    public static readonly Color Leaf = Color.Hex("#7fdc5c"), Fire = Color.Hex("#ff8a3a"), Aqua = Color.Hex("#63c4ff"), Air = Color.Hex("#d8f8ff"), Dust = Color.Hex("#d9c7b4");
    public static readonly Color Venom = Color.Hex("#b565f0"), Frost = Color.Hex("#c8f1ff"), Volt = Color.Hex("#ffe45c"), Dream = Color.Hex("#d9ccff"), Light = Color.Hex("#ffe9a0");
    public static readonly Color Good = Color.Hex("#8af26b"), Bad = Color.Hex("#ff6f7d"), Gold = Color.Hex("#ffcc3d");

    /// <summary>Flares up once and is gone.</summary>
    public static ParticleRenderer Flash(string sprite, Color color, float size, float seconds = 0.22f, float turn = 0) => Once(new ParticleRenderer
    {
        Sprite = ResourceManager.GetSprite(sprite),
        Bursts = { new(0, 1) },
        Life = seconds,
        Speed = 0,
        Size = size,
        Turn = turn,
        SizeOverLife = [0.35f, 1, 1.12f],
        ColorOverLife = [White, color, color, color.WithAlpha(0)],
    });

    /// <summary>A ring that runs outwards.</summary>
    public static ParticleRenderer Ring(Color color, float size, float seconds = 0.3f) => Once(new ParticleRenderer
    {
        Sprite = ResourceManager.GetSprite("Bit_Ring"),
        Bursts = { new(0, 1) },
        Life = seconds,
        Speed = 0,
        Size = size,
        SizeOverLife = [0.2f, 0.8f, 1],
        ColorOverLife = [color, color.WithAlpha(0.8f), color.WithAlpha(0)],
    });

    /// <summary>Flies apart in all directions and falls.</summary>
    public static ParticleRenderer Spray(string sprite, Color color, int count, float size, float speed = 3.2f, float gravity = 7, float seconds = 0.45f) => Once(new ParticleRenderer
    {
        Sprite = ResourceManager.GetSprite(sprite),
        Bursts = { new(0, count) },
        Life = (seconds * 0.7f, seconds),
        Speed = (speed * 0.5f, speed),
        Direction = gravity > 0 ? (10, 170) : (0, 360),
        Gravity = new Vector2(0, -gravity),
        Drag = 1.5f,
        SourceSize = new Vector2(0.35f, 0.3f),
        Size = (size * 0.7f, size),
        Turn = (0, 360),
        Spin = (-420, 420),
        SizeOverLife = [0.7f, 1, 0.9f, 0.2f],
        ColorOverLife = [color],
    });

    /// <summary>Floats up in ones and twos, as long as the effect is there or once.</summary>
    public static ParticleRenderer Rise(string sprite, Color color, float size, float rate, float width = 0.9f, float speed = 0.8f, float seconds = 0.8f) => new()
    {
        Sprite = ResourceManager.GetSprite(sprite),
        SortingLayer = "Effect",
        Rate = rate,
        Bursts = { new(0, 2) },
        Life = (seconds * 0.7f, seconds),
        Speed = (speed * 0.7f, speed),
        Direction = (82, 98),
        SourceSize = new Vector2(width, width * 0.35f),
        Size = (size * 0.7f, size),
        SizeOverLife = [0.3f, 1, 0.8f],
        ColorOverLife = [color.WithAlpha(0), color, color, color.WithAlpha(0)],
    };

    public static Circling Circle(string sprite, Color color, int count, float size, float width, float speed = 0.6f) => new()
    {
        Sprite = ResourceManager.GetSprite(sprite),
        Tint = color,
        Count = count,
        SpriteSize = size,
        Size = new Vector2(width, width * 0.36f),
        Speed = speed,
        SortingLayer = "Effect",
    };

    /// <summary>The same on the ground, around the feet.</summary>
    public static ParticleRenderer GroundRing(Color color, float width, float seconds = 0.4f)
    {
        var ring = Ring(color, width * 0.53f, seconds);
        ring.Sprite = ResourceManager.GetSprite("Zone_Ripple");
        ring.SortingLayer = "UpperGround";
        return ring;
    }

    /// <summary>Adds light to what lies behind it.</summary>
    public static ParticleRenderer Glowing(this ParticleRenderer part)
    {
        part.Material = ResourceManager.GetMaterial("Effect_Glow");
        return part;
    }

    /// <summary>Whoever stands there stays to be seen.</summary>
    public static ParticleRenderer Behind(this ParticleRenderer part)
    {
        part.SortingLayer = "UpperGround";
        return part;
    }

    /// <summary>Comes only at the start of the effect.</summary>
    public static ParticleRenderer Once(this ParticleRenderer part)
    {
        part.Loops = false;
        part.Duration = 0.25f;
        part.SortingLayer ??= "Effect";
        return part;
    }

    /// <summary>A drawing that stays.</summary>
    public static SceneObject Picture(string sprite, float size = 1, float x = 0, float y = 0, string layer = "Effect") =>
        new SceneObject("Picture") { new SpriteRenderer { Sprite = ResourceManager.GetSprite(sprite), SortingLayer = layer } }.At(x, y, size);

    public static SceneObject At(this SceneObject part, float x, float y, float size = 1)
    {
        part.Transform.LocalPosition = new Vector3(x, y, 0);
        part.Transform.LocalScale = new Vector3(size);
        return part;
    }

    /// <summary>Moves it by the clip, from its start whenever the effect appears.</summary>
    public static SceneObject Moving(this SceneObject part, Clip clip)
    {
        part.Add(new ClipPlayer { clip });
        return part;
    }

    /// <summary>Swells and shrinks a little, for as long as it is there.</summary>
    public static SceneObject Breathing(this SceneObject part, float seconds = 1.2f)
    {
        var size = part.Transform.LocalScale.X;
        return part.Moving(new Clip("Breathe") { Wrap = Wrap.ThereAndBack }.Scale((0, size * 0.94f), (seconds / 2, size * 1.06f)));
    }

    public static SceneObject Turning(this SceneObject part, float seconds) =>
        part.Moving(new Clip("Turn") { Wrap = Wrap.Loop }.Ease(Ease.Linear).Rotation((0, 0), (seconds, -360)));
}
