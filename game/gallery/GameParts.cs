namespace Gallery;

/// <summary>What the start of the game prepares and popups, toasts and pooled widgets stand on.</summary>
static class GameParts
{
    public static Root Prepare(SceneObject canvas)
    {
        UIResource.Initialize();
        if (!Localize.IsSupport(Localize.Language)) Localize.Initialize();
        if (FixedDateTime.RawTimestamp == -1) FixedDateTime.Timestamp = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        if (DataManager.UserData is null) DataManager.Instance.Initialize();
        var root = new Root();
        canvas.Add(new SceneObject("Game", Place.Fill) { root });
        canvas.Add(Layer("Popups", out root.UIPopup));
        canvas.Add(Layer("Toasts", out root.UIToast));
        RootManager.Root = root;
        canvas.Add(ObjectManager.Layout());
        ObjectManager.Instance.Initialize();
        return root;
    }

    static SceneObject Layer(string name, out Transform holder)
    {
        var layer = new SceneObject(name, Place.Fill);
        holder = layer.Transform;
        return layer;
    }
}
