namespace Engine;

/// <summary>A device that can shake the player's hand. Desktops have none.</summary>
public interface IHapticDevice
{
    void Pulse();
}

public static class Haptics
{
    public static IHapticDevice? Device { get; set; }

    /// <summary>The player's switch.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>One short, strong push.</summary>
    public static void Pulse()
    {
        if (Enabled) Device?.Pulse();
    }
}
