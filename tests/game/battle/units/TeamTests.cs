/*
 * Checks who counts as friend or foe, and how tribe rules change damage between two tribes. The
 * first two tests question TeamSystem directly; the third fills the rule table, gives creatures
 * rules by key and reads the result from TakeDamage.
 */
using KOL.Vantor.Table;

namespace Tests;

public class TeamTests : BattleTests
{
    /// <summary>
    /// The source itself passes only when SELF comes together with ALLY. SELF alone accepts the
    /// same creatures as ENEMY, and ANY accepts none of the three.
    /// </summary>
    [Theory]
    [InlineData(PrimaryTargetGroup.ENEMY, true, false, false)]
    [InlineData(PrimaryTargetGroup.ALLY, false, true, false)]
    [InlineData(PrimaryTargetGroup.SELF | PrimaryTargetGroup.ALLY, false, true, true)]
    [InlineData(PrimaryTargetGroup.SELF, true, false, false)]
    [InlineData(PrimaryTargetGroup.ANY, false, false, false)]
    public void SkillObjectsAffectOnlyTheirGroup(PrimaryTargetGroup group, bool enemy, bool ally, bool self)
    {
        var source = Place(Team.Player1);
        Assert.Equal((enemy, ally, self), (
            TeamSystem.ValidateTarget(source, Place(Team.Player2), group),
            TeamSystem.ValidateTarget(source, Place(Team.Player1), group),
            TeamSystem.ValidateTarget(source, source, group)));
    }

    [Fact]
    public void TheConfusedTakeTheirOwnSideForTheEnemy()
    {
        var unit = Place(Team.Player1);
        // The flag says whether confusion is heeded: with true a confused unit's enemy is its own
        // team, with false it stays the other one.
        Assert.Equal(Team.Player2, TeamSystem.FindTarget(unit, true, PrimaryTargetGroup.ENEMY));
        unit.AddStatus(Status.Confusion);
        Assert.Equal(Team.Player1, TeamSystem.FindTarget(unit, true, PrimaryTargetGroup.ENEMY));
        Assert.Equal(Team.Player2, TeamSystem.FindTarget(unit, false, PrimaryTargetGroup.ENEMY));
    }

    [Fact]
    public void TribeRulesHelpAgainstTheirTribesAlone()
    {
        // The table must be in place before the rules are set, since creatures name them by key.
        Tables.Set(new TableTribeRule(
        [
            new TableTribeRuleData { Key = "Burns", advantageType = TribeAdvantageType.Offensive, advantageValue = 1.5f, targets = [TribeType.Plant] },
            new TableTribeRuleData { Key = "Cools", advantageType = TribeAdvantageType.Defensive, advantageValue = 0.2f, targets = [TribeType.Fire] },
        ]));
        var (fire, plant) = (Place(Team.Player1, tribe: TribeType.Fire), Place(Team.Player2, health: 1000, tribe: TribeType.Plant));
        fire.SetTribeRuleSystem("Burns");
        // The offensive rule makes 100 into 150. The plant's defensive rule then takes a fifth,
        // 150 * 0.8 = 120, and without the fire's rule 80 remains.
        Assert.Equal(150, plant.TakeDamage(fire, 100, default, ""));
        plant.SetTribeRuleSystem("Cools");
        Assert.Equal(120, plant.TakeDamage(fire, 100, default, ""), 3);
        fire.ReleaseTribeRuleSystem();
        Assert.Equal(80, plant.TakeDamage(fire, 100, default, ""), 3);
        // The plant's rule is defensive, so its own attack is unchanged.
        Assert.Equal(100, fire.TakeDamage(plant, 100, default, ""));
    }
}
