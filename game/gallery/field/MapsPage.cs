/*
 * Shows the maps one at a time, each with what stands on it. The names come from the asset folder,
 * and NameIn turns what the page was asked for into one of them. Shows keeps the index of the
 * current map, and Build sets up its scenery, then either the people of the field or, for a map no
 * field uses, the battle slots. Dragging and zooming move the component's own transform, so
 * everything built beneath it follows.
 */
namespace Gallery;

public class MapsPage : GalleryPage
{
    /// <summary>Fields come first.</summary>
    static readonly string[] maps = [.. Assets.FilesOf("Maps").Select(file => file.Name).Where(name => name.StartsWith("Map_", StringComparison.Ordinal)).OrderByDescending(name => name.StartsWith("Map_Field_", StringComparison.Ordinal)).ThenBy(name => name)];

    public override string Hint => "Fields and battlefields.  Enter: the next one.  Drag: look around.  Space: from far above, or as in the game.";

    /// <summary>"Field_Pond" is a map as in the game, "Field_Pond above" all of it.</summary>
    public override bool Knows(string thing) => maps.Contains(NameIn(thing));

    /// <summary>
    /// An unknown or missing name is not found, which gives -1 and is raised to 0, the first map.
    /// </summary>
    public override void Open(SceneObject stage, SceneObject canvas) =>
        stage.Add(new SceneObject("Maps") { new Shows(Math.Max(0, Array.IndexOf(maps, NameIn(Thing))), Thing?.EndsWith(" above", StringComparison.Ordinal) == true) });

    /// <summary>
    /// Keeps the part before the first space and puts exactly one prefix in front: "Field_Pond
    /// above" and "Map_Field_Pond" both become "Map_Field_Pond".
    /// </summary>
    static string NameIn(string thing) => thing is null ? null : "Map_" + thing.Split(' ')[0].Replace("Map_", "", StringComparison.Ordinal);

    class Shows(int first, bool fromAbove) : Component
    {
        // The gallery sees 12.8 × 7.2 units; a field shows 11.2 from top to bottom, a battle 24 from side to side.
        const float OnField = 7.2f / 11.2f, InBattle = 12.8f / 24, FromAbove = 0.2f;

        static readonly Color cyan = Color.Hex("#00ffff");

        int shown = first;
        Vector2 grabbed;

        /// <summary>
        /// About 0.64 on a field and 0.53 in a battle, going by the map's name.
        /// </summary>
        float InGame => maps[shown].StartsWith("Map_Field_", StringComparison.Ordinal) ? OnField : InBattle;

        protected override void WhenStarted()
        {
            Build();
            // Has to follow Build, which sets the scale to that of the game.
            if (fromAbove) Transform.LocalScale = new Vector3(FromAbove);
        }

        protected override void EachFrame()
        {
            // Any scale above 0.2 goes to the far view, and from there it returns to the map's own
            // scale.
            if (Input.WasPressed(Key.Space)) Transform.LocalScale = new Vector3(Transform.LocalScale.X > FromAbove ? FromAbove : InGame);
            if (Camera.Main is { } camera)
            {
                var pointer = camera.ScreenToWorld(Input.Pointer).XY();
                // The frame in which the press begins only notes the pointer. Otherwise the map
                // would jump by the distance from the last noted place, as when a finger touches
                // down elsewhere.
                if (Input.PointerIsDown && !Input.PointerWentDown) Transform.LocalPosition += (pointer - grabbed).WithZ();
                grabbed = pointer;
            }
            if (!Input.WasPressed(Key.Enter)) return;
            shown = (shown + 1) % maps.Length;
            // Walks over a copy, because destroying a child changes the list. The old map is gone
            // at once, before Build adds the next under the same object.
            foreach (var old in SceneObject.Children.ToArray()) World.DestroyNow(old);
            Build();
        }

        void Build()
        {
            // Scale and position start afresh with each map, so Enter also ends a far view or a
            // drag.
            Transform.LocalScale = new Vector3(InGame);
            Transform.LocalPosition = Vector3.Zero;
            SceneObject.Add(new SceneObject(maps[shown]) { new MapScenery { Map = maps[shown] } });
            if (Table.Field.Values.Find(field => field.mapPrefab == maps[shown]) is not { } field) MarkSlots();
            else foreach (var placed in Assets.Load<FMData>("MapData/" + field.mapData).fieldObjects) Put(placed);
        }

        /// <summary>Where the creatures of both sides stand: nothing belongs there.</summary>
        void MarkSlots()
        {
            var formation = FormationHandler.Layout();
            // Inactive slots are marked as well, so the picture shows all the places a formation
            // may use.
            foreach (var slot in formation.AllInChildren<FormationSlot>(inactive: true))
                slot.SceneObject.Add(new ShapeRenderer { Size = Vector2.One, Corner = 0, Fill = cyan.WithAlpha(0.4f), Outline = cyan.WithAlpha(0.8f), OutlineWidth = 0.06f, SortingLayer = "UpperGround" });
            SceneObject.Add(formation);
        }

        /// <summary>People as they stand there, and a creature wherever wild ones can come.</summary>
        void Put(FMObjectData placed)
        {
            var row = Table.FieldObject.Get(placed.fieldObjectKey);
            var figure = new SceneObject(placed.objectKey);
            if (row.objType == ObjectiveType.Platform) figure.Add(new SpriteRenderer { Sprite = Plain.Art("Village_Platform"), SortingLayer = "UpperGround" });
            else
            {
                // The start point always takes one fixed person; other rows name their own. Where
                // no person is found, the creature "Truffo" stands in below, and it gets no skins.
                var npc = Table.Npc.Get(row.objType == ObjectiveType.Start ? "Npc_10001" : row.npcKey);
                var skeleton = new Skeleton { Data = Assets.Load<SkeletonData>("skeletons/" + (npc?.skeletonData ?? "Truffo")), FirstClip = "Idle", SortingLayer = "Object" };
                figure.Add(skeleton);
                if (npc is not null) skeleton.SetAttachments(npc.Skins);
            }
            figure.Transform.LocalPosition = placed.position.ToVector3();
            SceneObject.Add(figure);
        }
    }
}
