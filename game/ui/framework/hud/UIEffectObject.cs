/// <summary>Flashes over the portrait of a creature that uses its skill, and goes by itself.</summary>
public class UIEffectObject : UIEntity, IPooledWidget
{
    /// <summary>
    /// In seconds. The particles all start at 0 and live 0.7 at most, so the default of 1 lets them
    /// finish.
    /// </summary>
    public float lifeTime = 1;

    /// <summary>Whoever made it and has to forget it.</summary>
    internal UISpawner_UIEffectObject Spawner { get; set; }

    public SceneObject Layout() => new(nameof(UIEffectObject), Place.Center(100, 100))
    {
        this,
        new ParticleRenderer
        {
            Sprite = Look.Art("Star"),
            Loops = false,
            Bursts = { new(0, 10) },
            Life = (0.4f, 0.7f),
            Speed = (80, 220),
            Drag = 2,
            Size = (14, 30),
            Turn = (0, 360),
            SizeOverLife = [0.4f, 1, 0],
        },
    };

    /// <summary>
    /// Started on enabling rather than on creation, so an instance that is used again gets a new
    /// countdown.
    /// </summary>
    protected override void WhenEnabled() => StartRoutine(Live());

    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(lifeTime);
        // Looked up only after the wait, because Create sets Spawner once base.Create has
        // returned, when the countdown may already be running. An effect spawned without a spawner
        // goes back through ObjectManager itself.
        if (Spawner != null) Spawner.Remove(this);
        else ObjectManager.UI.Despawn(this);
    }
}

public class UISpawner_UIEffectObject : UISpawner<UIEffectObject>
{
    protected override void WhenCreated()
    {
        base.WhenCreated();
        // Only a missing Id is filled in; one set before stays.
        Id ??= nameof(UIEffectObject);
    }

    /// <summary>
    /// Ties the effect to this spawner, so that its end goes through Remove here instead of a plain
    /// Despawn.
    /// </summary>
    public override UIEffectObject Create()
    {
        var effect = base.Create();
        effect.Spawner = this;
        return effect;
    }
}
