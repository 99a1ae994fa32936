/// <summary>How many places of a formation are taken, as a row of dots.</summary>
public class UISetterFormationEntry : UISetter
{
    /// <summary>Shows as many as there are places.</summary>
    public ActiveToggler toggleActive;
    public ActiveToggler toggleOccupied;

    public void Set(int used, int max)
    {
        Show(toggleOccupied, used);
        Show(toggleActive, max);
    }

    public void Set(FormationData formation) => Set(formation.GetUsingCount(), FormationData.MAX_SLOT);

    static void Show(ActiveToggler toggler, int count)
    {
        for (var i = 0; i < toggler.child.Count; i++) toggler.SetToggleChild(i, i < count);
    }
}
