/*
 * Types a text letter by letter into a bubble, leaves it to be read, takes it back and then hides
 * the bubble. A caller runs Initialize, then SetText, then Toggle(true): SetText merely stores the
 * text, and Toggle hands it to the Type routine. Toggle and Release stop the routine held in
 * m_Handle, so two never write to the shared builder at once. Meanwhile AfterFrame keeps the
 * bubble at the owner's head.
 */
using System.Text;

/// <summary>A speech bubble over a unit, in which a text is typed and then taken back.</summary>
public partial class UIActorHudTalk : UIStatus
{
    public Label textMessage;
    public RectTransform backgroundRect;
    public float paddingHorizontal = 10;
    public float paddingVertical = 5;

    /// <summary>For each letter.</summary>
    public int frames = 4;

    /// <summary>Seconds that the whole text stays.</summary>
    public float displayDuration = 3;

    readonly StringBuilder m_sb = new();
    string m_Text = "";
    Routine m_Handle;

    public Unit Owner { get; private set; }

    /// <summary>A text is being typed, read or taken back.</summary>
    public new bool IsRunning => m_Handle is { IsRunning: true };

    public void Initialize(Unit owner)
    {
        Initialize();
        Owner = owner;
        Toggle(false);
    }

    public override void Release()
    {
        base.Release();
        Scheduler.Stop(m_Handle);
    }

    public UIActorHudTalk SetText(string text)
    {
        // Null becomes empty here because Type measures and cuts the text. A text that is already
        // being typed goes on unchanged until the next Toggle(true).
        m_Text = text ?? "";
        return this;
    }

    public UIActorHudTalk Toggle(bool isOn)
    {
        SetActive(isOn);
        // Stopping comes before starting, so a second Toggle(true) begins again at the first
        // letter.
        Scheduler.Stop(m_Handle);
        if (isOn) m_Handle = Scheduler.Run(Type(m_Text));
        return this;
    }

    protected override void AfterFrame()
    {
        if (!Unit.IsInvalid(Owner)) Transform.Position = Owner.HeadPosition;
    }

    /// <summary>
    /// With 4 frames for a letter, "Hello" takes 20 frames to type, stays for displayDuration, and
    /// goes in 5 frames, one for each length from 4 down to 0. An empty text skips both loops and
    /// leaves an empty bubble for displayDuration.
    /// </summary>
    IEnumerator<Wait> Type(string text)
    {
        m_sb.Clear().Append(text);
        Show(0);
        for (var length = 1; length <= m_sb.Length; length++)
        {
            Show(length);
            for (var i = 0; i < frames; i++) yield return Wait.Frame;
        }
        yield return Wait.Seconds(displayDuration);
        for (var length = m_sb.Length - 1; length >= 0; length--)
        {
            Show(length);
            yield return Wait.Frame;
        }
        // This stops the very routine it is called from, so nothing may be added after it.
        Toggle(false);
    }

    /// <summary>
    /// The text is set first because both measures depend on it. Padding counts on both sides: a
    /// text 100 wide with a padding of 16 makes a bubble of 132.
    /// </summary>
    void Show(int length)
    {
        textMessage.Text = m_sb.ToString(0, length);
        var width = textMessage.PreferredWidth;
        backgroundRect.Size = new Vector2(width + paddingHorizontal * 2, textMessage.PreferredHeight(width) + paddingVertical * 2);
    }
}
