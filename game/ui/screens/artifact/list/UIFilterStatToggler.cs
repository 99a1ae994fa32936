/// <summary>How much a stat matters to the player, from 0 to 3. A press opens the choice.</summary>
public class UIFilterStatToggler : UIFilterToggler<StatType>
{
    public UIFilterPriorityOptionBox optionBox;
    public Image imageIcon;

    /// <summary>One for each priority.</summary>
    public Sprite[] iconSprite;
    public StatType statType;

    int m_Priority;

    public int Priority => m_Priority;

    public override void OnBtn()
    {
        optionBox.OnActive(SceneObject.RectTransform, this);
        activeToggler.SetToggle(true);
    }

    public void SetPriority(int priority)
    {
        activeToggler.SetToggle(priority != 0);
        if (priority == m_Priority) return;
        imageIcon.Sprite = iconSprite[priority];
        m_Priority = priority;
        EventManager.Send(EventName, priority, statType);
    }

    public override void OnReset()
    {
        SetPriority(0);
        base.OnReset();
    }

    public void DisableToggle() => activeToggler.SetToggle(false);
}
