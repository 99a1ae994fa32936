namespace Engine;

/// <summary>One line of text that the player writes. Its looks come from a label on its child "Text", and on "Placeholder" for what is shown while it is empty.</summary>
public sealed class TextInput : Control, IDraggable
{
    readonly TextEditor editor = new();
    TextLineView? view;
    Label? hint;
    string placeholder = "";
    double since;

    /// <summary>Writing began in this frame.</summary>
    bool begins;

    /// <summary>Where a drag would begin to select, as long as the press has selected everything.</summary>
    int? pressedAt;

    public TextInput() => Transition = Transition.Color;

    public string Text
    {
        get => editor.Text;
        set
        {
            if (editor.Text == (value ?? "")) return;
            editor.Set(value ?? "");
            Show();
            if (Created) Listeners.Call(Changed, editor.Text, this);
        }
    }

    /// <summary>Before which character the next one is written.</summary>
    public int Caret
    {
        get => editor.Caret;
        set
        {
            editor.MoveTo(value, selecting: false);
            Show();
        }
    }

    public string Placeholder
    {
        get => placeholder;
        set
        {
            placeholder = value;
            if (hint is not null) hint.Text = value;
        }
    }

    /// <summary>In characters; 0 is no limit.</summary>
    public int MaxLength { get => editor.MaxLength; set => editor.MaxLength = value; }

    /// <summary>Which characters may be written; all unless set.</summary>
    public Func<char, bool>? Accepts { get => editor.Accepts; set => editor.Accepts = value; }

    /// <summary>Escape ends the writing. Where it means something else the cursor stays.</summary>
    public bool EndsWithEscape { get; set; } = true;

    /// <summary>Writing begins with everything selected: what is typed replaces a number, and doesn't lengthen it.</summary>
    public bool BeginsSelected { get; set; }

    public Action<string>? Changed { get; set; }

    /// <summary>The player pressed Enter.</summary>
    public Action<string>? Submitted { get; set; }

    public bool IsWriting => Running && ReferenceEquals(CanvasInput.Selected, SceneObject);

    public override void OnPointerDown(PointerEvent eventData)
    {
        base.OnPointerDown(eventData);
        pressedAt = begins && BeginsSelected ? view!.IndexAt(eventData) : null;
        if (IsWriting && pressedAt is null) Point(eventData, selecting: Input.IsDown(Key.Shift));
    }

    public bool TakesDrag(PointerEvent eventData) => IsWriting;

    public void OnBeginDrag(PointerEvent eventData)
    {
        if (pressedAt is { } place) editor.MoveTo(place, selecting: false);
    }

    public void OnDrag(PointerEvent eventData) => Point(eventData, selecting: true);

    public override void OnSelected(PointerEvent eventData)
    {
        if (!Interactable) CanvasInput.Selected = null;
        begins = true;
        if (BeginsSelected) editor.SelectAll();
        since = Time.UnscaledNow;
        Show();
    }

    public override void OnDeselect(PointerEvent eventData) => Show();

    protected internal override void WhenCreated()
    {
        var label = Parts.Find(SceneObject, "Text")?.SceneObject.Get<Label>() ?? MakeLabel();
        hint = Parts.Find(SceneObject, "Placeholder")?.SceneObject.Get<Label>() ?? MakeHint(label);
        hint.Text = placeholder;
        view = new TextLineView(label);
        // The limit may have been set after the text.
        editor.Set(editor.Text);
        Show();
    }

    protected internal override void EachFrame()
    {
        begins = false;
        if (!IsWriting) return;
        var before = editor.Text;
        foreach (var stroke in Input.Strokes)
        {
            if (stroke.Key == Key.Enter) Submit(ref before);
            else if (stroke.Key != Key.Escape) editor.Take(stroke);
            else if (EndsWithEscape) CanvasInput.Selected = null;
        }
        if (Input.Strokes.Count > 0) since = Time.UnscaledNow;
        Show();
        Tell(ref before);
    }

    void Submit(ref string before)
    {
        Tell(ref before);
        Listeners.Call(Submitted, editor.Text, this);
    }

    void Tell(ref string before)
    {
        if (editor.Text == before) return;
        before = editor.Text;
        Listeners.Call(Changed, editor.Text, this);
    }

    void Point(in PointerEvent pointer, bool selecting)
    {
        editor.MoveTo(view!.IndexAt(pointer), selecting);
        since = Time.UnscaledNow;
        Show();
    }

    void Show()
    {
        if (view is null) return;
        view.Show(editor, IsWriting, caretIsLit: (Time.UnscaledNow - since) % 1 < 0.55);
        hint!.SceneObject.Active = editor.Text.Length == 0;
    }

    Label MakeLabel()
    {
        var label = new Label { Align = Align.Left, Tint = Color.Hex("#4a3b32") };
        SceneObject.Add(new SceneObject("Text", Place.Fill.Inset(16, 4)) { label });
        return label;
    }

    Label MakeHint(Label like)
    {
        var made = new Label { Size = like.Size, Align = like.Align, Tint = like.Tint.WithAlpha(0.5f), Wraps = false };
        like.SceneObject.Parent!.Add(new SceneObject("Placeholder", like.SceneObject.RectTransform!.Place) { made });
        return made;
    }
}
