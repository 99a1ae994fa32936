/*
 * Stands four skeletons side by side, each starting with its Idle clip.
 */
namespace Gallery;

public class SkeletonPage : GalleryPage
{
    public override string Hint => "A creature.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // The four stand at -4.6, -1.5, 1.6 and 4.7, so the group is almost centred.
        var x = -4.6f;
        foreach (var name in new[] { "Beast", "Fernip", "Cindle", "Mizzle" })
        {
            var o = new SceneObject(name) { new Skeleton { Data = Assets.Load<SkeletonData>("skeletons/" + name), FirstClip = "Idle" } };
            stage.Add(o);
            o.Transform.LocalPosition = new Vector3(x, -1.5f, 0);
            o.Transform.LocalScale = new Vector3(1.6f, 1.6f, 1);
            x += 3.1f;
        }
    }
}
