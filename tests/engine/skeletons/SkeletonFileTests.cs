/*
 * Checks how a skeleton is read from JSON: a file can name another as its plan and state only what
 * differs, and a damaged file still gives usable data. The tests hand names and texts in pairs to
 * SkeletonFiles.Read, which puts them in one folder and reads the last. What comes back is
 * examined directly or through a SkeletonLook or Skeleton. Many checks go by index, so the order
 * of slots, clips and curves in the texts matters.
 */
namespace Tests;

public class SkeletonFileTests : WorldTests
{
    const string Plan = """
        {
          "bones": { "Root": [0, 0], "Head": ["Root", 10, 50] },
          "slots": { "Body": { "on": "Root", "color": "fur" }, "Head": "Head" },
          "colors": { "fur": "#ffffff", "outline": "#202020" },
          "clips": { "Idle": { "length": 1 }, "Walk": { "length": 1 } }
        }
        """;

    [Fact]
    public void ACreatureAddsToItsPlanAndLeavesItAlone()
    {
        var cat = SkeletonFiles.Read("Plan", Plan, "Cat", """
            {
              "plan": "Plan",
              "bones": { "Tail": ["Root", -20, 20], "Head": [15, 70] },
              "slots": { "Tail": { "over": "Body" } },
              "colors": { "fur": "#ff0000" },
              "show": { "Head": "Whiskers" },
              "clips": { "Walk": { "length": 2, "bones": { "Tail": { "turn": { "wave": 10 } } } } }
            }
            """);
        // Tail is over Body, so it goes between the plan's two slots instead of to the end.
        Assert.Equal(["Body", "Tail", "Head"], cat.DrawOrder.Select(slot => slot.Name));
        Assert.Equal([1, 2], cat.Clips.Select(clip => clip.Length));
        Assert.Equal(["Head", "Whiskers"], cat.FindSlot("Head").Attachments.Select(a => a.Name));
        Assert.Equal("Whiskers", cat.Skins[0].Shown["Head"].Name);
        Assert.Equal(new Vector2(15, 70), cat.FindSlot("Head").Bone.At);

        var look = new SkeletonLook();
        look.Take(cat, null);
        var painted = look.Paint(0, cat.Slots[0].Attachments[0], new Vertex { Tint = Color.White, Dark = Color.Clear });
        // Both dark colors are compared at alpha 1, so only red, green and blue count here.
        Assert.Equal(((Color32)Color.Hex("#ff0000"), Color.Hex("#202020")), (painted.Tint, ((Color)painted.Dark).WithAlpha(1)));
        var dyed = look.Paint(1, cat.Slots[1].Find("Head@fur"), new Vertex { Tint = Color.White, Dark = Color.Clear });
        Assert.Equal((painted.Tint, painted.Dark), (dyed.Tint, dyed.Dark));
        // A vertex that comes with white in both colors keeps them, so fur and outline don't cover
        // a flash.
        var flash = look.Paint(0, cat.Slots[0].Attachments[0], new Vertex { Tint = Color.White, Dark = Color.White });
        Assert.Equal(((Color32)Color.White, (Color32)Color.White), (flash.Tint, flash.Dark));
    }

    /// <summary>Beast and Tamer have a drawing Head each.</summary>
    [Fact]
    public void AFigureDrawsItselfWhatItsPlanDrawsToo()
    {
        var tamer = SkeletonFiles.Read("Beast", """
            {
              "bones": { "Head": [0, 0] },
              "slots": { "Head": "Head" },
              "colors": { "fur": "#ff0000" },
              "clips": { "Nod": { "show": { "Head": { "0": "", "1": "Head" } } } }
            }
            """, "Tamer", """{ "plan": "Beast" }""");
        var shown = tamer.FindClip("Nod").Shows[0].What;
        // Index 0 is the empty showing at time 0. At time 1 the clip written in Beast must show
        // the Head of Tamer, the file that was asked for.
        Assert.Equal("Tamer_Head", shown[1].Sprite.Name);
        Assert.Same(tamer.Skins[0].Shown["Head"], shown[1]);
    }

    [Fact]
    public void TheBuildIsInEveryPose()
    {
        var small = """{ "plan": "Plan", "build": { "Root": { "size": 2 }, "Head": { "size": 0.5, "turn": 90 } } }""";
        var large = SkeletonFiles.Read("Plan", Plan, "Small", small, "Large", """
            {
              "plan": "Small",
              "build": { "Root": { "size": 3 } },
              "bones": { "Nose": ["Head", 30, 50] }
            }
            """);
        var skeleton = new Skeleton { Data = large, FirstClip = "Idle" };
        SceneObject.Create("Cat", skeleton);
        var nose = skeleton.PositionOf(large.FindBone("Nose")).XY();
        // Large puts 3 in place of Small's 2 for Root, so Head stands at 3 * (10, 50) = (30, 150).
        // Nose is (20, 0) away from Head, turned to (0, 20) and sized by 3 * 0.5 to (0, 30). The
        // sum (30, 180) is (0.3, 1.8) at 100 to the unit.
        Assert.InRange((nose - new Vector2(0.3f, 1.5f + 0.3f)).Length(), 0, 0.001f);
        Assert.True(skeleton.Bounds.Contains(nose));
    }

    /// <summary>
    /// The second text must appear in the logged line; lines count from 1. In the last case the
    /// file is its own plan, which must end in a message and not in endless reading.
    /// </summary>
    [Theory]
    [InlineData("{ \"bones\": {\n \"Root\": [0] } }", "line 2")]
    [InlineData("{ \"bones\": { \"Root\": [0, 0] },\n \"slots\": { \"Body\": \"Rot\" } }", "line 2: there is no bone \"Rot\"")]
    [InlineData("{ \"clips\": {\n \"Idle\": {\n \"lenght\": 2 } } }", "line 3: \"lenght\"")]
    [InlineData("{ \"clips\": {\n \"Idle\": { \"length\": 2 },\n \"Idle\": { } } }", "line 3")]
    [InlineData("{ \"bones\": { \"Root\": [0, 0] }, \"slots\": { \"Root\": {\n \"shows\": \"Cap\" } } }", "line 2: [ ]")]
    [InlineData("{ \"clips\": { \"Idle\": {\n \"loops\": \"yes\" } } }", "line 2: yes")]
    [InlineData("{ \"bones\": {\n", "line 2")]
    [InlineData("{\n \"plan\": \"Nobody\" }", "line 2: there is no plan")]
    [InlineData("{\n \"plan\": \"Damaged\" }", "circle")]
    public void ADamagedFileIsNamedWithThePlaceAndGivesAStandIn(string text, string place)
    {
        using var log = new HeardLog(isProvoked: true);
        var data = SkeletonFiles.Read("Damaged", text);
        var line = Assert.Single(log.Lines);
        Assert.Contains("Damaged.json", line);
        Assert.Contains(place, line);
        // The reader gets data with a white sprite to draw, not an exception or null.
        Assert.Same(Sprite.White, data.Slots[0].Attachments[0].Sprite);
    }

    [Fact]
    public void MotionsRunSmoothlyOverTheEndOfARound()
    {
        var data = SkeletonFiles.Read("Wheel", """
            {
              "bones": { "A": [0, 0], "B": [0, 0] },
              "clips": { "Turn": { "length": 2, "loops": true, "bones": { "A B": { "turn": { "wave": 10 }, "lag": 0.5 } } } }
            }
            """);
        var curves = data.FindClip("Turn").Curves;
        // B runs half a second behind A: at 0 it has the -10 that A reaches at 1.5, taken from the
        // round before.
        foreach (var (time, a, b) in new[] { (0f, 0f, -10f), (0.5f, 10, 0), (1, 0, 10), (1.5f, -10, 0), (2, 0, -10) })
        {
            Assert.Equal(a, curves[0].At(time), 3);
            Assert.Equal(b, curves[1].At(time), 3);
        }
        // The wave is about 0.31 just after the seam and -0.31 just before it, a difference of
        // about 0.63. A curve that came to rest at its ends would give nearly 0.
        Assert.InRange(curves[0].At(0.01f) - curves[0].At(1.99f), 0.2f, 0.8f);
    }
}
