/*
 * Keeps a column of prepared rows and, on Refresh, binds them to the skills of Data, which must be
 * set first.
 */
namespace Devtools;

/// <summary>The skills of a creature of the simulator.</summary>
public class UISimulatorGrowthSkillContainer : Component, IWidget
{
    /// <summary>
    /// Five rows of 58 and four gaps of 4 take 306 of the 310 that the popup gives.
    /// </summary>
    const int MostSkills = 5;

    public UISimulatorGrowthSkillElement[] elements;

    public CreatureData Data { get; set; }

    public SceneObject Layout() => new("Skills", Place.Fill) { this, new ColumnLayout { Spacing = 4 }, Look.Elements(MostSkills, out elements) };

    public void Refresh() => UIUtility.ActivateElements(elements, Data.SkillDatas, (_, element, skill) => element.Initialize(Data, skill));
}
