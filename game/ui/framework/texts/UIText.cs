/*
 * Offers setters that return the text itself, while a subclass supplies the actual text, colour
 * and tweens. SetFormat, SetVal, SetTextVar and the variants with an option end in SetText(string)
 * whenever they write, so an override of that one reaches them too. The punch is played on the
 * transform after the text is written, and is finished early when the component is disabled.
 */
namespace UI;

/// <summary>A text whose setters can be chained, and which can punch when it changes.</summary>
public abstract class UIText : Component
{
    public enum Option
    {
        None = 0,
        PlayAni = 1,
        /// <summary>An unchanged text stays quiet.</summary>
        PlayAniOnChanged = 2,
    }

    public abstract RectTransform rt { get; }
    public abstract string text { get; set; }
    public abstract Color color { get; set; }
    public abstract float alpha { get; set; }

    public abstract void SetActive(bool isOn);
    public abstract void SetEnable(bool isOn);
    public abstract Tween Fade(float endValue, float duration);
    public abstract Tween DOText(string endValue, float duration, bool richTextEnabled = true, Scramble scrambleMode = Scramble.None, string scrambleChars = null);

    public virtual UIText SetText(string str)
    {
        text = str;
        return this;
    }

    /// <summary>
    /// An option without a case of its own, such as None, sets the text without a punch.
    /// </summary>
    public UIText SetText(string str, Option opt) => opt switch
    {
        Option.PlayAni => StickOut(str, playIfChanged: false),
        Option.PlayAniOnChanged => StickOut(str, playIfChanged: true),
        _ => SetText(str),
    };

    public UIText SetTextVar(string str, bool dontPlayAni) => SetText(str, dontPlayAni ? Option.None : Option.PlayAniOnChanged);

    public UIText SetFormat(string format, params object[] args) => SetText(string.Format(format, args));

    public UIText SetVal(int val) => SetText(val.ToString());
    public UIText SetVal(int val, Option opt) => SetText(val.ToString(), opt);

    /// <summary>
    /// The old text is compared before it is overwritten. With "5" on show and playIfChanged true,
    /// "5" returns at once, while "6" is written and punches.
    /// </summary>
    public UIText StickOut(string str, bool playIfChanged) => playIfChanged && text == str ? this : SetText(str).StickOut();

    /// <summary>Swells and swings back. One that is under way jumps to its end first.</summary>
    public UIText StickOut()
    {
        if (rt == null) return this;
        // Without this a second punch would start from a half swollen scale and swing back to
        // that.
        rt.CompleteTweens(quietly: true);
        rt.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.2f, vibrations: 5, elasticity: 0.4f);
        return this;
    }

    protected override void WhenDisabled()
    {
        // Completes the tweens instead of just dropping them, so the text isn't still swollen when
        // it is enabled again.
        if (rt != null) rt.KillTweens(complete: true);
    }

    public static string ToLv(int lv) => "Lv." + lv;
    public static string ToFrac(int a, int b) => $"{a} / {b}";
    public static string GetUnit(string unitLangId) => string.IsNullOrEmpty(unitLangId) ? "" : unitLangId.ToLang();
}
