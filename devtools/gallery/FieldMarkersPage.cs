/*
 * Draws the map of a field in small, with a mark wherever its data file places an object, and
 * moves on to the next field on Enter. Shows owns all of it as children: Build adds the scenery
 * and the marks, and they are destroyed before the next Build. A Mark sits on the same object as
 * its FieldObjectSpawner, from which it takes the icon and the key it displays.
 */
using Gallery;
using KOL.Vantor.Table;

namespace Devtools;

public class FieldMarkersPage : GalleryPage
{
    public override string Hint => "What the file of a field places where.  Enter: the next field.  Point at a mark to read which row it is.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Fields") { new Shows() });

    class Shows : Component
    {
        const float FromAbove = 0.2f;

        /// <summary>
        /// Rows can share a mapData; one of each is kept, so that Enter brings a different file.
        /// </summary>
        static readonly TableFieldData[] fields = [.. Table.Field.Values.DistinctBy(static field => field.mapData)];

        int shown;

        protected override void WhenStarted()
        {
            // Scaling the parent lets the children keep the coordinates of the file: 10 units
            // there are 2 here.
            Transform.LocalScale = new Vector3(FromAbove);
            Build();
        }

        protected override void EachFrame()
        {
            if (!Input.WasPressed(Key.Enter)) return;
            // Wraps from the last field to the first.
            shown = (shown + 1) % fields.Length;
            // ToArray makes a copy to walk through, since destroying a child changes the list.
            foreach (var old in SceneObject.Children.ToArray()) World.DestroyNow(old);
            Build();
        }

        void Build()
        {
            SceneObject.Add(new SceneObject(fields[shown].mapPrefab) { new MapScenery { Map = fields[shown].mapPrefab } });
            foreach (var placed in Assets.Load<FMData>($"{FieldMapLoader.JSON_DIRECTORY}/{fields[shown].mapData}").fieldObjects)
            {
                var spawner = new FieldObjectSpawner { fieldObjectKey = placed.fieldObjectKey };
                SceneObject.Add(new SceneObject(placed.objectKey) { spawner, new Mark { Spawner = spawner } });
                spawner.Transform.LocalPosition = placed.position.ToVector3();
            }
        }
    }

    /// <summary>Two units of the field wide, and green under the pointer.</summary>
    class Mark : Component
    {
        const float Width = 2, Icon = 1.6f;

        public FieldObjectSpawner Spawner;

        protected override void WhenStarted()
        {
            // Without an icon there is no sprite, but the box is still drawn.
            if (Spawner.Icon is { } icon) SceneObject.Add(new SceneObject("Icon") { new SpriteRenderer { Sprite = Plain.Art(icon), Size = new Vector2(Icon), SortingLayer = "FloatingObject" } });
        }

        protected override void DrawDebug()
        {
            // At a scale of 0.2 the box is 0.4 wide, so the pointer must be within 0.2 of the
            // middle on both axes; depth doesn't count.
            var size = new Vector3(Width) * Transform.WorldScale;
            var distance = Vector3.Abs(Camera.Main.ScreenToWorld(Input.Pointer) - Transform.Position);
            var isPointedAt = Input.HasPointer && distance.X < size.X / 2 && distance.Y < size.Y / 2;
            GizmosHandle.DrawComplexCube(Transform.Position, size, isPointedAt ? Color.Hex("#00c040") : Color.Hex("#808080"));
            if (isPointedAt) DebugGui.Label($"{SceneObject.Name}: {Spawner.fieldObjectKey}", DebugStyle.Title);
        }
    }
}
