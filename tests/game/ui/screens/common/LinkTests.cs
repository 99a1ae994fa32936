/*
 * Checks which addresses Browser.Open lets through, what LinkHelper makes of a network and a text,
 * and that a link inside a label opens under the pointer. The constructor connects a recorder to
 * the static Browser, and the tests read the addresses it collected in opened.
 */
namespace Tests;

public class LinkTests : WorldTests
{
    readonly List<string> opened = [];

    public LinkTests() => Browser.Connect(address => opened.Add(address.AbsoluteUri));

    public override void Dispose()
    {
        // Browser is static, so the recorder would otherwise outlive this test and go on
        // collecting.
        Browser.Connect(_ => { });
        base.Dispose();
    }

    /// <summary>Addresses also come in letters from elsewhere.</summary>
    [Theory]
    [InlineData("https://vantor.example/a", true)]
    [InlineData("mailto:a@vantor.example", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("vantor-friends://page", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("--help", false)]
    public void OnlyPagesAndLettersOpen(string address, bool expected)
    {
        Assert.Equal(expected, Browser.Open(address));
        Assert.Equal(expected ? 1 : 0, opened.Count);
    }

    [Fact]
    public void WithoutTheAppThePageOpens()
    {
        LinkHelper.GoSNS(LinkHelper.eSNSType.Instagram);
        Assert.Equal(["https://pictures.vantor.example/"], opened);
    }

    /// <summary>
    /// The Korean letter becomes its three UTF-8 bytes, ED 95 9C.
    /// </summary>
    [Fact]
    public void TextsTravelWhole() => Assert.Equal("a%20b%2Bc%0A%ED%95%9C", LinkHelper.EscapeURL("a b+c\n한"));

    [Fact]
    public void ALinkInATextOpensWhereItIsPressed()
    {
        var label = new Label { Text = "see <link=https://vantor.example/a>here</link>", Wraps = false, Align = Align.Left };
        new SceneObject("Canvas", Place.Fill) { new Canvas(), new SceneObject("Text", Place.Center(400, 40)) { label, new HyperlinkHandler() } }.Place();
        SceneObject.Create("Camera", new Camera());
        Loop.RunFrame();
        // Ten units in lies on "see ", outside the link; ten before the end lies on "here".
        Press(label, 10);
        Assert.Empty(opened);
        Press(label, label.PreferredWidth - 10);
        Assert.Equal(["https://vantor.example/a"], opened);
    }

    static void Press(Label label, float x)
    {
        var rect = label.SceneObject.RectTransform.WorldRect;
        // The label is 400 units wide, so this is the world length of one unit.
        var unit = rect.Width / 400;
        Input.MovePointer(Camera.Main.WorldToScreen(new Vector3(rect.Left + x * unit, rect.Center.Y, 0)));
        Input.PressPointer();
        // Press and release get a frame each, so that the handler can see both.
        Loop.RunFrame();
        Input.ReleasePointer();
        Loop.RunFrame();
    }
}
