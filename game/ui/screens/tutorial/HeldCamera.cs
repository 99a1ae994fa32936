/// <summary>The camera stays where a lesson wants it, through several of its steps. It follows again when the lesson ends, however that ends.</summary>
static class HeldCamera
{
    static float? sizeBefore;

    public static void Hold()
    {
        sizeBefore ??= CameraManager.Instance.BaseOrthographSize;
        CameraManager.Instance.IsManualUpdate = true;
    }

    public static void LetGo()
    {
        if (sizeBefore is not { } size) return;
        sizeBefore = null;
        if (!CameraManager.IsValid()) return;
        CameraManager.Instance.BaseOrthographSize = size;
        CameraManager.Instance.IsManualUpdate = false;
    }
}
