// What grows on the meadow, and what somebody has left there.
public partial class Meadow
{
    const int Flowers = 60;

    static readonly string[] flowers = ["Flower_Tuft", "Flower_Tuft2", "Flower_Tuft", "Flower_Tuft2", "Flower_Daisy", "Flower_Yellow", "Flower_Pink", "Flower_Blue", "Flower_Clover"];

    /// <summary>Where each stands and how large it looks from here. The middle is left to the visitors.</summary>
    static readonly (string Drawing, float X, float Y, float Size)[] scenery =
    [
        // On the far hill
        ("Tree_Pine", -2.1f, 0.15f, 0.4f), ("Tree_Round", -1.5f, 0.1f, 0.42f), ("Tree_Tall", -0.8f, -0.1f, 0.4f), ("Tree_Bush", -0.3f, -0.2f, 0.4f),
        ("Tree_Round", -7.9f, -0.2f, 0.5f), ("Tree_Pine", -7.2f, 0, 0.45f),
        // On the near one
        ("Tree_Birch", 2.7f, -0.35f, 0.62f), ("Tree_Round", 3.5f, -0.3f, 0.66f), ("Tree_Bush", 4.1f, -0.45f, 0.6f), ("Tree_Tall", 7.4f, -0.3f, 0.7f), ("Tree_Round", 8.2f, -0.5f, 0.7f),
        // Close by
        ("Tree_Round", -5.5f, -1.25f, 1.1f), ("Tree_Berries", -4.5f, -1.35f, 0.9f), ("Tree_Tall", -7.5f, -1.5f, 1.1f), ("Tree_Bush", -6.5f, -1.5f, 1),
        ("Meadow_Blanket", -4.6f, -2.7f, 1), ("Meadow_Basket", -4.9f, -2.85f, 1),
        ("Tree_Berries", 7.3f, -1.6f, 0.9f),
    ];

    void Grow()
    {
        foreach (var (drawing, x, y, size) in scenery) Put(Plant(drawing, size, y), x, y);
        // The same each time, so that the title and the lobby are one place.
        var noise = new MapNoise(nameof(Meadow));
        for (var i = 0; i < Flowers; i++)
        {
            var (x, y) = (noise.At(i, 0, 0) * 17.2f - 8.6f, noise.At(i, 0, 1) * -2.3f - 1.2f);
            var isOnBlanket = x is > -6.3f and < -3 && y < -2.1f;
            if (!isOnBlanket) Put(Plant(flowers[i % flowers.Length], 0.5f - y * 0.15f, y), x, y);
        }
    }

    /// <summary>What is nearer, and so lower, covers what is behind it.</summary>
    static SceneObject Plant(string drawing, float size, float y)
    {
        var plant = new SceneObject(drawing) { new SpriteRenderer { Sprite = ResourceManager.GetSprite(drawing), SortingLayer = "UpperGround", SortingOrder = (int)(y * -100) } };
        plant.Transform.LocalScale = new Vector3(size, size, 1);
        return plant;
    }
}
