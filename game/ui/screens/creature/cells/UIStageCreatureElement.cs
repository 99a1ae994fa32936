/*
 * Shows a creature as an icon; Layout has to run before Initialize, which keeps the creature's row
 * and sets the picture of its form at ascend 1.
 */
using KOL.Vantor.Table;

/// <summary>Who is met in a stage.</summary>
public class UIStageCreatureElement : UIEntity, IWidget
{
    public Image imageCreature;

    public TableCreatureData TableCreatureData { get; private set; }

    public SceneObject Layout() => new(nameof(UIStageCreatureElement), Place.Left(72, 72)) { this, Look.Icon(Place.Fill).As(out imageCreature) };

    public void Initialize(string creatureKey)
    {
        TableCreatureData = Table.Creature.GetData(creatureKey);
        imageCreature.Sprite = Table.CreatureEvo.GetDataByAscend(creatureKey, 1).GetIcon();
    }
}
