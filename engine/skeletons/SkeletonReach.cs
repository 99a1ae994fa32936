/*
 * Estimates a skeleton's reach from the largest move and growth of each bone, which Stretch sums
 * from parent to child before the attachments' corners are added. Turns are left out, since bones
 * laid out in a straight line are already farthest. SkeletonData.Reach keeps the first result, so
 * the data must be complete by then.
 */
namespace Engine;

/// <summary>How far the parts of a skeleton can come, without trying all poses: every bone stretched away as far as any clip moves it.</summary>
static class SkeletonReach
{
    struct Limb
    {
        public float Away, Size, Moved, Grown;
    }

    public static float Of(SkeletonData data)
    {
        var limbs = new Limb[data.BoneList.Count];
        foreach (var clip in data.Clips)
            foreach (var curve in clip.Curves) Widen(ref limbs[curve.Bone], curve);
        foreach (var curve in data.Build)
        {
            // A copy from before widening, because a pose adds the build to the clips: clip 3 and
            // build 5 give 5 + 3 = 8.
            var built = limbs[curve.Bone];
            Widen(ref limbs[curve.Bone], curve);
            limbs[curve.Bone].Moved += built.Moved;
            limbs[curve.Bone].Grown += built.Grown;
        }
        foreach (var bone in data.BoneList) Stretch(limbs, bone);

        var farthest = 0f;
        foreach (var slot in data.SlotList)
            foreach (var attachment in slot.Attachments)
            {
                var limb = limbs[slot.Bone.Index];
                farthest = Math.Max(farthest, limb.Away + Corner(attachment.Area, slot.Bone.At) * limb.Size);
            }
        return farthest;
    }

    static void Widen(ref Limb limb, SkeletonCurve curve)
    {
        if (curve.Motion is BoneMotion.X or BoneMotion.Y) limb.Moved = Math.Max(limb.Moved, curve.Farthest);
        else if (curve.Motion is BoneMotion.Wide or BoneMotion.Tall) limb.Grown = Math.Max(limb.Grown, curve.Farthest);
    }

    static void Stretch(Limb[] limbs, SkeletonBone bone)
    {
        ref var limb = ref limbs[bone.Index];
        var from = bone.Parent is null ? new Limb { Size = 1 } : limbs[bone.Parent.Index];
        var length = (bone.At - (bone.Parent?.At ?? Vector2.Zero)).Length();
        // X and Y may both reach Moved, a diagonal of about 1.41 times it, which 1.5 covers.
        // Parents must be done first, as their size scales this way.
        limb.Away = from.Away + (length + limb.Moved * 1.5f) * from.Size;
        limb.Size = from.Size * (1 + limb.Grown);
    }

    static float Corner(in Rect area, Vector2 joint)
    {
        // An area from (-1, -2) to (3, 1) around (0, 0) gives (3, 2), a length of about 3.6.
        var reach = Vector2.Max(Vector2.Abs(area.Min - joint), Vector2.Abs(area.Max - joint));
        return reach.Length();
    }
}
