namespace qo;

public enum KUIState
{
    disabled = 0,
    opening = 1,
    /// <summary>The view has appeared.</summary>
    enabled = 2,
    /// <summary>The layer has let it go; the view will notice in its next frame.</summary>
    toBeClosing = 3,
    closing = 4,
}

/// <summary>A screen that can be opened and closed.</summary>
public interface KUIOpenableInterface
{
    KUIState State { get; set; }
    void Close();
    void CloseWithoutAnimation();
    bool Open();
    bool IgnoreOpenAnimation { get; set; }
    bool IgnoreCloseAnimation { get; set; }
    void InvokeOnClosed();

    /// <summary>For a view that its scene holds from the start.</summary>
    void InitWithoutParam();
}

/// <summary>One of a stack of screens.</summary>
public interface KUIModalInterface : KUIOpenableInterface
{
    bool CloseAbove(bool includeMyself);
}

/// <summary>A screen that is open once at most.</summary>
public interface KUINonModalInterface : KUIOpenableInterface;
