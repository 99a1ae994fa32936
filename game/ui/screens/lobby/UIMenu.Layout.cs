public partial class UIMenu : IWidget
{
    public string Icon { get; init; }

    /// <summary>The key of the text below the picture.</summary>
    public string Name { get; init; }

    public BadgeType Badge { get; init; }

    /// <summary>What the tutorial calls it; null for those that it leaves alone.</summary>
    public string Mark { get; init; }

    /// <summary>For the screens that matter most.</summary>
    public bool IsLarge { get; init; }

    public virtual SceneObject Layout()
    {
        var button = LobbyButton.Of(Icon, Name, IsLarge, OnMenuOpen);
        toggleUnlock = LobbyButton.Locked(button, Dot());
        button.Add(toggleUnlock);
        button.Add(this);
        return Mark is null ? button : button.Marked(Mark);
    }

    /// <summary>Says that something waits there.</summary>
    protected virtual SceneObject Dot() => Badge == BadgeType.None ? null : Look.Badge(Badge);
}
