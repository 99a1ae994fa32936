/*
 * Links an action to its object and target rows and gathers the effect drawings it can lead to.
 * The gathering walks from action to effects to further actions, with one result set and one set
 * of visited keys passed along.
 */
namespace KOL.Vantor.Table;

public partial class TableSkillActionData
{
    public TableSkillObjectData TableSkillObjectData => Table.SkillObject.GetData(skillObjectKey);

    public TableSkillTargetData TableSkillTargetData => Table.SkillTarget.GetData(actionTarget);

    /// <summary>What the action's effects, and those of the actions that they lead to, show of themselves.</summary>
    public HashSet<string> GetSkillVfxKeys()
    {
        var keys = new HashSet<string>();
        CollectSkillVfxKeys(keys, []);
        return keys;
    }

    void CollectSkillVfxKeys(HashSet<string> keys, HashSet<string> walked)
    {
        // Actions may lead back to each other. With A to B to A, the second visit to A ends here
        // instead of recursing without end.
        if (!walked.Add(Key)) return;
        foreach (var name in effects)
        {
            if (Table.SkillEffect.GetData(name) is not { } effect) continue;
            // An effect with a drawing of its own ends the path: the action behind its skill is
            // followed only when there is none.
            if (!string.IsNullOrEmpty(effect.effectVfx)) keys.Add(effect.effectVfx);
            else Table.SkillAction.GetData(effect.skill)?.CollectSkillVfxKeys(keys, walked);
        }
    }
}
