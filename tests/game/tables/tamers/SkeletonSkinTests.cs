/*
 * Dresses a skeleton and reads back by slot what it shows. The constructor puts it into the scene
 * and loads its animation before a test sets attachments.
 */
namespace Tests;

public class SkeletonSkinTests : WorldTests
{
    readonly Skeleton tamer = new();

    public SkeletonSkinTests()
    {
        SceneObject.Create("Tamer", tamer);
        tamer.SetSkeletonAnimation("skeletons/Tamer", true, "Walk");
    }

    string Shown(string slot)
    {
        tamer.TryFindSlot(slot, out var found);
        return tamer.Attached(found)?.Name;
    }

    [Fact]
    public void PairsThatTheSkeletonLacksArePassedOver()
    {
        // Slots and attachments are paired by index. HairFront comes twice and the later pair
        // wins, while Torso keeps what it had.
        tamer.SetAttachments(["HairFront", "Wings", "Torso", "HairFront"], ["HairFront_Bob@red", "Wings", "Torso_None", "HairFront_Tail@black"]);
        Assert.Equal(("HairFront_Tail@black", "Torso"), (Shown("HairFront"), Shown("Torso")));
    }

    [Fact]
    public void CostumesArePutOnInTheirOrder()
    {
        // Empty, null and unknown keys stand between real ones, and must neither throw nor stop
        // the costumes after them.
        tamer.SetAttachments(["", "TamerCostume_03011", "TamerCostume_unknown", null, "TamerCostume_01003", "TamerCostume_03024"]);
        Assert.Equal(("HairFront_Tail@copper", "Head@tan"), (Shown("HairFront"), Shown("Head")));
    }
}
