namespace Engine;

/// <summary>Chooses one of several texts. Its child "Text" shows the choice; a press opens the list in the same looks.</summary>
public sealed class Dropdown : Control, IPointerClick
{
    IReadOnlyList<string> options = [];
    int value;
    Label? label;
    DropList? list;
    int closedIn = -1;
    bool opens = true;

    public Dropdown() => Transition = Transition.Color;

    public Action<int>? Changed { get; set; }

    /// <summary>So many rows are seen at once; the others are scrolled to.</summary>
    public int MostRows { get; set; } = 6;

    public IReadOnlyList<string> Options
    {
        get => options;
        set
        {
            options = value;
            Close();
            Show();
        }
    }

    /// <summary>The number of the chosen option.</summary>
    public int Value
    {
        get => value;
        set
        {
            if (this.value == value) return;
            SetQuietly(value);
            if (Created) Listeners.Call(Changed, value, this);
        }
    }

    public bool IsOpen => list is { IsRunning: true };

    /// <summary>Without a word to anybody.</summary>
    public void SetQuietly(int chosen)
    {
        value = chosen;
        Show();
    }

    public override void OnPointerDown(PointerEvent eventData)
    {
        base.OnPointerDown(eventData);
        // The press itself has closed an open list; its click must not open it again.
        opens = closedIn != Time.Frame;
    }

    public void OnPointerClick(PointerEvent eventData)
    {
        if (opens && Interactable && options.Count > 0) Open();
    }

    public void Close()
    {
        if (list is null) return;
        World.Destroy(list.SceneObject);
        list = null;
        closedIn = Time.Frame;
    }

    protected internal override void WhenCreated()
    {
        label = Parts.Find(SceneObject, "Text")?.SceneObject.Get<Label>();
        Show();
    }

    protected internal override void WhenDisabled()
    {
        base.WhenDisabled();
        Close();
    }

    internal Label Letters => label ?? new Label();

    internal void Choose(int row)
    {
        Close();
        Value = row;
    }

    void Open()
    {
        Close();
        var canvas = Canvas.RootOf(SceneObject) ?? throw new InvalidOperationException($"{this} is on no canvas.");
        list = new DropList(this);
        // On top of everything, and outside of the masks around the dropdown.
        canvas.SceneObject.Add(list.Build());
        CanvasInput.Selected = list.SceneObject;
    }

    void Show()
    {
        if (label is not null) label.Text = value >= 0 && value < options.Count ? options[value] : "";
    }
}
