namespace Engine;

/// <summary>Of the toggles below it, one at most is on.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> toggles = [];

    /// <summary>The toggle that is on can't be switched off, only exchanged.</summary>
    public bool IsNeeded { get; set; } = true;

    public Toggle? Chosen
    {
        get
        {
            foreach (var toggle in toggles)
                if (toggle.IsOn) return toggle;
            return null;
        }
    }

    internal void Join(Toggle toggle)
    {
        if (toggle.IsOn && Chosen is not null) toggle.SetQuietly(false);
        toggles.Add(toggle);
    }

    internal void Leave(Toggle toggle) => toggles.Remove(toggle);

    /// <summary>Whether it has to stay on.</summary>
    internal bool Keeps(Toggle only)
    {
        if (!IsNeeded) return false;
        foreach (var toggle in toggles)
            if (toggle.IsOn && !ReferenceEquals(toggle, only)) return false;
        return true;
    }

    internal void Choose(Toggle chosen)
    {
        using var lease = Buffers<Toggle>.Rent(out var others);
        others.AddRange(toggles);
        foreach (var toggle in others)
            if (!ReferenceEquals(toggle, chosen)) toggle.IsOn = false;
    }
}
