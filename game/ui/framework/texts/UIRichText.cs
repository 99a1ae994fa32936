/*
 * Carries out the abstract members of UIText by handing each of them to one label. They reach it
 * through textUI, so setting that property redirects text, colour, visibility and tweens together.
 */
namespace UI;

/// <summary>The usual text, on a label; that of its own object unless set.</summary>
public class UIRichText : UIText
{
    Label label;

    /// <summary>
    /// A label found by lookup isn't stored, so it is searched for at each read until one is set.
    /// </summary>
    public Label textUI { get => label ?? SceneObject?.Get<Label>(); set => label = value; }

    /// <summary>
    /// Null without a label, which StickOut and WhenDisabled in UIText check for.
    /// </summary>
    public override RectTransform rt => textUI?.SceneObject.RectTransform;
    public override string text { get => textUI.Text; set => textUI.Text = value; }
    public override Color color { get => textUI.Tint; set => textUI.Tint = value; }
    /// <summary>
    /// Goes through color, so red, green and blue stay as they are.
    /// </summary>
    public override float alpha { get => color.A; set => color = color.WithAlpha(value); }

    public override void SetActive(bool isOn) => textUI.SceneObject.Active = isOn;
    public override void SetEnable(bool isOn) => textUI.Enabled = isOn;
    public override Tween Fade(float endValue, float duration) => textUI.FadeTo(endValue, duration);

    public override Tween DOText(string endValue, float duration, bool richTextEnabled = true, Scramble scrambleMode = Scramble.None, string scrambleChars = null)
    {
        textUI.Markup = richTextEnabled;
        return textUI.TypeTo(endValue, duration, scrambleMode, scrambleChars ?? "");
    }
}
