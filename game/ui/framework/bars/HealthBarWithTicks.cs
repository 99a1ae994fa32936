/// <summary>A plain bar with marks at equal distances.</summary>
public class HealthBarWithTicks : Component, IWidget
{
    public Image healthBarFill;
    public SceneObject tickContainer;
    /// <summary>
    /// Ten segments need nine marks, as the two ends get none.
    /// </summary>
    public int segmentCount = 10;
    public float tickWidth = 2;
    public Color tickColor = new(0, 0, 0, 0.5f);

    public float currentHealth { get; private set; }
    public float maxHealth { get; private set; }

    public SceneObject Layout() => new(nameof(HealthBarWithTicks), Place.Center(500, 44))
    {
        this,
        Look.Gauge(Place.Fill, Look.Good).As("Fill", out healthBarFill),
        new SceneObject("Ticks", Place.Fill.Inset(4)).As(out tickContainer),
    };

    public void SetHealth(float current, float max)
    {
        (currentHealth, maxHealth) = (current, max);
        // The share of the whole: 30 of 120 fills 0.25.
        healthBarFill.FillAmount = current / max;
    }

    /// <summary>Again after a change of their number.</summary>
    public void GenerateTicks()
    {
        // Goes through a copy, since destroying a mark changes Children. Without this step the old
        // marks would stay among the new ones.
        foreach (var old in tickContainer.Children.ToArray()) World.DestroyNow(old);
        // The cast keeps the fraction; whole numbers would put each mark at 0. With one segment or
        // fewer there are no marks.
        for (var i = 1; i < segmentCount; i++) tickContainer.Add(Tick((float)i / segmentCount));
    }

    /// <summary>
    /// Later changes of width or colour also show only after another GenerateTicks.
    /// </summary>
    protected override void WhenStarted() => GenerateTicks();

    SceneObject Tick(float at) => new("Tick", new Place(new(at, 0), new(at, 1), new(0.5f), Vector2.Zero, new(tickWidth, 0))) { new Image { Tint = tickColor, TakesPointer = false } };
}
