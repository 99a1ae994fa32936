namespace Tests;

public class SkeletonContentTests : WorldTests
{
    public static IEnumerable<TheoryDataRow<string>> Files => Assets.FilesOf("Skeletons").Select(file => new TheoryDataRow<string>(file.Path));

    /// <summary>Each file can be read, all its drawings are there, and whoever plays it finds the clips that every figure has.</summary>
    [Theory, MemberData(nameof(Files))]
    public void EverySkeletonIsWhole(string path)
    {
        using var log = new HeardLog();
        var problems = log.Lines;
        var data = Assets.Load<SkeletonData>(path);
        foreach (var slot in data.Slots)
        {
            foreach (var attachment in slot.Attachments) _ = attachment.Sprite;
            if (slot.Color is not null && !data.Skins[0].Colors.ContainsKey(slot.Color)) problems.Add($"{path}: the slot {slot.Name} has the colour {slot.Color}, which isn't there.");
        }
        foreach (var clip in new[] { "Idle", "Walk" })
            if (data.Slots.Count > 0 && data.FindClip(clip) is null) problems.Add($"{path} has no clip {clip}.");
        if (data.FindBone("Point_Attack") is not null) problems.AddRange(WrongHits(data));
        Assert.Empty(problems);
    }

    /// <summary>Each event of a clip lets a skill take effect once, so a fight goes wrong by one too many.</summary>
    static IEnumerable<string> WrongHits(SkeletonData creature)
    {
        foreach (var (name, hits) in new[] { ("Attack", 1), ("Shoot", 1), ("Skill_1", 1), ("Skill_2", 3), ("Skill_Pre", 0), ("Channel", 0), ("Idle", 0), ("Walk", 0), ("Stun", 0), ("Lose", 0), ("Appearance", 0) })
            if (creature.FindClip(name)?.Events.Count != hits) yield return $"{creature.Name} needs a clip {name} with {hits} events.";
    }
}
