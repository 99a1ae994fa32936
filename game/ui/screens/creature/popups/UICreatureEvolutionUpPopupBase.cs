/*
 * Holds what the evolution popups share: one creature, its form, and the drawing of both.
 * Initialize copies them from the parameter and then calls Refresh, which subclasses extend. The
 * widgets that Refresh writes to are created in Layout, so that has to run first.
 */
using KOL.Vantor.Table;

public abstract class UICreatureEvolutionUpPopupBaseParam(CreatureData creatureData)
{
    public CreatureData CreatureData = creatureData;
}

/// <summary>Announces the form that a creature has reached.</summary>
public abstract partial class UICreatureEvolutionUpPopupBase : BaseUIPopup<UICreatureEvolutionUpPopupBaseParam>
{
    public UIText textNumber;
    public UIText textName;
    public Skeleton skeletonResult;
    public UICreatureEvo uiCurStar;

    public CreatureData CreatureData { get; private set; }
    public TableCreatureEvoData TableCreatureEvoData { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        CreatureData = Param.CreatureData;
        TableCreatureEvoData = CreatureData.TableCreatureEvoData;
        // Comes last because overrides of Refresh read the two properties set above.
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // Pads to three digits: 7 becomes 007.
        textNumber.text = CreatureData.TableCreatureData.indexNo.ToString("D3");
        textName.text = Localize.Get(TableCreatureEvoData.name);
        GrowthResult.Show(skeletonResult, TableCreatureEvoData);
        uiCurStar.Refresh(TableCreatureEvoData, CreatureData.Ascend.Level, isHidden: false);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_CreatureEvolution);
    }
}
