namespace UI;

/// <summary>The text widget of screens.</summary>
public abstract class UIText : Component
{
    public abstract string text { get; set; }
}
