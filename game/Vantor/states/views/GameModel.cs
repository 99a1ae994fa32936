/// <summary>What a game state shows through its view.</summary>
public class GameModel
{
    public virtual void OnEnter() { }

    public virtual void OnExit() { }
}
