public partial class FormationHandler
{
    /// <summary>The middle of the player's side; the opponents stand mirrored. Creatures are small against 24 units from edge to edge.</summary>
    static readonly Vector3 middle = new(-4.9f, -0.9f, 0);

    /// <summary>Of the nine markers of a diamond: two in front, three behind them.</summary>
    static readonly int[] places = [1, 5, 0, 4, 8];

    /// <summary>Belongs on every battle map.</summary>
    public static SceneObject Layout()
    {
        var (left, right) = (Side("Player1", 1), Side("Player2", -1));
        return new SceneObject("Formation")
        {
            new FormationHandler { container_t1 = left.Get<FormationContainer>(), container_t2 = right.Get<FormationContainer>() },
            left,
            right,
        };
    }

    /// <param name="facing">1 looks to the right, -1 to the left.</param>
    static SceneObject Side(string name, int facing)
    {
        var markers = new SceneObject("Slots");
        for (var i = 0; i < 9; i++) markers.Add(new SceneObject($"Marker {i}"));
        markers.Add(new DiamondLayoutTool { baseSpacing = 2.6f, horizontalMultiplier = facing * 2, verticalMultiplier = 1.1f }).Arrange();

        var tamer = new SceneObject("Tamer");
        tamer.Transform.LocalPosition = new Vector3(-3.7f * facing, 0, 0);
        var side = new SceneObject(name)
        {
            new FormationContainer { tamer = tamer.Transform, slots = [.. places.Select(place => markers.Children[place].Add(new FormationSlot()))] },
            markers,
            tamer,
        };
        side.Transform.LocalPosition = middle with { X = middle.X * facing };
        return side;
    }
}
