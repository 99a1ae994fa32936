/// <summary>Builds the ground of a map, what stands on it and where nobody can walk, from its file in content/MapData.</summary>
public class MapScenery : Component
{
    MapGrid grid;
    MapGround ground;
    MapNoise noise;
    MapLegend legend;

    /// <summary>The name of the file.</summary>
    public string Map;

    /// <summary>
    /// Map has to be set by now, as it is read only here. Furnish and Walls use the fields that
    /// this fills, so they come after the plan is taken apart.
    /// </summary>
    protected override void WhenCreated()
    {
        if (MapPlan.For(Map) is not { } plan)
        {
            EngineLog.Error($"There is no map \"{Map}\" in content/MapData, so its place stays empty.");
            return;
        }
        (var sketch, legend, grid, noise) = (plan.Sketch, plan.Legend, plan.Grid, plan.Noise);
        ground = new MapGround { Area = grid.Area, SortingLayer = "Ground", SortingOrder = 1 };
        SceneObject.Add(new SceneObject("Ground")
        {
            new SpriteRenderer { Sprite = Sprite.White, Size = grid.Area.Size, Tint = Color.Hex(sketch.Color), SortingLayer = "Ground" },
            ground,
        });

        foreach (var shape in plan.Shapes) ground.Add(shape);
        Furnish(sketch);
        SceneObject.Add(Walls());
        if (sketch.Weather is { } weather) SceneObject.Add(new SceneObject("Weather") { new WeatherRenderer(weather) });
    }

    /// <summary>First what grows, then what lies on it or stands there. Upper rows come before the lower ones that cover them.</summary>
    void Furnish(MapSketch sketch)
    {
        // A place grows something only if its sign has no things. A ground that a sign names needs
        // an entry in the legend's Grounds, or the lookup throws.
        for (var y = grid.Height - 1; y >= 0; y--)
            for (var x = 0; x < grid.Width; x++)
                if (grid[x, y].Things.Length == 0 && IsAmidItsKind(x, y)) Grow(grid.GroundAt(x, y) is { } kind ? legend.Grounds[kind].Scatter : sketch.Scatter, x, y);
        // A pass of its own, because scatter and flat things share one list that is drawn in
        // order. In a single pass, scatter from a lower row could cover a flat thing above it.
        for (var y = grid.Height - 1; y >= 0; y--)
            for (var x = 0; x < grid.Width; x++)
            {
                if (grid[x, y].Things.Length > 0) Put(grid[x, y], x, y);
                if (grid[x, y].Steam is { } steps) SceneObject.Add(new SceneObject("Steam") { new SteamVent(steps) }.At(grid.MiddleOf(x, y).X, grid.MiddleOf(x, y).Y));
            }
    }

    /// <summary>So that nothing reaches over an edge.</summary>
    bool IsAmidItsKind(int x, int y)
    {
        // Beyond the border the grid repeats its last place, so the border doesn't count as an
        // edge. Bare ground is null and matches bare ground.
        var kind = grid.GroundAt(x, y);
        return grid.GroundAt(x - 1, y) == kind && grid.GroundAt(x + 1, y) == kind && grid.GroundAt(x, y - 1) == kind && grid.GroundAt(x, y + 1) == kind;
    }

    void Put(MapSign sign, int x, int y)
    {
        // The noise stays below 1, so the index stays below the length: of 3 things, 0.7 gives 2.1
        // and takes the last.
        var drawing = sign.Things[(int)(noise.At(x, y, 0) * sign.Things.Length)];
        // Moves the thing by up to 0.2 of a place each way, unless the sign is exact.
        var beside = sign.Exact ? default : new Vector2(noise.At(x, y, 1) - 0.5f, noise.At(x, y, 2) - 0.5f) * 0.4f;
        var at = grid.MiddleOf(x, y) + beside;
        if (sign.Flat)
        {
            // Flat things become part of the ground, so size and flipping don't apply to them.
            ground.Add(drawing, at);
            return;
        }
        var thing = new SceneObject(drawing) { new SpriteRenderer { Sprite = ResourceManager.GetSprite(drawing), FlipX = !sign.Exact && noise.At(x, y, 4) < 0.5f, SortingLayer = "Object" } };
        thing.Transform.LocalPosition = at.WithZ();
        thing.Transform.LocalScale = new Vector3(sign.Size);
        SceneObject.Add(thing);
    }

    void Grow(Dictionary<string, float> scatter, int x, int y)
    {
        // One number decides for the whole place. With shares 0.1 and 0.2, a draw of 0.25 leaves
        // 0.15 and then falls below 0, so the second is drawn; 0.5 outlasts both and nothing
        // grows.
        var left = noise.At(x, y, 5);
        foreach (var (drawing, share) in scatter)
        {
            left -= share;
            if (left >= 0) continue;
            ground.Add(drawing, grid.MiddleOf(x, y) + new Vector2(noise.At(x, y, 1) - 0.5f, noise.At(x, y, 2) - 0.5f) * 0.7f);
            return;
        }
    }

    SceneObject Walls()
    {
        var tiles = new TileCollider(grid.Width, grid.Height);
        // The grid includes the surroundings of the sketch, so solid signs block there too.
        for (var y = 0; y < grid.Height; y++)
            for (var x = 0; x < grid.Width; x++) tiles[x, y] = grid[x, y].Solid;
        var walls = new SceneObject("Walls") { tiles };
        walls.Layer = Layers.Wall;
        return walls;
    }
}
