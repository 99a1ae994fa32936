/*
 * Presents an ascended creature with its number, name and stat changes. The caller supplies the
 * form separately, and the popup uses that instead of the creature's own. Both parameter fields
 * must be set before opening, since no constructor asks for them.
 */
using KOL.Vantor.Table;

public class UICreaturePromotionPopupParam
{
    public CreatureData data;

    /// <summary>The form to announce.</summary>
    public TableCreatureEvoData evoData;
}

/// <summary>Announces an ascension with what it does to attack and health.</summary>
public class UICreaturePromotionPopup : BaseUIPopup<UICreaturePromotionPopupParam>
{
    public UIText textNumber;
    public UIText textName;
    public UIGrowthStat uiStat;
    public Skeleton skeleton;

    /// <summary>Glows behind it.</summary>
    public Skeleton skeleton2;

    public CreatureData CreatureData => Param.data;
    public TableCreatureEvoData TableCreatureEvoData => Param.evoData;

    public override void Initialize()
    {
        base.Initialize();
        // Needed once for the creature; Refresh leaves the stat widget alone.
        uiStat.Initialize(CreatureData);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        textNumber.text = CreatureData.TableCreatureData.indexNo.ToString("D3");
        textName.text = Localize.Get(TableCreatureEvoData.name);
        // Drawn into 260 where the figure gets the default 230, so that its rim shows around the
        // creature.
        GrowthResult.Show(skeleton2, TableCreatureEvoData, 260);
        GrowthResult.Show(skeleton, TableCreatureEvoData);
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_CreatureGradeUp);
    }

    protected override SceneObject[] Layout() => GrowthResult.Layout(LocalizeKey.Localize_Growth_22, OnClosePopup,
        GrowthResult.Figure(out skeleton, Glow()),
        GrowthResult.Name(out textNumber, out textName),
        Look.Element(Place.Center(300, 76), out uiStat));

    /// <summary>
    /// A fill phase of 1 turns the same form into a plain silhouette. It stands at 48, which is 12
    /// below the figure's 60, so the rim shows at the feet too.
    /// </summary>
    SceneObject Glow() => new("Glow", Place.Bottom(0, 0).Offset(0, 48))
    {
        new Skeleton { Clock = SkeletonClock.Unscaled, Material = new Material("Glow") { FillColor = Look.Accent, FillPhase = 1 }, Tint = Color.White.WithAlpha(0.4f) }.As(out skeleton2),
    };
}
