using Vantor;

namespace Tests;

public class UtilSceneTests : WorldTests
{
    class Mark : Component { }

    static readonly Template bullet = Templates.Register("UtilSceneTests.Bullet", () => new SceneObject { new Mark() });

    static SceneObject Placed(string name, params SceneObject[] children)
    {
        var made = new SceneObject(name) { children };
        return made;
    }

    [Fact]
    public void AnObjectIsPutUnderItsParentWithAFreshPlace()
    {
        var parent = SceneObject.Create("Parent");
        parent.Transform.Position = new Vector3(5, 0, 0);
        var child = SceneObject.Create("Child");
        child.Transform.LocalScale = new Vector3(3, 3, 1);

        child.Transform.IdentityLocal(parent.Transform);
        Assert.Equal((new Vector3(5, 0, 0), Vector3.One), (child.Transform.Position, child.Transform.LocalScale));
        child.Transform.Identity(null, new Vector3(1, 2, 0), 90);
        Assert.Null(child.Parent);
        Assert.Equal((new Vector3(1, 2, 0), 90), (child.Transform.Position, MathF.Round(child.Transform.Rotation)));
    }

    [Fact]
    public void ChildrenAreFoundDepthFirst()
    {
        var grandchild = Placed("X");
        var root = Placed("Root", Placed("A", grandchild), Placed("X")).Place();
        Assert.Same(grandchild.Transform, Util.FindChild(root.Transform, "X"));
        Assert.Null(Util.FindChild(root.Transform, "Root"));
        Assert.True(Util.IsDirectLine(grandchild.Transform, root.Transform));
        Assert.False(Util.IsDirectLine(root.Transform, grandchild.Transform));
    }

    [Fact]
    public void TemplatesAreCopiedByName()
    {
        Assert.Null(Util.LoadInstantiate(""));
        Assert.Null(Util.LoadInstantiate<Mark>("UtilSceneTests.Nothing"));
        var mark = Util.LoadInstantiate<Mark>(bullet.Name);
        Assert.True(mark.IsRunning);
        Util.SetInstancingObject(mark.SceneObject, SceneObject.Create("Parent"));
        Assert.Equal("/Parent/UtilSceneTests.Bullet", Util.GetPathFromSceneObject(mark.SceneObject));
    }

    [Fact]
    public void TimePassesByTheClockThatIsAsked()
    {
        Time.Scale = 0;
        var (start, frame) = ((float)Time.Now, Time.Frame);
        Assert.True(Util.IsPassFrame(frame, 0));
        Assert.False(Util.IsPassUnscaledTime(start, 0));
        Loop.RunFrame();
        Assert.True(Util.IsPassFrame(frame, 1));
        Assert.True(Util.IsPassUnscaledTime(start, 0));
        Assert.False(Util.IsPassTime(start, 0));
    }

    [Fact]
    public void ADelayedActionNeedsItsObjectOnlyAtTheEnd()
    {
        var sleeping = SceneObject.Create("Sleeping");
        var back = SceneObject.Create("Back");
        var done = new List<string>();
        Util.WaitSecond(() => done.Add("at once"), 0);
        Util.WaitSecond(() => done.Add("sleeping"), 0.1f, sleeping);
        Util.WaitSecond(() => done.Add("back"), 0.1f, back);
        Assert.Empty(done);
        Loop.RunFrame();
        sleeping.Active = back.Active = false;
        Loop.RunFrame();
        back.Active = true;
        Loop.Run(0.2f);
        Assert.Equal(["at once", "back"], done);
    }

    [Theory]
    [InlineData(false, 100, 103, 100)]
    [InlineData(true, 100, 103, 95)]
    public void AllThatAnObjectDrawsMovesInThePicture(bool update, params int[] expected)
    {
        var drawn = SceneObject.Create("Drawn", new SpriteRenderer { RenderQueue = 2 }, new SpriteRenderer { SortingOrder = 3 }, new SpriteRenderer { RenderQueue = 7 });
        Util.SetRenderInfo(drawn, 100, update);
        var renderers = drawn.AllInChildren<Renderer>();
        Assert.Equal(expected, renderers.Select(renderer => renderer.RenderQueue));
        Assert.All(renderers, renderer => Assert.Equal(0, renderer.SortingOrder));
    }

    class Corner : Component
    {
        public int Presses;

        protected internal override void DrawDebug()
        {
            Util.BeginMatrix(1, 2.5f);
            if (DebugGui.Button("", DebugStyle.None, 50, 50)) Presses++;
            Util.EndMatrix();
            DebugGui.Label("Small");
        }
    }

    [Fact]
    public void ToolsAreEnlargedUpToEndMatrix()
    {
        var corner = new Corner();
        SceneObject.Create("Tool", corner);
        Loop.RunFrame();
        Input.MovePointer(new Vector2(120, Screen.Height - 120));
        Input.PressPointer();
        Input.ReleasePointer();
        Loop.Run(0.1f);
        Assert.Equal(1, corner.Presses);
        Assert.True(DebugGui.Find("Small").Value.Y > Screen.Height - 20);
    }
}
