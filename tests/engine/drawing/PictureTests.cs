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
        Assert.Equal(new Color32(128, 128, 255, 51), picture.Vertices[0].Tint);
        material.Tint = Color.Clear;
        Loop.Draw(picture);
        Assert.Empty(picture.Commands);
    }
}
