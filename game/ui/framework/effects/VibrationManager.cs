using Vantor;

/// <summary>Shakes the player's hand, where the device can.</summary>
public class VibrationManager : Singleton<VibrationManager>
{
    public void Initialize() => SetVibrationActive(Ini.IsVibrationOn);

    public void SetVibrationActive(bool isOn) => Haptics.Enabled = isOn;

    public void Vibrate() => Haptics.Pulse();
}
