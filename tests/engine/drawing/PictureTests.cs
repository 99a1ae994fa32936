/*
 * Checks what is drawn, in which order and with which tint, by reading the list of commands and
 * vertices instead of pixels. Tests place renderers in the world, call Loop.Draw with a DrawList
 * and look at the result. A list can be used again, as each draw replaces what it held. The last
 * test follows the memory of a texture on the graphics card over simulated time.
 */
namespace Tests;

public class PictureTests : WorldTests
{
    static void Add(string name, float y = 0, int order = 0, int queue = 0)
    {
        var made = SceneObject.Create(name, new SpriteRenderer { Sprite = Sprite.White, SortingOrder = order, RenderQueue = queue });
        made.Transform.Position = new Vector3(0, y, 0);
    }

    [Fact]
    public void OrderThenQueueThenPlaceOnTheMapDecideWhatCovers()
    {
        Add("order 1", y: 9, order: 1, queue: -5);
        Add("queue 2", y: 9, queue: 2);
        Add("low", y: -3.001f);
        Add("lower", y: -3.002f);
        Add("high", y: 4);
        Add("high too", y: 4);
        Add("queue -1", y: -9, queue: -1);

        var drawn = new List<Renderer>();
        Picture.List(drawn);
        // "order 1" comes last in spite of its low queue, and "queue -1" first in spite of its low
        // place. Within a queue the higher one is drawn earlier, even by 0.001, and equal ones
        // keep the order in which they were added.
        Assert.Equal(["queue -1", "high", "high too", "low", "lower", "queue 2", "order 1"], drawn.Select(renderer => renderer.SceneObject.Name));
    }

    [Fact]
    public void AMaterialFadesAllThatUseIt()
    {
        SceneObject.Create("Camera", new Camera());
        var material = new Material("Ghost") { Tint = new Color(1, 0.5f, 1, 0.4f) };
        SceneObject.Create("Drawn", new SpriteRenderer { Sprite = Sprite.White, Tint = new Color(0.5f, 1, 1, 0.5f), Material = material });
        var picture = new DrawList();
        Loop.Draw(picture);
        // Both tints are multiplied: 0.5 * 1 and 1 * 0.5 give 128, and the alpha 0.5 * 0.4 = 0.2
        // gives 51.
        Assert.Equal(new Color32(128, 128, 255, 51), picture.Vertices[0].Tint);
        material.Tint = Color.Clear;
        Loop.Draw(picture);
        Assert.Empty(picture.Commands);
    }

    sealed class TwoParts : Renderer
    {
        public override Rect Bounds => new(-1, -1, 2, 2);
        protected internal override bool FadesAsOne => true;

        protected internal override void Draw(DrawList to)
        {
            // Both quads cover the same place, so fading each by itself would let the lower one
            // show through the upper.
            for (var i = 0; i < 2; i++) to.Quad(Texture.White, Matrix3x2.Identity, Bounds, new Rect(0, 0, 1, 1));
        }
    }

    /// <summary>Its parts go to a sheet of their own, which then lies on the picture once.</summary>
    [Fact]
    public void ASeeThroughFigureFadesAsOne()
    {
        SceneObject.Create("Camera", new Camera());
        var figure = new TwoParts();
        SceneObject.Create("Figure", figure);
        var picture = new DrawList();
        Loop.Draw(picture);
        Assert.Equal([DrawTarget.Picture], picture.Commands.Select(command => command.Target));

        figure.Tint = Color.White.WithAlpha(0.5f);
        Loop.Draw(picture);
        Assert.Equal([DrawTarget.Sheet, DrawTarget.SheetOnPicture], picture.Commands.Select(command => command.Target));
        // Four corners to a quad: 0 and 4 begin the two parts, which stay opaque on the sheet, and
        // 8 begins the sheet itself, which alone carries the half alpha.
        Assert.Equal([255, 255, 128], new[] { 0, 4, 8 }.Select(corner => (int)picture.Vertices[corner].Tint.A));
    }

    sealed class CardMemory : IDisposable
    {
        public bool IsFree { get; private set; }
        public void Dispose() => IsFree = true;
    }

    /// <summary>Though nothing new is drawn meanwhile.</summary>
    [Fact]
    public void DrawingsThatNobodySeesLeaveTheGraphicsCard()
    {
        SceneObject.Create("Camera", new Camera());
        var star = Assets.Load<Sprite>("Star");
        var seen = SceneObject.Create("Star", new SpriteRenderer { Sprite = star });
        var picture = new DrawList();
        var memory = new CardMemory();
        star.Texture.Handle = memory;
        // 120 seconds pass in all, but a draw in each round shows the star again, so its memory
        // must stay.
        for (var i = 0; i < 3; i++)
        {
            Loop.Draw(picture);
            Loop.Run(40);
        }
        Assert.False(memory.IsFree);

        World.DestroyNow(seen);
        Loop.Run(40);
        // The star is gone, and this draw is the latest moment at which its memory has to be free.
        Loop.Draw(picture);
        Assert.True(memory.IsFree);
        Assert.NotSame(memory, star.Texture.Handle);
    }
}
