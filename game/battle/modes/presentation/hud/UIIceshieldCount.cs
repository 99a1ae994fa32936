/// <summary>How many hits the ice around a creature still takes.</summary>
public class UIIceshieldCount : Component, IWidget
{
    public SceneObject goOffset;
    public Label textCount;

    public Creature Creature { get; private set; }

    public SceneObject Layout() => new(nameof(UIIceshieldCount), Place.Center(64, 64))
    {
        this,
        new SceneObject("Offset", Place.Fill)
        {
            Look.Icon(Place.Fill, "Skill_IceShield"),
            Look.Outlined(Place.BottomStrip(30), size: 26).As(out textCount),
        }.SwitchedOff().As(out goOffset),
    };

    /// <summary>The creature forgets who listens when it leaves the battle.</summary>
    public void Initialize(Creature creature)
    {
        Creature = creature;
        creature.OnIceshieldCountChanged += OnIceshieldCountChanged;
        OnIceshieldCountChanged(creature, 0, creature.IceshieldCount);
    }

    void OnIceshieldCountChanged(Creature target, int prev, int curr)
    {
        if (curr > 0) textCount.Text = curr.ToString();
        goOffset.Active = curr > 0;
    }
}
