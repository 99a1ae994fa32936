/// <summary>The level of a creature and how far the next one is.</summary>
public partial class UICreatureLv : Component
{
    public UIText textExp;
    public UIText textLevel;
    public Image imageFill;

    /// <param name="displayMaxLevel">Makes no difference.</param>
    public void Refresh(CreatureData creatureData, bool displayMaxLevel)
    {
        // Without a creature the whole widget is hidden, and its old texts stay unseen.
        SceneObject.Active = creatureData is not null;
        if (creatureData is null) return;
        var level = creatureData.Level.Level;
        RefreshSlider(GrowthUtility.LevelUp.GetNeedExp(creatureData, level), (int)creatureData.Level.Exp, GrowthUtility.LevelUp.IsMaxLevel(creatureData, level));
        textLevel.text = TextFormat.Level(level);
    }

    /// <summary>As the creature would be.</summary>
    public void Refresh(CreatureLevelSimulator simulator)
    {
        SceneObject.Active = simulator.creatureData is not null;
        if (simulator.creatureData is null) return;
        // Level, rest of experience and maximum come from the simulator, so nothing here changes
        // the creature.
        RefreshSlider(GrowthUtility.LevelUp.GetNeedExp(simulator.creatureData, simulator.Level), simulator.remainExp, simulator.IsMaxLevel());
        textLevel.text = TextFormat.Level(simulator.Level);
    }

    /// <summary>
    /// Both Refresh methods end here, so real and simulated levels look alike.
    /// </summary>
    public void RefreshSlider(int needExp, int curExp, bool isMaxLevel)
    {
        textExp.text = isMaxLevel ? Localize.Get(LocalizeKey.Localize_Multibattle_Max) : $"{curExp}/{needExp}";
        // 30 of 120 fills a quarter. The cast avoids whole-number division, a need of zero or less
        // counts as full instead of being divided by, and surplus experience stops at 1.
        imageFill.FillAmount = isMaxLevel || needExp <= 0 ? 1 : Math.Clamp((float)curExp / needExp, 0, 1);
    }
}
