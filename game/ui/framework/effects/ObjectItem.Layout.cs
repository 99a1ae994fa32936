public partial class ObjectItem
{
    public static Template Template => new(nameof(ObjectItem), static () => new ObjectItem().Layout());

    SceneObject Layout()
    {
        // Holds the canvas and the text together, so that SetRewardData hides both with one
        // switch.
        goName = new SceneObject("Name", Place.Center(0, 0))
        {
            new Canvas { InWorld = true, SortingLayer = "FloatingObject" },
            Look.Outlined(Place.Center(240, 32), size: 24).As(out textName),
        };
        // The view is twice the orthographic size high, so this fits the canvas's reference height
        // into it: a size of 5 and a height of 1000 give 0.01.
        goName.Transform.LocalScale = new Vector3(Table.Define.MODE_STAGE_CAMERA_ORTHO * 2 / Canvas.ReferenceSize.Y);
        goName.Transform.LocalPosition = new Vector3(0, 0.6f, 0);
        return new SceneObject(nameof(ObjectItem))
        {
            this,
            new SceneObject("Icon") { new SpriteRenderer { Size = new Vector2(0.7f), SortingLayer = "FloatingObject" }.As(out spriteIcon) },
            goName,
        };
    }
}
