/// <summary>How much energy a creature has gathered for its skill.</summary>
public class UIActorHudCost : Component
{
    public UIProgress uiProgressCost;
    public Image imageCost;

    /// <summary>A mark for each point of energy.</summary>
    [MayBeMissing] public SceneObject grid;
    /// <summary>
    /// Empty unless someone fills it, and then UpdateGrid has no marks to switch.
    /// </summary>
    public SceneObject[] gridElements = [];

    public Color colorAtk;
    public Color colorCdw;
    public Color colorDmg;

    public Creature Creature { get; private set; }

    public void Initialize(Creature creature)
    {
        Creature = creature;
        uiProgressCost.Initialize();
    }

    /// <summary>
    /// Does nothing before Initialize. While the gauge is hidden it is not refreshed, so it catches
    /// up at the first call after it is shown again.
    /// </summary>
    public void UpdateCost()
    {
        if (Creature != null && uiProgressCost.SceneObject.ActiveInHierarchy) uiProgressCost.Refresh(Creature.SkillSystem.Energy, Creature.SkillSystem.MaxEnergy);
    }

    public void UpdateGrid()
    {
        if (Creature == null) return;
        imageCost.Tint = colorCdw;
        // A mark is on while its index is below the maximum, with any fraction cut off: a maximum
        // of 3 and five marks leave 0 to 2 on, 3 and 4 off.
        for (var i = 0; i < gridElements.Length; i++) gridElements[i].Active = i < (int)Creature.SkillSystem.MaxEnergy;
        grid.Active = true;
    }
}
