// In a crowd the bars would cover each other: each moves up until it stands free of those before it.
public partial class UIActorHud
{
    const float RoomWidth = 74;
    const float RoomHeight = 23;
    const float Gap = 1;
    const float CatchUpSeconds = 0.25f;

    static readonly List<UIActorHud> placed = [];
    static int placedIn;

    SmoothFollow rising;
    float rise;

    /// <summary>Where its bar ends up, seen from the middle of the canvas.</summary>
    Vector2 Spot => rectTransform.AnchoredPosition + new Vector2(0, wanted);

    float wanted;

    void MakeRoom()
    {
        if (placedIn != Time.Frame) placed.Clear();
        placedIn = Time.Frame;
        wanted = 0;
        for (var i = 0; i < placed.Count; i++)
        {
            var away = Spot - placed[i].Spot;
            if (MathF.Abs(away.X) >= RoomWidth || MathF.Abs(away.Y) >= RoomHeight) continue;
            wanted += RoomHeight + Gap - away.Y;
            // Up there it may meet one that it has passed already.
            i = -1;
        }
        placed.Add(this);
        rise = rising.Step(rise, wanted, CatchUpSeconds, Time.Step);
        offset.RectTransform.AnchoredPosition = new Vector2(0, rise);
    }
}
