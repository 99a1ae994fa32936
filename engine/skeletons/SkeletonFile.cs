using System.Collections.Concurrent;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>Reads skeletons as people write them; content/skeletons/README.md says how.</summary>
sealed class SkeletonFile
{
    /// <summary>
    /// Keyed by path. SkeletonData copies a plan before a file adds to it, so one entry can serve
    /// many files.
    /// </summary>
    static readonly ConcurrentDictionary<string, SkeletonData> plans = new();

    readonly SkeletonData data;

    SkeletonFile(SkeletonData data) => this.data = data;

    /// <summary>A damaged file is named in the log with the place, and yields a white box that can be seen.</summary>
    public static SkeletonData Read(AssetFile file)
    {
        try
        {
            return Read(file.File, depth: 0);
        }
        catch (Exception error) when (error is FormatException or JsonException or IOException)
        {
            EngineLog.Error($"{file.File}, {error.Message}");
            return StandIn(file.Name);
        }
    }

    static SkeletonData Read(string file, int depth)
    {
        var root = SkeletonJson.Parse(File.ReadAllText(file));
        var name = Path.GetFileNameWithoutExtension(file);
        var data = root["plan"] is { } plan ? new SkeletonData(name, PlanOf(file, plan, depth)) : new SkeletonData(name);
        new SkeletonFile(data).Take(root);
        return data;
    }

    static SkeletonData PlanOf(string file, JToken plan, int depth)
    {
        var path = Path.Combine(Path.GetDirectoryName(file)!, plan.Text() + ".json");
        if (!File.Exists(path)) throw plan.Wrong($"there is no plan {path}");
        // The file asked for has depth 0 and each plan one more, so ten plans in a row are read
        // and an eleventh is refused. Plans that name each other would otherwise recurse until the
        // stack runs out.
        if (depth > 9) throw plan.Wrong("its plans lead in a circle");
        try
        {
            return plans.GetOrAdd(path, static (path, depth) => Read(path, depth), depth + 1);
        }
        catch (Exception error) when (error is FormatException or JsonException)
        {
            // Wrapped at each level, so the message leads from the line that asks for the plan
            // down to the damage. GetOrAdd stores nothing when its factory throws, so a later read
            // tries again.
            throw plan.Wrong($"its plan is damaged: {path}, {error.Message}");
        }
    }

    static SkeletonData StandIn(string name)
    {
        var data = new SkeletonData(name);
        var bone = new SkeletonBone("Root", 0, null, Vector2.Zero);
        var slot = new SkeletonSlot("Root", 0, bone, data.SkinList[0]);
        slot.Add(new SkeletonAttachment("Root", Sprite.White));
        data.BoneList.Add(bone);
        data.SlotList.Add(slot);
        data.DrawOrder.Add(slot);
        // SkeletonLook shows only what a skin names, so having the drawing in the slot isn't
        // enough.
        data.SkinList[0].Shown["Root"] = slot.Attachments[0];
        return data;
    }

    /// <summary>
    /// The order matters. Slots look up bones, and drawings may name a colour, so bones and colours
    /// come first. Slots, show and skins put drawings into slots; clips come last because they find
    /// only drawings that are already there.
    /// </summary>
    void Take(JObject root)
    {
        root.Allow("plan", "mix", "mixes", "bones", "slots", "colors", "show", "build", "skins", "clips");
        if (root["mix"] is { } mix) data.Mix = mix.Number();
        foreach (var (pair, seconds) in root.Entries("mixes")) TakeMix(pair, seconds);
        foreach (var (name, place) in root.Entries("bones")) TakeBone(name, place);
        TakeColors(data.SkinList[0], root);
        foreach (var (name, slot) in root.Entries("slots")) TakeSlot(name, slot);
        TakeShown(data.SkinList[0], root);
        data.Build = SkeletonClipReader.ReadBuild(data, root);
        foreach (var (name, look) in root.Entries("skins")) TakeSkin(name, look);
        // A clip with the same name as one of the plan replaces it whole.
        foreach (var (name, clip) in root.Entries("clips")) data.ClipsByName[name] = new SkeletonClipReader(data, name, clip).Read();
    }

    void TakeMix(string pair, JToken seconds)
    {
        // The pair has a direction: "Idle > Walk" says nothing about the way back.
        if (pair.Split(" > ") is not [var from, var to]) throw seconds.Wrong($"\"{pair}\" names no change: write \"Idle > Walk\"");
        data.Mixes[(from, to)] = seconds.Number();
    }

    /// <summary>[x, y], or with the name of the bone that it hangs on before them. Bones of the plan can only get another place.</summary>
    void TakeBone(string name, JToken place)
    {
        // A new bone's parent is looked up among the bones read so far, which keeps parents before
        // children, as SkeletonPose and SkeletonReach need. With only x and y a new bone has no
        // parent.
        var known = data.FindBone(name);
        if (place is not JArray { Count: 2 or 3 } parts || known is not null && parts.Count == 3)
            throw place.Wrong(known is null ? "a bone is written [\"Parent\", x, y]" : $"the plan has the bone {name}: give only its new place, [x, y]");
        var at = new Vector2([.. parts.TakeLast(2).Select(SkeletonJson.Number)]);
        if (known is not null) known.At = at;
        else data.BoneList.Add(new SkeletonBone(name, data.BoneList.Count, parts.Count == 3 ? data.Bone(parts[0]) : null, at));
    }

    void TakeSlot(string name, JToken written)
    {
        if (data.FindSlot(name) is not null) throw written.Wrong($"there is a slot {name} already");
        // Anything but an object is short for "on", the bone that the slot hangs on.
        var says = written as JObject ?? new JObject { ["on"] = written };
        says.Allow("on", "over", "color", "shows", "bend");
        var bend = says["bend"]?.List().Select(data.Bone).ToArray();
        // The first bone of "bend" wins over "on"; with neither, the bone that has the slot's own
        // name is taken.
        var bone = bend?[0] ?? (says["on"] is { } on ? data.Bone(on) : data.FindBone(name) ?? throw written.Wrong($"say what bone the slot {name} is \"on\""));
        var slot = new SkeletonSlot(name, data.SlotList.Count, bone, data.SkinList[0]) { Color = says["color"]?.Text(), Bend = bend };
        // Over the first of three slots gives place 1, between it and the second; without "over"
        // the slot goes to the front. Its index remains its place in SlotList, whatever the draw
        // order.
        var place = says["over"] is { } over ? data.DrawOrder.IndexOf(data.Slot(over)) + 1 : data.DrawOrder.Count;
        data.SlotList.Add(slot);
        data.DrawOrder.Insert(place, slot);

        // ToArray adds all listed drawings to the slot now, so that clips can change to them,
        // though only the first is worn by default.
        var shown = (says["shows"]?.List() ?? new JArray(name)).Select(drawing => AttachmentOf(slot, drawing)).ToArray();
        data.SkinList[0].Shown[name] = shown[0];
    }

    void TakeSkin(string name, JToken written)
    {
        var says = written.Object();
        says.Allow("colors", "show");
        // A skin copied from the plan is added to, not replaced.
        if (data.FindSkin(name) is not { } skin) data.SkinList.Add(skin = new SkeletonSkin(name));
        TakeColors(skin, says);
        TakeShown(skin, says);
    }

    static void TakeColors(SkeletonSkin skin, JObject says)
    {
        foreach (var (name, color) in says.Entries("colors"))
            skin.Colors[name] = Color.TryParse(color.Text(), out var parsed) ? parsed : throw color.Wrong($"\"{color}\" is no colour: write #rrggbb");
    }

    void TakeShown(SkeletonSkin skin, JObject says)
    {
        foreach (var (slot, drawing) in says.Entries("show"))
            skin.Shown[slot] = AttachmentOf(data.Slot(drawing, slot), drawing);
    }

    /// <summary>Naming a drawing is enough to have it in a slot. An empty name leaves the slot empty.</summary>
    SkeletonAttachment? AttachmentOf(SkeletonSlot slot, JToken drawing)
    {
        var name = drawing.Text();
        if (name == "") return null;
        if (slot.Find(name) is { } known) return known;
        // For "Hat@red" the plain "Hat" is added first and the whole name looked up again; finding
        // nothing then means that the colour is unknown.
        if (name.Split('@') is not [var plain, var color]) return slot.Add(new SkeletonAttachment(name, data));
        slot.Add(new SkeletonAttachment(plain, data));
        return slot.Find(name) ?? throw drawing.Wrong($"there is no colour \"{color}\"");
    }
}
