/// <summary>Prepares a map on which units are to find their way.</summary>
public class AIManager : Vantor.MonoSingleton<AIManager>
{
    public void Initialize() { }

    public void Release() { }

    /// <summary>To be called whenever a map has been put up: its walls count from now on.</summary>
    public void MakePath() => Paths.Scan();
}
