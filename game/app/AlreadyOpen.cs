/// <summary>What a second window says while the game is open in another one. It ends by itself, or with the next press.</summary>
public class AlreadyOpen : StartFailure
{
    const double SecondsToRead = 10;

    protected override string Text => "The game is already open in another window.\n게임이 이미 다른 창에서 열려 있어요.";

    protected override void EachFrame()
    {
        if (Input.PointerWentDown || Input.Strokes.Count > 0 || Time.UnscaledNow > SecondsToRead) Loop.Quit();
    }
}
