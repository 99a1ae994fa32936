/*
 * Turns rows of text into a tile collider and draws a square for each solid cell, so that what can
 * be bumped into can also be seen. Build reads the finished collider rather than the text, so
 * pictures follow what it takes as solid.
 */
namespace Gallery;

/// <summary>A map of solid tiles that can be seen.</summary>
public static class Walls
{
    static readonly Color side = Color.Hex("#9a6a4c"), top = Color.Hex("#e2b184");

    /// <summary>
    /// Returns the walls without adding them to a scene; cellSize is in world units.
    /// </summary>
    public static SceneObject Build(float cellSize, params ReadOnlySpan<string> rows)
    {
        var tiles = TileCollider.Of(rows);
        tiles.CellSize = cellSize;
        var walls = new SceneObject("Walls") { tiles };
        // Centres the map on the object's origin. With 4 tiles across and a cell size of 2, x = 0
        // lands at (0 + 0.5 - 2) * 2 = -3 and x = 3 at 3. Dividing by 2f keeps the half tile of
        // odd sizes.
        for (var y = 0; y < tiles.Height; y++)
            for (var x = 0; x < tiles.Width; x++)
                if (tiles[x, y]) walls.Add(Tile(new Vector2(x + 0.5f - tiles.Width / 2f, y + 0.5f - tiles.Height / 2f) * cellSize, cellSize));
        return walls;
    }

    /// <summary>
    /// A light face with a darker copy behind it.
    /// </summary>
    static SceneObject Tile(Vector2 at, float size)
    {
        var tile = new SceneObject("Tile")
        {
            new SpriteRenderer { Sprite = Sprite.White, Size = new Vector2(size), Tint = top, SortingOrder = -1 },
            new SceneObject("Side") { new SpriteRenderer { Sprite = Sprite.White, Size = new Vector2(size), Tint = side, SortingOrder = -2 } },
        };
        tile.Transform.LocalPosition = at.WithZ();
        // Lowered by a quarter, the side shows as a strip below the face. With a solid tile
        // underneath, that tile's face (order -1) covers the strip (order -2), so it stays visible
        // at lower edges of the map.
        tile.Children[0].Transform.LocalPosition = new Vector3(0, size * -0.25f, 0);
        return tile;
    }
}
