/*
 * Presents one creature with its figure, name and rarity, and marks it when the player had it
 * already. Initialize looks up the rows for the key in Param, keeps them in properties and calls
 * Refresh, which only carries them over to the widgets. Refresh therefore needs Initialize to have
 * run, and can be repeated without another look at the tables.
 */
using KOL.Vantor.Table;

/// <param name="isNew">The player had none before.</param>
public record UINewCreatureGetPopupParam(string creatureKey, bool isNew);

/// <summary>Presents a creature that has just come to the player.</summary>
public partial class UINewCreatureGetPopup : BaseUIPopup<UINewCreatureGetPopupParam>
{
    public SceneObject goCommon;
    public SceneObject goRare;
    public SceneObject goDuplication;
    public UIText textName;
    public UIText textGrade;
    public Image imageDuplicationIcon;
    public Image imageBackground;
    public Skeleton skeleton;

    public bool IsDuplicated { get; private set; }
    public TableCreatureData TableCreatureData { get; private set; }
    public TableCreatureEvoData TableCreatureEvoData { get; private set; }
    public TableRarityData TableRarityData { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        IsDuplicated = !Param.isNew;
        TableCreatureData = Table.Creature.GetData(Param.creatureKey);
        TableCreatureEvoData = Table.CreatureEvo.GetDataByAscend(Param.creatureKey, 1);
        // The key is the rarity in the creature's own row, so that row has to be read first.
        TableRarityData = Table.Rarity.GetData(TableCreatureData.rarity);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        goCommon.Active = TableCreatureData.rarity == Rarity.Common;
        // The exact opposite of the line above, so one frame is on at a time; Epic and Legendary
        // get the rare frame too.
        goRare.Active = TableCreatureData.rarity != Rarity.Common;
        goDuplication.Active = IsDuplicated;
        textGrade.text = Localize.Get(TableRarityData.name);
        textName.text = Localize.Get(TableCreatureEvoData.name);
        skeleton.SetSkeletonAnimation(TableCreatureEvoData.spine, loop: true, "Idle");
        // Keeps the figure within the stage, which the layout makes 440 by 300.
        skeleton.FitInto(380, 260);
    }
}
