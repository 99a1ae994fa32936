/*
 * Shows a creature from its table row, so the player needn't own it. Initialize finds the row by
 * the key in the parameter and calls Refresh, which hands rank, ascend, level and skills to the
 * two elements. These values are virtual, so a derived popup can present the creature in another
 * state.
 */
using KOL.Vantor.Table;

public class UICreatureInfoMiniBasePopupParam(string creatureKey)
{
    public string CreatureKey { get; } = creatureKey;
}

/// <summary>Presents a creature as it comes to the player.</summary>
public partial class UICreatureInfoMiniBasePopup : BaseUIPopup<UICreatureInfoMiniBasePopupParam>
{
    public UICreatureInfoMiniPopupSetter setter;
    public UICreatureTotalStats UICreatureTotalStats;

    public TableCreatureData tableCreatureData { get; private set; }

    /// <summary>
    /// The lowest rarity, 0, starts at rank 1, and a rarity of 2 at rank 3.
    /// </summary>
    public virtual int CreatureRank => (int)tableCreatureData.rarity + 1;
    public virtual int CreatureAscend => 0;
    public virtual int CreatureLevel => 1;

    public override void Initialize()
    {
        base.Initialize();
        // Must come before Refresh, since the rank and the skills are read from this row.
        tableCreatureData = Table.Creature.GetData(Param.CreatureKey);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        setter.Set(tableCreatureData.Key, CreatureAscend, CreatureRank, GetSkillData());
        UICreatureTotalStats.Refresh(tableCreatureData.Key, CreatureLevel, CreatureRank, CreatureAscend);
    }

    public virtual void OnCloseClick() => OnClosePopup();

    /// <summary>Some it can from the start, others come later.</summary>
    public List<SkillData> GetSkillData() => tableCreatureData.TableSkillDatas.ConvertAll(static skill => new SkillData(skill.Key, skill.isInnate ? 1 : 0));
}
