/*
 * Compares the stat numbers shown for a creature with what the game logic computes for it. The
 * constructor starts the "statcells" gallery and takes the starting creature and the first stat
 * table from it. A stone is then chosen, its promised values are noted, and it is really put on. A
 * second test looks at the plus signs that announce growth.
 */
using Gallery;

namespace Tests;

public class StatTablesTests : WorldTests
{
    readonly CreatureData creature;
    readonly UICreatureTotalStats table;

    public StatTablesTests()
    {
        GalleryShow.Start("statcells");
        Loop.RunFrame();
        creature = User.Creature.GetStartingCreatureData();
        table = World.FindAll<UICreatureTotalStats>()[0];
    }

    /// <summary>What the table promises of a stone is what wearing it then gives, whether its place was free or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AStoneKeepsItsPromise(bool isFree)
    {
        // The stone must be unworn and its slot filled, otherwise the case that is not free would
        // never replace a stone.
        var stone = User.Artifact.GetDatas(ArtifactPartType.All).First(stone => !stone.HasOwner() && !creature.IsEmptySlot(stone.PartType));
        if (isFree) creature.TakeOff(stone.PartType);
        Choose(stone.Guid);
        Assert.Contains(table.elements, static element => element.Data.diffValue != 0);
        // ToList fixes the values now. Left lazy, they would be computed after equipping and count
        // the gain twice.
        var promised = table.elements.Select(element => (element.Data.type, Value: Promised(element.Data))).ToList();
        creature.EquipArtifact(stone.PartType, stone.Guid);
        Assert.All(promised, stat => Assert.Equal(CreatureUtility.GetFinalStat(creature, stat.type), stat.Value, 0.01f));

        // Choosing the stone already worn compares it with itself, so no difference may remain.
        Choose(stone.Guid);
        Assert.All(table.elements, static element => Assert.Equal(0, element.Data.diffValue));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void MoreIsPromisedUntilSomebodyIsGrownUp(bool isGrownUp)
    {
        creature.RankUp.SetLevel(creature.RankUp.GetMaxLevel());
        // One level below the maximum is enough to leave growth to promise; at the maximum both
        // plus signs must go.
        creature.Level.SetLevel(creature.Level.GetMaxLevel() - (isGrownUp ? 0 : 1));
        var stat = new UICreatureStat();
        stat.Layout().Place();
        stat.Initialize(creature);
        Assert.Equal((!isGrownUp, !isGrownUp), (stat.textAd.text.Contains('+'), stat.textHp.text.Contains('+')));
    }

    void Choose(string stone)
    {
        var chosen = new UISelectArtifactData();
        chosen.Select(isEquip: false, stone);
        table.Refresh(creature, chosen);
    }

    float Promised(UIStatCreatureData stat) => CreatureUtility.GetFinalStat(creature, stat.type) + stat.diffValue;
}
