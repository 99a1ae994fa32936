// Screens lay their currencies on a stack; the slots show what lies on top.
public partial class UITopBar
{
    const int AbovePopups = 800, BelowPopups = 200;

    readonly List<(object Pusher, CurrencyState[] Set)> m_States = [];

    /// <summary>The lowest first.</summary>
    public IReadOnlyList<CurrencyState[]> States => m_States.ConvertAll(state => state.Set);

    public CurrencyState[] CurrentStates => m_States[^1].Set;

    public void PushCurrencyState(CurrencyState[] states, object pusher = null)
    {
        m_States.Add((pusher, states));
        SetCurrencyState(states);
    }

    /// <param name="pusher">Whose latest set is taken away; the top one without a name.</param>
    public void PopCurrencyState(object pusher = null)
    {
        var at = pusher is null ? m_States.Count - 1 : m_States.FindLastIndex(state => ReferenceEquals(state.Pusher, pusher));
        if (at < 0) return;
        m_States.RemoveAt(at);
        SetCurrencyState(m_States.Count == 0 ? CurrencyState.DefaultOff : CurrentStates);
    }

    /// <summary>Popups that opened during a battle found no bar that could hear them.</summary>
    void LayFirstStates()
    {
        PushCurrencyState(CurrencyState.DefaultOff);
        if (!UIPopupManager.IsValid()) return;
        foreach (var popup in UIPopupManager.Instance.OpenPopups)
            if (popup.Currencies is { } shown) PushCurrencyState(shown, popup);
    }

    public void SetCurrencyState(CurrencyState[] states)
    {
        for (var i = 0; i < uiElements.Length; i++)
        {
            var slot = uiElements[i];
            slot.SceneObject.Active = i < states?.Length;
            if (i < states?.Length)
            {
                slot.Initialize(states[i].visible);
                slot.canvas.SortingOrder = states[i].overlay ? AbovePopups : BelowPopups;
            }
            else
            {
                slot.Release();
            }
        }
    }
}
