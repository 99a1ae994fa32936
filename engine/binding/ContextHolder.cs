namespace Engine;

/// <summary>Holds the context that the setters on its object and below it read.</summary>
public sealed class ContextHolder : Component
{
    BindingContext? context;

    /// <summary>The class of its context.</summary>
    public required Type ContextType { get; init; }

    /// <summary>Makes a context of its own when nobody has given it one until it starts.</summary>
    public bool MakesContext { get; set; } = true;

    public BindingContext? Context
    {
        get => context;
        set
        {
            if (ReferenceEquals(context, value)) return;
            context = value;
            Changed?.Invoke();
        }
    }

    public event Action? Changed;

    public BindingContext GetOrMake() => Context ??= (BindingContext)Activator.CreateInstance(ContextType)!;

    protected internal override void WhenStarted()
    {
        if (MakesContext) GetOrMake();
    }
}
