/*
 * Tries the path search on a grid of random walls. Each frame searches from a fixed start to the
 * pointer's cell, draws the turns in blue, lets UnbendPath thin out the same list and draws that
 * in pink. Scatter makes new walls and Turn flips one cell; both end in Build, which makes the
 * visible cells anew from the grid.
 */
using Gallery;
using JPS_B;

namespace Devtools;

public class JPSPathPage : GalleryPage
{
    public override string Hint => "The way to the pointer: its turns, and in pink without those that a straight line passes by.  Press: blocks and opens a cell.  Space: other walls.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Grid") { new Grid() });

    class Grid : Component
    {
        /// <summary>
        /// Blocked counts tries, not walls: a cell can be hit twice, so at most 260 of the 800 are
        /// blocked.
        /// </summary>
        const int Width = 40, Height = 20, Blocked = 260;
        const float Cell = 0.3f;

        static readonly JPSCoord start = new(1, Height - 2);

        readonly JPSCollision grid = new();
        readonly JPSPath path = new(allowCrossDiagonalTiles: false);
        readonly LineRenderer turns = Line(0.12f, Plain.Blue), straight = Line(0.06f, Plain.Pink);

        protected override void WhenStarted()
        {
            SceneObject.Add(new SceneObject("Turns") { turns });
            SceneObject.Add(new SceneObject("Straight") { straight });
            Scatter();
        }

        protected override void EachFrame()
        {
            // Without a pointer the way leads to the upper right, a cell that Scatter keeps open.
            var end = Input.HasPointer ? CellAt(Camera.Main.ScreenToWorld(Input.Pointer)) : new JPSCoord(Width - 2, 1);
            // The start can't be turned into a wall.
            if (Input.PointerWentDown && end != start) Turn(end);
            if (Input.WasPressed(Key.Space)) Scatter();
            path.Search(start._x, start._y, end._x, end._y, out var nodes);
            // Show copies the points, so the blue line keeps the turns that UnbendPath then takes
            // out. When nodes is null, both lines are left empty.
            Show(turns, nodes);
            if (nodes is not null) path.UnbendPath(nodes);
            Show(straight, nodes);
        }

        void Scatter()
        {
            grid.Create(Width, Height);
            for (var i = 0; i < Blocked; i++) grid.SetAt(RandomSource.Looks.Range(0, Width), RandomSource.Looks.Range(0, Height));
            // Either end may have been hit above, so both are opened again.
            grid.ClrAt(start._x, start._y);
            grid.ClrAt(Width - 2, 1);
            path.Init(grid);
            Build();
        }

        void Turn(JPSCoord cell)
        {
            if (grid.IsCollision(cell._x, cell._y)) grid.ClrAt(cell._x, cell._y);
            else grid.SetAt(cell._x, cell._y);
            Build();
        }

        void Build()
        {
            // Goes by name because the two lines are children of the same object and have to stay.
            foreach (var old in SceneObject.Children.Where(static child => child.Name == "Cell").ToArray()) World.DestroyNow(old);
            for (var y = 0; y < Height; y++)
                for (var x = 0; x < Width; x++)
                {
                    var cell = new SceneObject("Cell") { new ShapeRenderer { Size = new Vector2(Cell * 0.92f), Corner = 0.05f, Fill = grid.IsCollision(x, y) ? Plain.Ink : Plain.Cream, SortingOrder = -1 } };
                    cell.Transform.LocalPosition = PlaceOf(new JPSCoord(x, y));
                    SceneObject.Add(cell);
                }
        }

        static void Show(LineRenderer line, List<JPSCoord> nodes)
        {
            line.Points.Clear();
            if (nodes is not null) line.Points.AddRange(nodes.Select(PlaceOf));
        }

        static LineRenderer Line(float width, Color color) => new() { StartWidth = width, EndWidth = width, StartColor = color, EndColor = color, Round = true };

        /// <summary>
        /// Centres the grid sideways and puts row 0 at the top: cell (0, 0) lies at x = -19.5 * 0.3
        /// = -5.85 and y = 9.5 * 0.3 - 0.4 = 2.45.
        /// </summary>
        static Vector3 PlaceOf(JPSCoord cell) => new((cell._x - (Width - 1) / 2f) * Cell, ((Height - 1) / 2f - cell._y) * Cell - 0.4f, 0);

        /// <summary>
        /// The inverse of PlaceOf, rounded to the nearest cell: y = 2.45 gives 9.5 - 2.85 / 0.3 =
        /// row 0. The shift of 0.4 has to be the same in both.
        /// </summary>
        static JPSCoord CellAt(Vector3 place) => new((int)MathF.Round(place.X / Cell + (Width - 1) / 2f), (int)MathF.Round((Height - 1) / 2f - (place.Y + 0.4f) / Cell));
    }
}
