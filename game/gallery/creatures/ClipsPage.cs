/*
 * Lays out all clips of one skeleton file in a grid of six columns, each played by a figure of its
 * own. Open starts at the file named by Thing, or at the first one. Shows keeps the index of the
 * current file; Enter moves it on, clears the old cells and lets Build fill the grid again.
 */
namespace Gallery;

public class ClipsPage : GalleryPage
{
    const int Columns = 6;

    public override string Hint => "Every clip of a skeleton, again and again.  Enter: the next file of content/skeletons.";

    /// <summary>
    /// Thing must be null or a name that Knows accepts, because the -1 for an unknown name would go
    /// straight into the file index.
    /// </summary>
    public override void Open(SceneObject stage, SceneObject canvas) => canvas.Add(new SceneObject("Clips", Place.Fill.Inset(0, 80, 0, 0)) { new Shows(Thing is null ? 0 : IndexOf(Thing)) });

    public override bool Knows(string thing) => IndexOf(thing) >= 0;

    static int IndexOf(string name) => Assets.FilesOf("Skeletons").FindIndex(file => file.Name == name);

    class Shows(int file) : Component
    {
        readonly List<AssetFile> files = Assets.FilesOf("Skeletons");

        protected override void WhenStarted() => Build();

        protected override void EachFrame()
        {
            if (!Input.WasPressed(Key.Enter)) return;
            file = (file + 1) % files.Count;
            // Loops over a copy, since destroying at once changes the list of children.
            foreach (var old in SceneObject.Children.ToArray()) World.DestroyNow(old);
            Build();
        }

        void Build()
        {
            var data = Assets.Load<SkeletonData>(files[file].Path);
            // Rounds up: 13 clips give (13 + 5) / 6 = 3 rows. Without clips there are no rows, but
            // then Cell, which divides by them, isn't called either.
            var rows = (data.Clips.Count + Columns - 1) / Columns;
            var i = 0;
            foreach (var clip in data.Clips) SceneObject.Add(Cell(data, clip.Name, i++, rows));
            SceneObject.Add(Text("File", files[file].Name, Place.TopStrip(30)));
        }

        static SceneObject Cell(SkeletonData data, string clip, int i, int rows)
        {
            // Both are worked out as whole numbers and only then stored as floats, so that the
            // divisions below give fractions.
            float column = i % Columns, row = i / Columns;
            // Heights count from the bottom, hence the 1 minus. Clip 7 in two rows gets x from 1/6
            // to 2/6 and y from 0 to 0.5.
            var place = new Place(new(column / Columns, 1 - (row + 1) / rows), new((column + 1) / Columns, 1 - row / rows), new(0.5f, 0.5f), default, default);
            var figure = new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 40)) { new Skeleton { Data = data, FirstClip = clip } };
            // More rows mean smaller figures: one row is capped at 1.1, two give 0.85.
            figure.Transform.LocalScale = new Vector3(Vector2.One * Math.Min(1.1f, 1.7f / rows), 1);
            return new SceneObject(clip, place) { figure, Text("Name", clip, Place.BottomStrip(26).Offset(0, 6)) };
        }

        static SceneObject Text(string name, string text, Place place) => new(name, place) { new Label { Text = text, Size = 18, Tint = Color.Hex("#3f5230") } };
    }
}
