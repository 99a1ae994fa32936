/*
 * Holds one side of a simulated fight: its creatures by key and the formation drawn from them. A
 * new team starts with each creature of the table, Copy takes over another team's state, and
 * SetAutoFormation refills the formation by combat power. ToBattleData hands both on for the
 * clipboard.
 */
using Newtonsoft.Json;

namespace Simulator;

/// <summary>One side: the creatures that may be chosen, and those that were.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class TeamData
{
    const int LevelAtFirst = 1;

    /// <summary>By their rows.</summary>
    [JsonProperty] public DicT<CreatureData> owns = [];
    [JsonProperty] public FormationData formation = new(Logic.FormationGroup);

    /// <summary>One of each kind.</summary>
    public TeamData()
    {
        foreach (var row in Table.Creature.Values)
        {
            var creature = new CreatureData(row.Key);
            creature.Start();
            creature.Level.SetLevel(LevelAtFirst);
            owns.Add(row.Key, creature);
        }
    }

    /// <summary>
    /// Doesn't run the constructor above, so a null team leaves this one without creatures.
    /// </summary>
    public TeamData(TeamData other) => Copy(other);

    /// <summary>The creatures themselves are shared from then on.</summary>
    public void Copy(TeamData other)
    {
        if (other is null) return;
        // A dictionary of its own: adding or removing here leaves the other team alone, but
        // growing a creature shows in both.
        owns = new DicT<CreatureData>(other.owns);
        formation = new FormationData(Logic.FormationGroup);
        formation.Copy(other.formation);
    }

    /// <summary>The strongest.</summary>
    public void SetAutoFormation()
    {
        // The keys are copied first because Remove works on the formation whose slots are being
        // walked.
        foreach (var slot in formation.SlotInfos.Keys.Order().ToArray())
        {
            formation.Remove(slot);
            EventManager.Send(EventName.Formation.Remove, slot);
        }
        // The place in the ranking becomes the slot: powers 700, 900 and 800 put 900 in slot 0,
        // 800 in slot 1 and 700 in slot 2.
        foreach (var (slot, creature) in owns.Values.OrderByDescending(CombatPower.GetCreaturePower).Take(formation.GetMaxEntryCount()).Index())
        {
            formation.Place(slot, SlotInfo.Convert(slot, creature));
            EventManager.Send(EventName.Formation.Place, creature, slot);
        }
    }

    public BattleData ToBattleData() => new(formation, owns);
}
