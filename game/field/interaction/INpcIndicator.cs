/// <summary>Shows the state of somebody on the field.</summary>
public interface INpcIndicator
{
    bool IsActive();
    void SetActive(bool isActive);
}
