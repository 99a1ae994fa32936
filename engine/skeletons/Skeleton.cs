namespace Engine;

/// <summary>Which time moves a skeleton on. By hand: only <see cref="Skeleton.Update"/> does.</summary>
public enum SkeletonClock { Scaled, Unscaled, ByHand }

/// <summary>Shows a figure that moves by clips, in the world or on a canvas. It stands on the position of its object.</summary>
/// <remarks>Clips, slots and attachments that its data lacks are skipped. Poses are made only when somebody looks.</remarks>
public sealed class Skeleton : Renderer
{
    readonly SkeletonPlayer player;
    readonly SkeletonPose pose = new();
    readonly SkeletonLook look = new();
    SkeletonData? data;
    string? skin, firstClip;
    bool posed;

    public Skeleton() => player = new SkeletonPlayer(this);

    /// <summary>Setting it starts over, with the first clip.</summary>
    public SkeletonData? Data
    {
        get => data;
        set
        {
            player.Clear();
            data = value;
            Dress();
            Play(firstClip, loop: true);
        }
    }

    /// <summary>The look by name; null is the skeleton's own. Setting it takes off what was attached by hand.</summary>
    public string? Skin
    {
        get => skin;
        set
        {
            skin = value;
            Dress();
        }
    }

    /// <summary>Loops from the start.</summary>
    public string? FirstClip
    {
        get => firstClip;
        set
        {
            firstClip = value;
            if (Playing() is null) Play(value, loop: true);
        }
    }

    public SkeletonClock Clock { get; set; }

    /// <summary>How fast its time passes.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>An event of the clip that plays.</summary>
    public event Action<SkeletonRun, SkeletonEvent>? ClipEvent;

    /// <summary>Takes the place of what plays on the track and of what waits there. Null, and no change, without such a clip.</summary>
    public SkeletonRun? Play(string? clip, bool loop = false, int track = 0)
    {
        if (data?.FindClip(clip) is not { } found) return null;
        var run = new SkeletonRun(found, loop);
        player.Track(track).Play(run);
        posed = false;
        return run;
    }

    /// <summary>Follows when what plays has come to its end, a looping clip to that of its round, and some seconds more have passed.</summary>
    public SkeletonRun? Queue(string? clip, bool loop = false, float delay = 0, int track = 0)
    {
        if (data?.FindClip(clip) is not { } found) return null;
        var run = new SkeletonRun(found, loop) { Delay = delay };
        player.Track(track).Queue(run);
        return run;
    }

    /// <summary>Goes back to how it is drawn.</summary>
    public void Stop(float mix = 0, int track = 0)
    {
        player.Track(track).Play(new SkeletonRun(SkeletonClip.Empty, loops: false) { Mix = mix });
        posed = false;
    }

    /// <summary>The latest clip that began on the track, finished or not.</summary>
    public SkeletonRun? Playing(int track = 0) => track < player.Tracks.Count ? player.Tracks[track].Current : null;

    /// <summary>Seconds in which this skeleton changes from one clip to another, in place of what its data says.</summary>
    public void SetMix(string from, string to, float seconds) => player.SetMix(from, to, seconds);

    /// <summary>Moves its clips on. With 0 seconds it tells what happens at their very start.</summary>
    public void Update(float seconds)
    {
        posed = false;
        player.Advance(seconds * Speed);
    }

    /// <summary>Null or an empty name leaves the slot empty.</summary>
    public bool Attach(string slot, string? attachment)
    {
        if (data?.FindSlot(slot) is not { } found) return false;
        var shown = found.Find(attachment);
        if (shown is null && !string.IsNullOrEmpty(attachment)) return false;
        look.Shown[found.Index] = shown;
        posed = false;
        return true;
    }

    /// <summary>What the slot shows as long as no clip says otherwise.</summary>
    public SkeletonAttachment? Attached(SkeletonSlot slot) => look.Shown[slot.Index];

    /// <summary>Where the bone is in the world at this moment.</summary>
    public Vector3 PositionOf(SkeletonBone bone)
    {
        Pose();
        return Vector2.Transform(Vector2.Transform(bone.At, pose.Moves[bone.Index]), ToWorld).WithZ(Transform.Position.Z);
    }

    /// <summary>The box around all that it shows at this moment, seen from its feet and in the size of its object.</summary>
    public Rect Figure
    {
        get
        {
            if (data is null) return default;
            Pose();
            Rect? all = null;
            foreach (var slot in data.SlotList)
                if (pose.Shown[slot.Index] is { } shown && shown != SkeletonAttachment.None)
                {
                    var area = shown.Area.Transformed(pose.Moves[slot.Bone.Index]);
                    all = all?.Union(area) ?? area;
                }
            var (box, scale) = (all ?? default, Transform is RectTransform ? 1 : 1 / Sprite.UnitsPerWorldUnit);
            return new Rect(box.Min * scale, box.Size * scale);
        }
    }

    /// <summary>Whether a point of the world lies on something that it shows at this moment.</summary>
    public bool Covers(Vector2 point)
    {
        if (data is null) return false;
        Pose();
        var toWorld = ToWorld;
        foreach (var slot in data.SlotList)
            if (pose.Shown[slot.Index] is { } shown && shown != SkeletonAttachment.None
                && Matrix3x2.Invert(pose.Moves[slot.Bone.Index] * toWorld, out var back) && shown.Area.Contains(Vector2.Transform(point, back))) return true;
        return false;
    }

    public override Rect Bounds
    {
        get
        {
            if (data is null) return default;
            var reach = data.Reach;
            return new Rect(-reach, -reach, reach * 2, reach * 2).Transformed(ToWorld);
        }
    }

    protected internal override bool FadesAsOne => true;

    protected internal override void Draw(DrawList to)
    {
        if (data is null) return;
        Pose();
        var toWorld = ToWorld;
        var brush = to.Brush;
        foreach (var slot in data.DrawOrder)
        {
            if (pose.Shown[slot.Index] is not { } attachment) continue;
            to.Brush = look.Paint(slot.Index, attachment, brush);
            attachment.Draw(to, slot, pose.Moves, toWorld);
        }
    }

    protected internal override void WhenEnabled() => Skeletons.Join(this);

    protected internal override void WhenDisabled() => Skeletons.Leave(this);

    internal int StepSlot = -1;

    internal void Tell(SkeletonRun run, SkeletonEvent what) => ClipEvent?.Invoke(run, what);

    // On a canvas drawings have their own size; in the world many of their units make one.
    Matrix3x2 ToWorld => Transform is RectTransform
        ? Transform.ToWorld
        : Matrix3x2.CreateScale(1 / Sprite.UnitsPerWorldUnit) * Transform.ToWorld;

    void Dress()
    {
        posed = false;
        if (data is not null) look.Take(data, skin);
    }

    void Pose()
    {
        if (posed) return;
        pose.Take(data!, player, look.Shown);
        posed = true;
    }
}
