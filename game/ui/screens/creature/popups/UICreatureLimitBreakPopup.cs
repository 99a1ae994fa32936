/// <summary>
/// Shows how far a creature's highest level has moved after a rank up. The parameter carries only
/// the creature, whose rank must already be raised when the popup opens, because Refresh reads the
/// new limit from it and the old one from the table.
/// </summary>
public class UICreatureLimitBreakPopupParam(CreatureData creatureData)
{
    public CreatureData CreatureData = creatureData;
}

/// <summary>Announces that a creature can reach higher levels than before.</summary>
public class UICreatureLimitBreakPopup : BaseUIPopup<UICreatureLimitBreakPopupParam>
{
    public Skeleton skeleton;
    public UIText textPreLv;
    public UIText textCurLv;

    public CreatureData Data => Param.CreatureData;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    /// <summary>Below the first rank there is none.</summary>
    public override void Refresh()
    {
        base.Refresh();
        var rank = Data.RankUp.Data;
        // At rank 3 the old limit comes from row 2. When there is no lower row, the present one
        // stands in, and both texts show the same level.
        textPreLv.text = TextFormat.Level((Table.CreatureRank.GetData(rank.rank - 1) ?? rank).maxLevel);
        textCurLv.text = TextFormat.Level(rank.maxLevel);
        GrowthResult.Show(skeleton, Data.TableCreatureEvoData);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_CreatureLevelUp);
    }

    protected override SceneObject[] Layout() => GrowthResult.Layout(LocalizeKey.Localize_Growth_20, OnClosePopup,
        GrowthResult.Figure(out skeleton),
        Look.Title(Place.TopStrip(44), LocalizeKey.Localize_Growth_19, color: Look.SoftText),
        GrowthResult.Levels(out textPreLv, out textCurLv));
}
