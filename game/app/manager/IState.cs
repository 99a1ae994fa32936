/// <summary>What the game manager runs: the field or a battle.</summary>
public interface IState
{
    void OnEnter();
    void OnExit();
    void OnUpdate(float deltaTime);
}
