namespace Engine;

/// <summary>A scrolling list of any length. Only the rows in view have cells, which are used again and again.</summary>
public sealed class ListView : ScrollView
{
    /// <summary>Less than this of a row is not worth a cell; in a long list it may be an error of rounding.</summary>
    const float Rounding = 0.05f;

    readonly ListRows rows = new();
    readonly List<ListCell> spare = [];
    List<ListCell?> shown = [], next = [];
    int first;
    bool isReloadDue, keepsPosition;

    ListCell? taken;
    Tween? jump;

    /// <summary>Nothing is asked before the first <see cref="Reload"/>.</summary>
    public IListSource? Source { get; set; }

    public float Spacing { get; set; }
    public Edges Padding { get; set; }

    /// <summary>How far it is scrolled: 0 is the beginning, 1 the end.</summary>
    public float Progress
    {
        get => Vertical ? 1 - Position.Y : Position.X;
        set => Position = Vertical ? new Vector2(0, 1 - value) : new Vector2(value, 0);
    }

    /// <summary>Asks for everything anew and shows the beginning, or the part that was seen before.</summary>
    public void Reload(bool keepPosition = false)
    {
        isReloadDue = !IsRunning;
        keepsPosition = keepPosition;
        // Cells are filled where they live, so a hidden list waits until it is seen.
        if (isReloadDue || Source is null) return;

        CanvasLayout.Arrange();
        var progress = keepPosition ? Progress : 0;
        jump?.Kill();
        rows.Measure(Source.GetNumberOfCells(this), Spacing, row => Source.GetCellViewSize(this, row));
        FreeAll();
        var length = rows.Length + (Vertical ? Padding.Height : Padding.Width);
        if (Vertical) Content.Height = length;
        else Content.Width = length;
        Progress = progress;
        Show();
        Sleep();
    }

    /// <summary>Lets the cells in view show their data again.</summary>
    public void Refresh()
    {
        foreach (var cell in shown)
            if (cell is not null) Lifecycle.Call(cell, static cell => ((ListCell)cell).RefreshCellView());
    }

    /// <summary>Lets go of all data: every cell is released, and the list is empty until the next reload.</summary>
    public void Release()
    {
        isReloadDue = false;
        jump?.Kill();
        FreeAll();
        rows.Clear();
        Sleep();
        foreach (var cell in spare) Lifecycle.Call(cell, static cell => ((ListCell)cell).Release());
    }

    /// <summary>For the source: a cell of this kind that is free, or a new copy.</summary>
    public T TakeCell<T>(T template) where T : ListCell
    {
        foreach (var cell in spare)
        {
            if (!ReferenceEquals(cell.MadeFrom, template)) continue;
            spare.Remove(cell);
            cell.SceneObject.Active = true;
            taken = cell;
            return (T)cell;
        }
        var made = World.Copy(template, Content)!;
        made.MadeFrom = template;
        taken = made;
        return made;
    }

    /// <summary>Brings a row into view.</summary>
    /// <param name="viewOffset">Where the row then begins, as a part of the view.</param>
    /// <param name="cellOffset">Which point of the row is meant, as a part of its size.</param>
    public void JumpTo(int row, float viewOffset = 0, float cellOffset = 0, float seconds = 0, Ease ease = Ease.InOutQuad, Action? done = null)
    {
        jump?.Kill();
        if (rows.Count == 0) return;
        row = Math.Clamp(row, 0, rows.Count - 1);
        var view = Vertical ? Window.Height : Window.Width;
        var place = Before + rows.StartOf(row) + cellOffset * rows.SizeOf(row) - viewOffset * view;
        var target = Math.Clamp(place, 0, Vertical ? Hidden.Y : Hidden.X);
        if (seconds <= 0)
        {
            Distance = target;
            Show();
            Listeners.Call(done, this);
            return;
        }
        jump = Tween.Value(Distance, target, seconds, at => Distance = at).Ease(ease).Unscaled().On(this);
        if (done is not null) jump.OnComplete(done);
    }

    protected internal override void AfterFrame()
    {
        if (isReloadDue) Reload(keepsPosition);
        Show();
    }

    private protected override void WhenGripped() => jump?.Kill();

    float Before => Vertical ? Padding.Top : Padding.Left;

    /// <summary>How much of the content lies before the window.</summary>
    float Distance
    {
        get => Vertical ? Shown.Top - Window.Top : Window.Left - Shown.Left;
        set
        {
            Stop();
            Move(Vertical ? new Vector2(0, value - Distance) : new Vector2(Distance - value, 0));
        }
    }

    /// <summary>Gives cells to the rows that have come into view and takes them from those that have left it.</summary>
    void Show()
    {
        if (rows.Count == 0) return;
        var from = Distance - Before;
        var start = rows.At(from + Rounding);
        var end = rows.At(from + (Vertical ? Window.Height : Window.Width) - Rounding) + 1;
        if (start == first && end == first + shown.Count) return;

        for (var i = 0; i < shown.Count; i++)
            if (first + i < start || first + i >= end) Free(shown[i]);
        for (var row = start; row < end; row++)
            next.Add(row >= first && row < first + shown.Count ? shown[row - first] : Fill(row));
        (shown, next) = (next, shown);
        next.Clear();
        first = start;
        Sleep();
    }

    ListCell? Fill(int row)
    {
        taken = null;
        try
        {
            var cell = Source!.GetCellView(this, row, row);
            if (cell is not null) Put(cell, row);
            return cell;
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, $"row {row} of {this}");
            Free(taken);
            return null;
        }
    }

    void Put(ListCell cell, int row)
    {
        var rect = cell.SceneObject.RectTransform ?? throw new InvalidOperationException($"{cell} can't be a cell: give its object a Place.");
        var (start, size) = (Before + rows.StartOf(row), rows.SizeOf(row));
        rect.Place = Vertical
            ? Place.TopStrip(size).Inset(Padding.Left, 0, Padding.Right, 0).Offset(0, -start)
            : Place.LeftStrip(size).Inset(0, Padding.Top, 0, Padding.Bottom).Offset(start, 0);
    }

    // The first to be taken again, so that each row keeps its cell: somebody may just have pressed a button in it.
    void FreeAll()
    {
        for (var i = shown.Count - 1; i >= 0; i--)
            if (shown[i] != null) spare.Insert(0, shown[i]!);
        shown.Clear();
        first = 0;
    }

    // Free cells sleep only once nobody has asked for them, because most are needed again at once.
    void Free(ListCell? cell)
    {
        if (cell != null) spare.Add(cell!);
    }

    void Sleep()
    {
        foreach (var cell in spare) cell.SceneObject.Active = false;
    }
}
