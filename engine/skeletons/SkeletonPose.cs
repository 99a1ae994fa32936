namespace Engine;

/// <summary>Where the clips have brought the bones and what the slots show.</summary>
sealed class SkeletonPose
{
    struct Joint
    {
        public float Turn, X, Y, Wide, Tall;
    }

    Joint[] joints = [];

    /// <summary>For each bone: from where something is drawn to where it is now.</summary>
    public Matrix3x2[] Moves { get; private set; } = [];

    /// <summary>For each slot.</summary>
    public SkeletonAttachment?[] Shown { get; private set; } = [];

    public void Take(SkeletonData data, SkeletonPlayer player, SkeletonAttachment?[] worn)
    {
        if (joints.Length != data.Bones.Count)
        {
            joints = new Joint[data.Bones.Count];
            Moves = new Matrix3x2[data.Bones.Count];
        }
        if (Shown.Length != worn.Length) Shown = new SkeletonAttachment?[worn.Length];
        Array.Clear(joints);
        worn.CopyTo(Shown, 0);
        Add(data.Build, 0, 1);
        foreach (var track in player.Tracks)
            if (track.Current is { } run) Add(run);
        Place(data);
    }

    /// <summary>Clips add up: those of a track share it by weight, and further tracks come on top.</summary>
    void Add(SkeletonRun run)
    {
        foreach (var show in run.Clip.Shows)
            if (show.At(run.Time, out var what)) Shown[show.Slot] = what;
        var rest = 1f;
        for (var part = run; part is not null; part = part.Before)
        {
            var weight = part.Weight;
            Add(part, rest * weight);
            rest *= 1 - weight;
        }
    }

    void Add(SkeletonRun run, float weight)
    {
        if (weight > 0) Add(run.Clip.Curves, run.Time, weight);
    }

    void Add(SkeletonCurve[] curves, float time, float weight)
    {
        foreach (var curve in curves)
        {
            ref var joint = ref joints[curve.Bone];
            var value = curve.At(time) * weight;
            switch (curve.Motion)
            {
                case BoneMotion.Turn: joint.Turn += value; break;
                case BoneMotion.X: joint.X += value; break;
                case BoneMotion.Y: joint.Y += value; break;
                case BoneMotion.Wide: joint.Wide += value; break;
                case BoneMotion.Tall: joint.Tall += value; break;
            }
        }
    }

    void Place(SkeletonData data)
    {
        for (var i = 0; i < joints.Length; i++)
        {
            var bone = data.BoneList[i];
            ref var joint = ref joints[i];
            float wide = 1 + joint.Wide, tall = 1 + joint.Tall;
            var (sin, cos) = joint.Turn == 0 ? (0, 1) : MathF.SinCos(joint.Turn * Angles.ToRadians);
            var own = new Matrix3x2(wide * cos, wide * sin, -tall * sin, tall * cos, 0, 0);
            // About the joint, which itself stays where it is drawn but for its own way.
            own.Translation = bone.At + new Vector2(joint.X, joint.Y) - Vector2.TransformNormal(bone.At, own);
            Moves[i] = bone.Parent is null ? own : own * Moves[bone.Parent.Index];
        }
    }
}
