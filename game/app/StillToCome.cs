// What the start of the game calls and nobody has built yet, with the least that it asks. Whoever builds one takes it out of here.

public class TutorialManager : Vantor.MonoSingleton<TutorialManager>
{
    /// <summary>The step that the player is led through, or null.</summary>
    public KOL.Vantor.Table.TableTutorialData TableTutorialData => null;

    public void Initialize() { }
    public void Release() { }

    public void Begin(TutorialType type) { }
    public void SetClear(TutorialType type) { }
}
