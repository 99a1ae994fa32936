/// <summary>Shows one of several things that can be chosen on it.</summary>
public interface ISelectablePanel
{
    int SelectIndex { get; }

    void Select(int dataIndex);
}
