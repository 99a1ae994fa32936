/// <summary>How fast the battle runs, and that it plays by itself whatever the player says.</summary>
public class UIBattleFunction : Component
{
    public Label textTimeScale;

    /// <summary>A lock over the button for automatic play, during repeated battles.</summary>
    public ActiveToggler toggleForceAuto;

    public void RefreshTimescale(float timeScale)
    {
        textTimeScale.Text = $"x{(int)timeScale}";
        toggleForceAuto.SetToggle(Logic.MultiBattle.IsInMultiBattle());
    }
}
