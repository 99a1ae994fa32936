/// <summary>
/// Tells the player that a creature has gone up by one level, with the old and new level side by
/// side. Initialize calls Refresh, which fills the widgets made in Layout and plays the sound, so
/// each further Refresh plays it again.
/// </summary>
public class UICreatureJumpLvUpPopupParam(CreatureData creatureData)
{
    public CreatureData CreatureData = creatureData;
}

/// <summary>Announces a level.</summary>
public class UICreatureJumpLvUpPopup : BaseUIPopup<UICreatureJumpLvUpPopupParam>
{
    public Skeleton skeleton;
    public UIText textPreLv;
    public UIText textCurLv;

    public CreatureData CreatureData => Param.CreatureData;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // The old level is not passed in but counted back from the present one: at level 12 this
        // shows 11 and then 12.
        textPreLv.text = TextFormat.Level(CreatureData.Level.Level - 1);
        textCurLv.text = TextFormat.Level(CreatureData.Level.Level);
        GrowthResult.Show(skeleton, CreatureData.TableCreatureEvoData);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_CreatureLevelUp);
    }

    protected override SceneObject[] Layout() => GrowthResult.Layout(LocalizeKey.Localize_Common_LevelUp_Name, OnClosePopup,
        GrowthResult.Figure(out skeleton),
        GrowthResult.Levels(out textPreLv, out textCurLv));
}
