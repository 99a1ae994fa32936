/// <summary>Shows a red dot while something waits. <see cref="Look.Badge(BadgeType)"/> puts one on a button.</summary>
public class UINotificationBadge : Component
{
    public BadgeType badgeType;

    /// <summary>The dot. It stands below the widget, which has to stay switched on to hear of changes.</summary>
    public SceneObject uiObject;

    [MayBeMissing] public Label textCount;

    bool isListening;

    public virtual void OnNotify(BadgeMarkType mark)
    {
        if (uiObject == null) return;
        uiObject.Active = mark != BadgeMarkType.None;
        if (mark == BadgeMarkType.Count && textCount != null) textCount.Text = NotificationBadge.GetCount(badgeType).ToString();
    }

    /// <summary>Without a player nothing waits.</summary>
    protected override void WhenEnabled()
    {
        isListening = DataManager.UserData is not null;
        if (isListening) NotificationBadge.AddListener(this);
        else OnNotify(BadgeMarkType.None);
    }

    protected override void WhenDisabled()
    {
        if (isListening) NotificationBadge.RemoveListener(this);
        isListening = false;
    }
}
