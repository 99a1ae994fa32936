/// <summary>
/// Reports a level up with the level reached and the stat gains. The creature must already have its
/// new level, because Refresh reads it from there, while the gains come ready-made in the
/// parameter's DiffStat.
/// </summary>
public class UILevelUpResultPopupParam(UIDisplayDiffStat diffStat, CreatureData creatureData) : GrowthResultParam(diffStat, creatureData);

/// <summary>A creature has reached a new level.</summary>
public partial class UILevelUpResultPopup : BaseUIPopup<UILevelUpResultPopupParam>
{
    public UISetterCreatureSkeleton setterCreatureSkeleton;
    public UIText textLv;
    public List<UIGainStatSlot> gainStatSlots;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        GrowthResult.Show(setterCreatureSkeleton.skeleton, Param.CreatureData.TableCreatureEvoData);
        textLv.text = Param.CreatureData.Level.Level.ToString();
        UIGainStatSlot.Show(gainStatSlots, Param.DiffStat);
    }
}
