/*
 * Drives a layered health bar and one with ticks from the same health value. The page fills the
 * fields of MultiBarTest before adding it, as its first methods already use the bars. A blow or a
 * healing goes through Change, which alters curHealth, refreshes number and ticks and then gives
 * the layered bar its new fraction; the events of that bar write the layer label.
 */
using Gallery;

namespace Devtools;

public class MultiBarPage : GalleryPage
{
    public override string Hint => "A bar of twenty layers.  1: a blow, harder each time.  2: as much healing.  3: full again.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var test = new MultiBarTest();
        canvas.Add(Look.Outlined(Place.Center(300, 40).Offset(-100, 90)).As(out test.txtValueCount));
        canvas.Add(Look.Outlined(Place.Center(300, 40).Offset(150, 90)).As(out test.txtLayerCount));
        canvas.Add(Look.Element(Place.Center(600, 60).Offset(0, 30), out test.bar));
        canvas.Add(Look.Element(Place.Center(600, 60).Offset(0, -50), out test.ticks));
        canvas.Add(new SceneObject("Test") { test });
    }
}

public class MultiBarTest : Component
{
    const float FirstBlow = 0.47f;

    public Label txtValueCount, txtLayerCount;
    public MultiHealthBar bar;
    public HealthBarWithTicks ticks;
    public float maxHealth = 12345, damage = 100;
    public int layerCount = 20;

    float curHealth;
    int hitCount;

    /// <summary>
    /// Resets the layered bar but not the number and the ticks, so OnRefresh has to follow.
    /// </summary>
    public void Refill()
    {
        curHealth = maxHealth;
        bar.Reset();
    }

    /// <summary>
    /// The clamp holds health between 0 and maxHealth, also for the negative amounts that Heal
    /// passes.
    /// </summary>
    public void TakeDamage(float amount) => curHealth = Math.Clamp(curHealth - amount, 0, maxHealth);

    public void Heal(float amount) => TakeDamage(-amount);

    public void OnRefresh()
    {
        txtValueCount.Text = $"{curHealth:0}";
        ticks.SetHealth(curHealth, maxHealth);
    }

    public void OnRefreshBar() => bar.UpdateHealth(curHealth / maxHealth, instant: false);

    protected override void WhenEnabled()
    {
        // ShowLayers is called from these events alone, so they are connected before the bar is
        // used.
        bar.OnLayerBroken += (_, _) => ShowLayers();
        bar.OnLayerRecovery += _ => ShowLayers();
        bar.OnRemainingLayersChanged += _ => ShowLayers();
    }

    protected override void WhenStarted()
    {
        bar.Initialize(layerCount);
        Refill();
        // Takes 5802.15 of 12345, so the number starts at 6543.
        Change(() => TakeDamage(maxHealth * FirstBlow));
    }

    protected override void EachFrame()
    {
        // Counts first, so the blows are 100, 200, 300. Healing gives back as much as the latest
        // blow, nothing before the first one, and a refill doesn't start the count again.
        if (Input.WasPressed(Key.D1)) Change(() => TakeDamage(damage * ++hitCount));
        if (Input.WasPressed(Key.D2)) Change(() => Heal(damage * hitCount));
        if (!Input.WasPressed(Key.D3)) return;
        Refill();
        OnRefresh();
    }

    void Change(Action how)
    {
        how();
        OnRefresh();
        OnRefreshBar();
    }

    void ShowLayers() => txtLayerCount.Text = $"X {bar.GetBrokenLayersCount()}/R: {bar.totalLayers}";
}
