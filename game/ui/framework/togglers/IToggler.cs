namespace UI;

/// <summary>Something with an on and an off look.</summary>
public interface IToggler
{
    /// <summary>Draws the present state.</summary>
    void Apply();

    /// <summary>Draws only when the state changes.</summary>
    void SetToggle(bool isOn);

    void Toggle();
}
