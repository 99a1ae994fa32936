/*
 * Changes level, rank, ascension and skills on the very CreatureData that the opener hands over.
 * The ladder buttons go through Change, which alters the creature and then redraws everything from
 * it, so no copy of the numbers is kept here. On closing, the popup announces the creature to
 * others.
 */
namespace Devtools;

public class UISimulatorGrowthPopupParam
{
    public CreatureData CreatureData;
}

/// <summary>Grows a creature of the simulator by hand.</summary>
public partial class UISimulatorGrowthPopup : BaseUIPopup<UISimulatorGrowthPopupParam>
{
    public UISetterCreatureElement creatureElement;
    public Label textLevel;
    public UISetterAscendStar setterRank, setterAscend;
    public UISimulatorGrowthSkillContainer skillContainer;

    CreatureData Creature => Param.CreatureData;

    /// <summary>
    /// The skill container needs its creature before Refresh, which ends by reading the skills from
    /// it.
    /// </summary>
    public override void Initialize()
    {
        base.Initialize();
        skillContainer.Data = Creature;
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        creatureElement.Set(Creature);
        textLevel.Text = $"LV.{Creature.Level.Level}";
        setterRank.Set(Creature.RankUp.Level, 0);
        // The ascension stars need the rank too, while the rank stars get a fixed 0 for ascension.
        setterAscend.Set(Creature.RankUp.Level, Creature.Ascend.Level);
        skillContainer.Refresh();
    }

    public void OnClickLvUp() => Change(() => Creature.Level.AddLevel(1));
    public void OnClickLvDown() => Change(() => Creature.Level.AddLevel(-1));
    public void OnClickRankUp() => Change(() => Creature.RankUp.AddLevel(1));
    public void OnClickRankDown() => Change(() => Creature.RankUp.AddLevel(-1));

    // Adding would count into the ascensions of the player's own creatures.
    public void OnClickAscendUp() => Change(() => Creature.Ascend.SetLevel(Creature.Ascend.Level + 1));
    public void OnClickAscendDown() => Change(() => Creature.Ascend.SetLevel(Creature.Ascend.Level - 1));

    /// <summary>
    /// One event covers all the clicks together, and it goes out before the base class closes the
    /// popup.
    /// </summary>
    public override void OnClosePopup()
    {
        EventManager.UI.Send(EventName.Formation.OnChangeCreatureData, Creature);
        base.OnClosePopup();
    }

    void Change(Action how)
    {
        how();
        Refresh();
    }
}
