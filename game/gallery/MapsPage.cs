/*
 * Shows one map at a time, which can be dragged about and seen at two scales. Shows holds the map
 * as a child of its own object, so moving or scaling that object moves or scales the whole map.
 */
namespace Gallery;

public class MapsPage : GalleryPage
{
    static readonly string[] maps =
    [
        "Map_Field_Green", "Map_Field_Hill", "Map_Field_Pond", "Map_Field_Wood",
        "Map_Battle_Green", "Map_Battle_Hill", "Map_Battle_Pond", "Map_Battle_Wood", "Map_Battle_Dream", "Map_Dungeon_000", "Map_Dungeon_001", "Map_Dungeon_002",
    ];

    public override string Hint => "Fields and battlefields.  Enter: the next one.  Drag: look around.  Space: from far above, or as in the game.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Maps") { new Shows() });

    class Shows : Component
    {
        const float InGame = 7.2f / 11.2f, FromAbove = 0.2f;

        int shown;
        Vector2 grabbed;

        /// <summary>
        /// MAP is an index into maps, from 0 to 11, and 0 if it is not set. FAR has to be looked at
        /// after Build, which sets the scale back to InGame.
        /// </summary>
        protected override void WhenStarted() { shown = int.Parse(Environment.GetEnvironmentVariable("MAP") ?? "0"); Build(); if (Environment.GetEnvironmentVariable("FAR") != null) Transform.LocalScale = new Vector3(FromAbove); }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space)) Transform.LocalScale = new Vector3(Transform.LocalScale.X > FromAbove ? FromAbove : InGame);
            if (Camera.Main is { } camera)
            {
                var pointer = camera.ScreenToWorld(Input.Pointer).XY();
                // The frame of the press moves nothing, because grabbed may still hold a spot far
                // from it.
                if (Input.PointerIsDown && !Input.PointerWentDown) Transform.LocalPosition += (pointer - grabbed).WithZ();
                grabbed = pointer;
            }
            if (!Input.WasPressed(Key.Enter)) return;
            shown = (shown + 1) % maps.Length;
            // The children are copied first, as destroying them changes the list being walked.
            foreach (var old in SceneObject.Children.ToArray()) World.DestroyNow(old);
            Build();
        }

        void Build()
        {
            Transform.LocalScale = new Vector3(InGame);
            Transform.LocalPosition = Vector3.Zero;
            SceneObject.Add(new SceneObject(maps[shown]) { new MapScenery { Map = maps[shown] } });
        }
    }
}
