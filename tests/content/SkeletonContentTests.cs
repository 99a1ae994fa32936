namespace Tests;

public class SkeletonContentTests : WorldTests
{
    public static IEnumerable<TheoryDataRow<string>> Files => Assets.FilesOf("Skeletons").Select(file => new TheoryDataRow<string>(file.Path));

    /// <summary>Each file can be read, all its drawings are there, and whoever plays it finds the clips that every figure has.</summary>
    [Theory, MemberData(nameof(Files))]
    public void EverySkeletonIsWhole(string path)
    {
        var problems = new List<string>();
        void Note(LogKind kind, string text, string stack) => problems.Add(text);
        EngineLog.Written += Note;
        try
        {
            var data = Assets.Load<SkeletonData>(path);
            foreach (var slot in data.Slots)
            {
                foreach (var attachment in slot.Attachments) _ = attachment.Sprite;
                if (slot.Color is not null && !data.Skins[0].Colors.ContainsKey(slot.Color)) problems.Add($"{path}: the slot {slot.Name} has the colour {slot.Color}, which isn't there.");
            }
            foreach (var clip in new[] { "Idle", "Walk" })
                if (data.FindClip(clip) is null) problems.Add($"{path} has no clip {clip}.");
            Assert.Empty(problems);
        }
        finally
        {
            EngineLog.Written -= Note;
        }
    }
}
