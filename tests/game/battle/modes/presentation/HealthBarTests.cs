/*
 * Checks how the bar over a creature shows health, shield and channel. The front fill takes on a
 * new value at once, while the back fill stays for a moment after a hit and then follows. The
 * constructor places the HUD on a canvas and ties it to the creature; after that the tests change
 * the creature and read the bar. Fills and anchors are shares of the width from 0 to 1, so with
 * 100 health a share of 0.6 is 60 points, and Close compares two of them at a time.
 */
namespace Tests;

/// <summary>The HUD over a creature with 100 health.</summary>
public class HealthBarTests : BattleTests
{
    readonly Creature creature;
    readonly UIActorHud hud;
    readonly UIHealthBar bar;

    public HealthBarTests()
    {
        creature = Place(Team.Player1);
        hud = new UIActorHud();
        var shown = hud.Layout();
        SceneObject.Create("Camera", new Camera());
        var canvas = new SceneObject("Canvas", Engine.Place.Fill) { new Canvas() };
        canvas.Add(shown);
        canvas.Place();
        hud.Initialize(creature);
        bar = hud.uiProgressHp;
    }

    float Front => bar.frontHealthBar.FillAmount;
    float Back => bar.backHealthBar.FillAmount;

    /// <summary>
    /// Each call places another opponent to strike the blow, so the creature is never its own
    /// attacker.
    /// </summary>
    void Hurt(float damage) => creature.TakeDamage(Place(Team.Player2), damage, new DamageInfo(), "");

    [Fact]
    public void ALossChipsOffOnceTheHitsArePast()
    {
        Hurt(40);
        // 40 of 100 are lost: the front drops to 0.6 at once, and the back still shows where the
        // health was.
        Assert.Equal((0.6f, 1f), (Front, Back), Close);
        Loop.Run(0.2f);
        Hurt(20);
        // The second hit lets the first one wait again.
        Loop.Run(0.3f);
        Assert.Equal((0.4f, 1f), (Front, Back), Close);
        // Now 0.85 seconds after the second hit, the back is on its way from 1 down to 0.4 but
        // hasn't arrived.
        Loop.Run(0.55f);
        Assert.InRange(Back, 0.5f, 0.8f);
        // Healing raises 40 to 90, above the back fill, so both stand at 0.9 without a delay.
        creature.TakeHeal(creature, 50, false);
        Assert.Equal((0.9f, 0.9f), (Front, Back), Close);
    }

    /// <summary>
    /// Health, shield, and the two ends of the shield. 50 and 20 fit behind each other, from 0.5 to
    /// 0.7. 80 and 30 would end at 1.1, so the shield moves back to 0.7 and covers the last of the
    /// health. A shield of 100 covers the whole bar.
    /// </summary>
    public static TheoryData<float, float, float, float> Shields => new() { { 80, 30, 0.7f, 1 }, { 50, 20, 0.5f, 0.7f }, { 100, 100, 0, 1 } };

    [Theory, MemberData(nameof(Shields))]
    public void AShieldFollowsTheHealthOrCoversItsEnd(float health, float shield, float from, float to)
    {
        Hurt(100 - health);
        Assert.False(bar.shieldBarRect.SceneObject.Active);
        creature.ShieldPoint = shield;
        Assert.True(bar.shieldBarRect.SceneObject.Active);
        Assert.Equal((from, to), (bar.shieldBarRect.AnchorMin.X, bar.shieldBarRect.AnchorMax.X), Close);
    }

    [Fact]
    public void AChannelMarksTheHealthThatBreaksIt()
    {
        Hurt(20);
        // The mark reaches from the current health down by the gauge: 80 less 30 gives 0.5 to 0.8.
        creature.ChannelingGauge = 30;
        Assert.Equal((0.5f, 0.8f), (bar.damageThresholdRect.AnchorMin.X, bar.damageThresholdRect.AnchorMax.X), Close);
        creature.ChannelingGauge = 0;
        Assert.False(bar.damageThresholdRect.SceneObject.Active);
    }

    [Theory]
    [InlineData(100, 2, 5)]
    [InlineData(100.5f, 1, 4)]
    [InlineData(2000, 4, 5)]
    [InlineData(600000, 2, 5)]
    public void TheMarksFollowTheHighestHealthFromTheStart(float health, float majors, float minors)
    {
        // 100 and 100.5 lie on either side of a step, where 2 and 5 marks turn into 1 and 4.
        var marks = new TickMarks();
        var grid = new UIHealthBarGrid();
        // Told before it has ever run.
        grid.UpdateGrid(health);
        new SceneObject("Grid", Engine.Place.Center(50, 10)) { marks, grid }.Place();
        Assert.Equal((majors, minors), (marks.Material.Numbers["_MajorTickCount"], marks.Material.Numbers["_MinorTicksPerMajor"]));
        // The counts are written into the material. In a shared one, the bar of one creature would
        // change the marks of the others.
        Assert.NotSame(ResourceManager.GetMaterial("M_HealthBar_Grid"), marks.Material);
    }

    [Fact]
    public void NothingIsHeardAfterTheRelease()
    {
        // The creature still loses its 40 health afterwards, but the bar has to stay full as it
        // was.
        hud.Release();
        Hurt(40);
        Assert.Equal(1, Front);
    }

    static bool Close((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) < 0.001f && MathF.Abs(a.Item2 - b.Item2) < 0.001f;
}
