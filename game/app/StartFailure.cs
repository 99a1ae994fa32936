/// <summary>What the player sees instead of an empty window when the game can't start. Neither texts nor pictures may be there.</summary>
public class StartFailure : Component
{
    public string Reason;

    protected virtual string Text => $"The game can't start.\n게임을 시작할 수 없습니다.\n\n{Reason}";

    /// <summary>Shows why a part of the start ended early. The error goes on to whoever waits.</summary>
    public static async Task ShownFor(Task start)
    {
        try
        {
            await start;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            SceneObject.Create("Start failed", new StartFailure { Reason = error.Message });
            throw;
        }
    }

    protected override void WhenCreated()
    {
        Loop.Hurries = false;
        if (Camera.Main is null) SceneObject.Add(new Camera { Background = Look.Ink });
        new SceneObject("Start failed", Place.Fill)
        {
            // Whatever the start has opened so far lies below.
            new Canvas { SortingLayer = "UI", SortingOrder = short.MaxValue },
            new Image { Tint = Look.Ink },
            new SceneObject("Text", Place.Fill.Inset(80)) { new Label { Text = Text, Size = 24, Markup = false, Tint = Look.LightText } },
        }.Place();
    }
}
