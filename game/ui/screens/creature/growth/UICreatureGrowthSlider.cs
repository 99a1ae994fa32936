/// <summary>How many of a currency are fed.</summary>
public partial class UICreatureGrowthSlider : Component
{
    public Slider slider;

    IGrowthScrollData m_Data;
    float m_MaxCount;
    Action<IGrowthScrollData, int> m_Action;

    public void OnActiveSlider(bool display, float maxCount = 0, IGrowthScrollData data = null, Action<IGrowthScrollData, int> action = null)
    {
        SceneObject.Active = display;
        if (!display) return;
        // New limits may move the value of the last material, which means nothing for this one.
        slider.Changed = null;
        (m_Data, m_Action) = (data, action);
        m_MaxCount = MathF.Max(1, maxCount);
        (slider.Min, slider.Max) = (0, m_MaxCount);
        slider.SetQuietly(1);
        slider.Changed = OnChangeValue;
    }

    public void OnChangeValue(float value)
    {
        if (value <= 0) slider.Value = 1;
        else m_Action?.Invoke(m_Data, (int)value);
    }

    /// <summary>Below 1 it is put back.</summary>
    public void OnClickChangeAmount(int adder)
    {
        if (slider.Value + adder <= 0) EventManager.Send(EventName.UICreatureGrowthPopup.OnSelectGrowthItem, m_Data);
        else slider.Value += adder;
    }

    public void OnClickMaxAmount() => slider.Value = m_MaxCount;

    public void Clear()
    {
        (m_Data, m_Action, m_MaxCount) = (null, null, 0);
        slider.Changed = null;
        slider.SetQuietly(1);
        slider.Max = 0;
    }

    protected override void WhenDisabled() => Clear();
}
