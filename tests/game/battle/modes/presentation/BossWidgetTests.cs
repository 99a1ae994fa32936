/*
 * Checks three widgets of the boss display on their own: the cooldown of a skill, the count of ice
 * shields and the applied buffs. Each test places a boss, lays the widget out under a canvas and
 * ties it to the boss or the skill with Initialize. Where a table is needed, the test sets one
 * with a single row.
 */
using KOL.Vantor.Table;

namespace Tests;

public class BossWidgetTests : BattleTests
{
    [Theory]
    [InlineData(10, 2.6f, "3", 0.26f)]
    [InlineData(10, 10, "10", 1)]
    [InlineData(10, 0, null, 0)]
    [InlineData(0, 5, null, 0)]
    public void ASkillSaysWhenItIsReady(float cooldown, float left, string text, float fill)
    {
        // The fill is the time left divided by the cooldown: 2.6 of 10 gives 0.26, with "3" as its
        // text. A skill without a cooldown has to show nothing, even with 5 seconds left, instead
        // of dividing by zero.
        var skill = new Skill();
        var boss = Place(Team.Player2);
        Tables.Set(new TableSkill([new TableSkillData { Key = "Skill", skillType = SkillType.Passive, cooldown = cooldown, actions = [], triggerEvents = [] }]));
        skill.Initialize(boss.SkillSystem, boss, "Skill", 1);
        skill.Cooldown = left;
        var element = new UIBossSkillElement();
        new SceneObject("Canvas", Engine.Place.Fill) { new Canvas(), element.Layout() }.Place();
        element.Initialize(skill);
        // The widget needs a frame to draw, but the cooldown must not run down in it.
        Time.Scale = 0;
        Loop.RunFrame();
        Assert.Equal(text, element.textCooldown.SceneObject.Active ? element.textCooldown.Text : null);
        Assert.Equal(fill, element.imageCooldown.FillAmount, 3);
        Assert.False(element.goNextSkill.Active);
    }

    [Fact]
    public void TheIceIsCounted()
    {
        var boss = Place(Team.Player2);
        var ice = new UIIceshieldCount();
        new SceneObject("Canvas", Engine.Place.Fill) { new Canvas(), ice.Layout() }.Place();
        boss.IceshieldCount = 2;
        ice.Initialize(boss);
        Assert.Equal((true, "2"), (ice.goOffset.Active, ice.textCount.Text));
        // No frame runs between the change and the check, so the widget has to follow the count at
        // once.
        boss.IceshieldCount = 1;
        Assert.Equal("1", ice.textCount.Text);
        boss.IceshieldCount = 0;
        Assert.False(ice.goOffset.Active);
    }

    [Fact]
    public void BuffsAreSeenInTheNextLifeToo()
    {
        Tables.Set(new TableBuff([new TableBuffData { Key = "Fog", type = BuffType.Status, status = Status.Blind }]));
        var boss = Place(Team.Player2);
        var buffs = new UIAppliedBuffHolder();
        new SceneObject("Canvas", Engine.Place.Fill) { new Canvas(), buffs.Layout(Engine.Place.Fill, cells: 2, size: 24) }.Place();
        buffs.Initialize(boss);
        // Initialize isn't called again after the revival. What the widget listens to must
        // therefore outlast the death, or the new buff would stay unseen.
        boss.Die(boss, default);
        boss.Revive(boss, 1);
        boss.TakeBuff(boss, "Fog", 9, 0);
        Assert.True(buffs.uiElements[0].SceneObject.Active);
    }
}
