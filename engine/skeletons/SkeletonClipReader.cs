/*
 * Turns the JSON of one clip into a SkeletonClip, and the proportions under "build" into curves of
 * the same kind. The constructor settles loops and length first, because waves and looping keys
 * are computed from them. Read then sends the entries of "bones" through TakeBones, TakeMotion and
 * KeysOf, which collect curves in a shared list, and copies that list into the clip afterwards.
 * What is wrong in the file is thrown with its line, so no half-read clip is returned.
 */
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>Reads a clip: what its bones do, when its slots change what they show, and its events.</summary>
sealed class SkeletonClipReader
{
    readonly SkeletonData data;
    readonly string name;
    readonly JObject says;
    readonly List<SkeletonCurve> curves = [];
    readonly bool loops;
    readonly float length;

    public SkeletonClipReader(SkeletonData data, string name, JToken written)
    {
        this.data = data;
        this.name = name;
        says = written.Object();
        says.Allow("length", "loops", "events", "bones", "show");
        loops = says["loops"]?.Flag() ?? false;
        // Without a given length the clip ends at its latest written key; delays from late and lag
        // don't count. Around divides by the length, so a looping clip of length 0 is refused.
        length = says["length"]?.Number() ?? LatestKey();
        if (length <= 0 && loops) throw written.Wrong($"the clip {name} loops and needs a length");
    }

    public SkeletonClip Read()
    {
        foreach (var (bones, motions) in says.Entries("bones")) TakeBones(bones, motions.Object());
        return new SkeletonClip
        {
            Name = name,
            Length = length,
            Curves = [.. curves],
            Shows = [.. says.Entries("show").Select(entry => ShowOf(data.Slot(entry.Value, entry.Name), entry.Value.Object()))],
            EventList = [.. Events().OrderBy(e => e.Time)],
        };
    }

    /// <summary>How a figure is built, written like the bones of a clip: it takes the place of what the plan says of the same motion.</summary>
    public static SkeletonCurve[] ReadBuild(SkeletonData data, JObject root)
    {
        // The empty object makes a reader that doesn't loop, so the keys of a build go through
        // Once.
        var reader = new SkeletonClipReader(data, "build", new JObject());
        foreach (var (bones, motions) in root.Entries("build")) reader.TakeBones(bones, motions.Object());
        // A curve of the plan gives way only when bone and motion both match. The result is a new
        // array, since the plan still holds the old one.
        return [.. data.Build.Where(old => !reader.curves.Exists(own => own.Bone == old.Bone && own.Motion == old.Motion)), .. reader.curves];
    }

    /// <summary>
    /// Times are the property names that begin with a digit, whether under events, bones or show.
    /// With none of them the result is 0.
    /// </summary>
    float LatestKey() => says.Descendants().OfType<JProperty>()
        .Where(key => char.IsAsciiDigit(key.Name[0]))
        .Select(key => key.Time()).DefaultIfEmpty().Max();

    IEnumerable<SkeletonEvent> Events() =>
        from moment in says["events"]?.Object().Properties() ?? []
        from what in moment.Value is JArray several ? several : (IEnumerable<JToken>)[moment.Value]
        select new SkeletonEvent(what.Text(), moment.Time());

    SkeletonShow ShowOf(SkeletonSlot slot, JObject changes)
    {
        var keys = changes.Properties().OrderBy(key => key.Time()).ToArray();
        return new SkeletonShow(slot.Index, [.. keys.Select(key => key.Time())], [.. keys.Select(key => Find(key.Value))]);

        // Finds only drawings that the slot already has, so slots and skins must be read before
        // clips.
        SkeletonAttachment? Find(JToken drawing) => drawing.Text() == "" ? null : slot.Find(drawing.Text()) ??
            throw drawing.Wrong($"the slot {slot.Name} doesn't show \"{drawing}\". It shows: {string.Join(", ", slot.Attachments.Select(a => a.Name))}");
    }

    /// <summary>Several bones, with spaces between, do the same, each a little later than the one before.</summary>
    void TakeBones(string bones, JObject motions)
    {
        motions.Allow("turn", "x", "y", "wide", "tall", "size", "squash", "late", "lag");
        var late = motions["late"]?.Number() ?? 0;
        foreach (var bone in bones.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var index = (data.FindBone(bone) ?? throw motions.Wrong($"there is no bone \"{bone}\"")).Index;
            foreach (var motion in motions.Properties()) TakeMotion(index, motion, late);
            // With late 0.1 and lag 0.05, three bones are delayed by 0.1, 0.15 and 0.2.
            late += motions["lag"]?.Number() ?? 0;
        }
    }

    void TakeMotion(int bone, JProperty motion, float late)
    {
        switch (motion.Name)
        {
            case "turn": Add(BoneMotion.Turn, static v => v); break;
            case "x": Add(BoneMotion.X, static v => v); break;
            case "y": Add(BoneMotion.Y, static v => v); break;
            // A size is written as a factor, while curves hold what is added to 1: 1.2 becomes
            // 0.2.
            case "wide": Add(BoneMotion.Wide, static v => v - 1); break;
            case "tall": Add(BoneMotion.Tall, static v => v - 1); break;
            case "size":
                Add(BoneMotion.Wide, static v => v - 1);
                Add(BoneMotion.Tall, static v => v - 1);
                break;
            case "squash":
                // Keeps the area: 0.25 makes the bone 1.25 wide and 1 / 1.25 = 0.8 tall, stored as
                // 0.25 and -0.2.
                Add(BoneMotion.Wide, static v => v);
                Add(BoneMotion.Tall, static v => 1 / (1 + v) - 1);
                break;
        }

        void Add(BoneMotion what, Func<float, float> change) => curves.Add(new SkeletonCurve(bone, what, KeysOf(motion, late, change)));
    }

    List<(float Time, float Value)> KeysOf(JProperty motion, float late, Func<float, float> change)
    {
        if (motion.Value is not JObject written) return [(0, change(motion.Value.Number()))];
        var keys = written["wave"] is null
            ? written.Properties().Select(key => (Time: key.Time(), Value: change(key.Value.Number()))).OrderBy(key => key.Time).ToList()
            : Wave(written, change);
        return loops ? Around(keys, late) : Once(keys, late);
    }

    /// <summary>Swings to both sides of how it is drawn, evenly over the length of the clip.</summary>
    List<(float Time, float Value)> Wave(JObject written, Func<float, float> change)
    {
        written.Allow("wave", "times", "about");
        var swing = written["wave"]!.Number();
        // change(1) is 0 just for motions written as factors, which rest at 1; the others rest at
        // 0.
        var about = written["about"]?.Number() ?? (change(1) == 0 ? 1 : 0);
        var times = (int)(written["times"]?.Number() ?? 1);
        var keys = new List<(float, float)>();
        // Keys sit in the middle of equal steps: length 2 and times 1 give about + swing at 0.5
        // and about - swing at 1.5.
        for (var i = 0; i < times * 2; i++) keys.Add((length * (i + 0.5f) / (times * 2), change(i % 2 == 0 ? about + swing : about - swing)));
        return keys;
    }

    /// <summary>A motion that isn't told from the start begins as drawn.</summary>
    static List<(float Time, float Value)> Once(List<(float Time, float Value)> keys, float late)
    {
        var shifted = keys.ConvertAll(key => (key.Time + late, key.Value));
        // The value 0 is the drawn pose for each motion. A first key delayed to 0.2 is thus eased
        // into from time 0, and an empty list still gets the one key that a curve needs.
        if (shifted is [] or [( > 0, _), ..]) shifted.Insert(0, (0, 0));
        return shifted;
    }

    /// <summary>Keys of the rounds before and after make the motion smooth over the end of the round.</summary>
    List<(float Time, float Value)> Around(List<(float Time, float Value)> keys, float late)
    {
        // Delayed keys wrap: with length 1, a key at 0.9 that is 0.2 late lands on 0.1 and is
        // repeated at -0.9 and 1.1. Without a delay, keys at 0 and at the full length both land on
        // 0; the first stays, because two keys at one time would make SkeletonCurve divide by
        // zero.
        var round = keys.Select(key => (Time: (key.Time + late) % length, key.Value)).OrderBy(key => key.Time).DistinctBy(key => key.Time).ToList();
        return
        [
            .. round.Select(key => (key.Time - length, key.Value)),
            .. round,
            .. round.Select(key => (key.Time + length, key.Value)),
        ];
    }
}
