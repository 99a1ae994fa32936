/*
 * Checks how attackers spread around one target and walk to their places. Attacker places a unit
 * and enters it with StartCombat; SurroundCoordinator then hands out the places, either when asked
 * or while the loop runs. An assignment holds a unit, a position and the index of a place on the
 * ring, which is negative for those who wait behind it. The target stands at the origin, so the
 * length of a position is its distance from the target.
 */
using SurroundCoordinator = UnitLocalAvoidance.SurroundCoordinator;

namespace Tests;

public class UnitLocalAvoidanceTests : BattleTests
{
    const float RingRadius = 1.2f;

    readonly Creature target;

    public UnitLocalAvoidanceTests()
    {
        // Only the components under test move anybody.
        Fight(false);
        target = Place(Team.Player2);
        Loop.Run(1);
    }

    UnitLocalAvoidance Attacker(Vector3 position)
    {
        var attacker = Place(Team.Player1, position, []).Get<UnitLocalAvoidance>();
        attacker.StartCombat(target);
        return attacker;
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(8, 0)]
    [InlineData(10, 2)]
    public void AttackersGetPlacesOfTheirOwnUntilTheRingIsFull(int attackers, int behind)
    {
        // They all come from the left, so the first place taken is 4 of the 8, halfway round the
        // ring.
        for (var i = 0; i < attackers; i++) Attacker(new Vector3(-4, i * 0.1f, 0));
        SurroundCoordinator.RecalculateAllAssignments(target, RingRadius, 8);
        var assignments = SurroundCoordinator.Find(target).Assignments;
        Assert.Equal(attackers, assignments.Select(a => a.Unit).Distinct().Count());
        var onRing = assignments.Where(a => a.SlotIndex >= 0).ToList();
        // Counting different indexes finds two attackers on one place. Of 10, 8 fill the ring and
        // 2 are left over.
        Assert.Equal(attackers - behind, onRing.Select(a => a.SlotIndex).Distinct().Count());
        // The places nearest to them all are taken first.
        Assert.Equal(4, onRing[0].SlotIndex);
        // Those behind stand half a unit further out, at 1.7 instead of 1.2.
        Assert.All(assignments, a => Assert.Equal(a.SlotIndex < 0 ? RingRadius + 0.5f : RingRadius, a.Position.Length(), 3));
    }

    [Fact]
    public void WhoComesBetweenTwoCalculationsGoesStraight()
    {
        var first = Attacker(new Vector3(5, 0, 0));
        Assert.Equal(new Vector3(RingRadius, 0, 0), SurroundCoordinator.RequestOptimalPosition(first, target, RingRadius, 8));
        // The request before this has just calculated the places, so this one isn't among them
        // yet. It gets the point of the ring in its own direction: (3, 4) has length 5, which
        // gives (0.6, 0.8) times 1.2.
        var late = Attacker(new Vector3(3, 4, 0));
        var straight = SurroundCoordinator.RequestOptimalPosition(late, target, RingRadius, 8);
        Assert.Equal(0, Vector3.Distance(straight, new Vector3(0.6f, 0.8f, 0) * RingRadius), 3);
        // Long enough for a new calculation, which gives the late one a place of the ring.
        Loop.Run(0.3f);
        Assert.NotEqual(straight, SurroundCoordinator.RequestOptimalPosition(late, target, RingRadius, 8));
    }

    [Fact]
    public void AnAttackerWalksUpToItsPlaceAndStaysUntilTheTargetFalls()
    {
        var attacker = Attacker(new Vector3(4, 3, 0));
        // The distances are set after this call, so that they hold whatever it takes from the
        // creature.
        attacker.InitializeFromCreature(attacker.Get<Creature>());
        (attacker.m_AttackRange, attacker.m_OptimalAttackDistance) = (2, 1.5f);
        Loop.Run(6);
        // It starts 5 away and has to stop near 1.5; the tolerance allows 1.19 to 1.81.
        Assert.Equal(1.5f, Vector3.Distance(attacker.Transform.Position, target.Position), 0.31f);
        Assert.True(attacker.Get<PathAgent>().IsStopped);
        // The death has to let the agent go again, or the attacker would stay rooted to its place.
        target.ImmediatelyDead();
        Loop.RunFrame();
        Assert.False(attacker.Get<PathAgent>().IsStopped);
    }

    [Fact]
    public void UnitsThatTouchAreToldOfEachOther()
    {
        var other = Place(Team.Player1, 5);
        var told = new List<Unit>();
        var feeler = new UnitInteraction();
        feeler.OnUnitInteracted += told.Add;
        target.SceneObject.Add(feeler);
        // The other unit needs the component as well, though only the target's is listened to.
        other.SceneObject.Add(new UnitInteraction());
        Loop.RunFrame();
        Assert.Empty(told);
        other.Warp(new Vector3(0.5f, 0, 0));
        Loop.RunFrame();
        // The list holds the unit once, so a touch is told a single time in that frame, and only
        // to the one it concerns.
        Assert.Equal([other], told);
    }
}
