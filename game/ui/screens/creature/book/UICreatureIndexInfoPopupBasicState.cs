/// <summary>The creature as it would join the player.</summary>
public partial class UICreatureIndexInfoPopupBasicState : UICreatureIndexInfoPopupState
{
    public UICreatureInfoMiniPopupSetter uiSetter;
    public UICreatureTotalStats uiCreatureTotalStats;

    public override void OnRefresh()
    {
        base.OnRefresh();
        var row = Data.TableCreatureData;
        // The rank comes from the table's rarity and not from the player's own creature: a rarity
        // with the value 0 gives rank 1. Both widgets below must get the same rank.
        var rank = (int)row.rarity + 1;
        uiSetter.Set(Data.Key, 0, rank, row.TableSkillDatas.ConvertAll(static skill => new SkillData(skill.Key, 1)));
        uiCreatureTotalStats.Refresh(Data.Key, 1, rank, 0);
    }
}
