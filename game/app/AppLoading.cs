/// <summary>Covers the screen while something has to be waited for.</summary>
public class AppLoading : Component
{
    public void BeginBlock() => SceneObject.Active = true;

    public void EndBlock() => SceneObject.Active = false;
}
