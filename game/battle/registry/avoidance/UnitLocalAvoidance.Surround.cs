public partial class UnitLocalAvoidance
{
    /// <summary>Spreads the attackers of one target over places around it.</summary>
    public static class SurroundCoordinator
    {
        /// <summary>
        /// Seconds of engine time for which a calculated set of places stays in use before a
        /// request may replace it.
        /// </summary>
        const float Pause = 0.2f;
        /// <summary>How far behind the ring those stand who found no place on it.</summary>
        const float SecondRow = 0.5f;

        /// <summary>
        /// SlotIndex counts from 0 on the ring and is -1 in the second row. Distance is the way
        /// from the unit to Position at the time of the calculation.
        /// </summary>
        public readonly record struct SlotAssignment(UnitLocalAvoidance Unit, int SlotIndex, Vector3 Position, float Distance);

        public class TargetInfo
        {
            /// <summary>
            /// Holds a unit at most once and a ring slot at most once; only the -1 of the second
            /// row can repeat.
            /// </summary>
            public readonly List<SlotAssignment> Assignments = [];
            public float LastUpdateTime;
        }

        /// <summary>
        /// Shared by all units. An entry appears with the first request for a target and stays
        /// until CleanupTarget takes it out.
        /// </summary>
        static readonly Dictionary<Creature, TargetInfo> s_Targets = [];
        // Used again by each calculation.
        static readonly List<UnitLocalAvoidance> attackers = [];
        static readonly List<SlotAssignment> pairs = [];

        public static Vector3 RequestOptimalPosition(UnitLocalAvoidance requester, Creature target, float attackDistance, int maxSlots)
        {
            // Without a valid target the unit is told to stay where it is, and no entry is made.
            if (target == null || !target.IsValid()) return requester.m_Unit.Position;
            var info = InfoOf(target);
            // The first request after the pause calculates for all attackers of the target, so its
            // attackDistance and maxSlots hold for the others too until the next calculation.
            if (Time.Now - info.LastUpdateTime > Pause)
            {
                RecalculateAllAssignments(target, attackDistance, maxSlots);
                info.LastUpdateTime = (float)Time.Now;
            }
            foreach (var assignment in info.Assignments)
                if (assignment.Unit == requester) return assignment.Position;
            // Reached by a unit that was not among the attackers at the last calculation, for
            // example because it has just chosen this target.
            return requester.InFrontOf(target, attackDistance);
        }

        /// <summary>The nearest pair of attacker and place comes first, until everybody has one.</summary>
        public static void RecalculateAllAssignments(Creature target, float attackDistance, int maxSlots)
        {
            var assignments = InfoOf(target).Assignments;
            assignments.Clear();
            attackers.Clear();
            foreach (var unit in s_AllUnits)
                if (unit.m_CombatTarget == target && unit.m_Unit.IsValid()) attackers.Add(unit);

            pairs.Clear();
            foreach (var attacker in attackers)
                for (var slot = 0; slot < maxSlots; slot++) pairs.Add(To(attacker, slot, SlotOf(target, slot, attackDistance, maxSlots)));
            // Sorted by distance, a pair is taken only if both its unit and its slot are still
            // free. With A-0 at 1, B-0 at 2, B-1 at 3 and A-1 at 4, A gets slot 0, B-0 is passed
            // over, and B gets slot 1.
            pairs.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
            foreach (var pair in pairs)
                if (!assignments.Exists(taken => taken.Unit == pair.Unit || taken.SlotIndex == pair.SlotIndex)) assignments.Add(pair);

            // With 8 attackers and 6 slots, two are left over here. This has to follow the loop
            // above, which fills the ring first.
            foreach (var attacker in attackers)
                if (!assignments.Exists(taken => taken.Unit == attacker)) assignments.Add(InSecondRow(attacker, target, attackDistance, maxSlots));
        }

        public static void CleanupTarget(Creature target) => s_Targets.Remove(target);

        /// <summary>What is known of the attackers of a target, or null.</summary>
        public static TargetInfo Find(Creature target) => s_Targets.GetValueOrDefault(target);

        static TargetInfo InfoOf(Creature target)
        {
            if (!s_Targets.TryGetValue(target, out var info)) s_Targets.Add(target, info = new TargetInfo());
            return info;
        }

        /// <summary>The first one is to the right of the target, the others follow to the left round it.</summary>
        static Vector3 SlotOf(Creature target, int slot, float distance, int maxSlots)
        {
            // The angle is in radians and grows counterclockwise from the X axis: of 4 slots at
            // distance 2, slot 0 lies at (2, 0) from the target and slot 1 at (0, 2).
            var (sin, cos) = MathF.SinCos(MathF.Tau / maxSlots * slot);
            return new Vector3(target.Position.X + cos * distance, target.Position.Y + sin * distance, 0);
        }

        /// <summary>Behind the nearest place of the ring.</summary>
        static SlotAssignment InSecondRow(UnitLocalAvoidance attacker, Creature target, float attackDistance, int maxSlots)
        {
            var (nearest, shortest) = (target.Position, float.MaxValue);
            for (var slot = 0; slot < maxSlots; slot++)
            {
                var place = SlotOf(target, slot, attackDistance, maxSlots);
                if (attacker.DistanceTo(place) < shortest) (nearest, shortest) = (place, attacker.DistanceTo(place));
            }
            var middle = target.Position.XY();
            // Lengthens the line from the target through the nearest place: with an attackDistance
            // of 2 the unit stands 2.5 away.
            return To(attacker, -1, (middle + (nearest.XY() - middle).Normalized() * (attackDistance + SecondRow)).WithZ());
        }

        static SlotAssignment To(UnitLocalAvoidance attacker, int slot, Vector3 place) => new(attacker, slot, place, attacker.DistanceTo(place));
    }
}
