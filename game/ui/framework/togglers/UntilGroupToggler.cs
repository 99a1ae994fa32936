namespace UI;

/// <summary>Shows the first so many members of a row, as for slots or stars.</summary>
public class UntilGroupToggler : ActiveToggler
{
    /// <summary>The last one that is shown.</summary>
    public int TargetIndex;

    public override void Apply()
    {
        for (var i = 0; i < _group?.Count; i++)
            if (_group[i] != null) _group[i].Active = i <= TargetIndex;
        for (var i = 0; i < _child?.Count; i++)
            if (_child[i] != null) _child[i].SetToggle(i <= TargetIndex);
    }

    public virtual void SetToggleUntilCount(int count) => SetToggleUntilIndex(count - 1);

    public virtual void SetToggleUntilIndex(int targetIndex)
    {
        TargetIndex = targetIndex;
        Apply();
    }
}
