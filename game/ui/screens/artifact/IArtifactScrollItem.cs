/// <summary>A row in the list of stones: the title of a set, or some of its stones.</summary>
public abstract class IArtifactScrollItem
{
    public abstract bool IsHeader { get; }

    public abstract float GetCellHeight();
}
