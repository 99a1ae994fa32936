/// <summary>
/// Reports a rank up and brings the stars in one by one. Refresh sets everything to its final
/// state, then Initialize hides the stars and starts a routine that shows them again. A later
/// Refresh does not replay this.
/// </summary>
public class UIRankUpResultPopupParam(UIDisplayDiffStat diffStat, CreatureData creatureData) : GrowthResultParam(diffStat, creatureData);

/// <summary>A creature has risen in rank: its stars come one after the other.</summary>
public partial class UIRankUpResultPopup : BaseUIPopup<UIRankUpResultPopupParam>
{
    public UISetterCreatureSkeleton setterCreatureSkeleton;
    public List<UIGainStatSlot> gainStatSlots;
    public UISetterAscendStar uiSetterAscendStar;
    public Animator[] starAnims;

    /// <summary>Seconds from star to star.</summary>
    public float animTerm = 0.2f;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        // Has to follow Refresh, which sets up the stars, and precede the routine, which switches
        // them on.
        foreach (var star in starAnims) (star.Unscaled, star.SceneObject.Active) = (true, false);
        StartRoutine(ShowStars());
    }

    public override void Refresh()
    {
        base.Refresh();
        GrowthResult.Show(setterCreatureSkeleton.skeleton, Param.CreatureData.TableCreatureEvoData);
        UIGainStatSlot.Show(gainStatSlots, Param.DiffStat);
        uiSetterAscendStar.Set(Param.CreatureData.RankUp.Level, Param.CreatureData.Ascend.Level);
    }

    IEnumerator<Wait> ShowStars()
    {
        var rank = Param.CreatureData.RankUp.Level;
        // At rank 3 the stars come at 0, 0.2 and 0.4 seconds, and only the third, the one just
        // won, gets the trigger. The array length guards against a higher rank.
        for (var i = 0; i < rank && i < starAnims.Length; i++)
        {
            starAnims[i].SceneObject.Active = true;
            if (i == rank - 1) starAnims[i].Fire("RankUp");
            yield return Wait.UnscaledSeconds(animTerm);
        }
    }
}
