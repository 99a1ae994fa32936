/*
 * Passes user ids, properties and events on to EventLog.Write, each as a name with its parameters,
 * and takes the analytics id from the device.
 */
namespace Vantor;

// Events go to a file that the player can read, and nowhere else.
public partial class FirebaseManager
{
    public string AnalyticsInstanceId { get; private set; }

    public bool HasAnalyticsInstanceIdLoaded => !string.IsNullOrEmpty(AnalyticsInstanceId);

    /// <summary>
    /// Finishes at once, as nothing is requested. Until it is called, HasAnalyticsInstanceIdLoaded
    /// stays false.
    /// </summary>
    public Task LoadAnalyticsInstanceIdAsync()
    {
        AnalyticsInstanceId = Device.Id;
        return Task.CompletedTask;
    }

    public void SetUserId(string userId) => EventLog.Write("user", [new("id", userId)]);

    public void SetUserProperty(string name, string value) => EventLog.Write("property", [new(name, value)]);

    public void SendEvent(string name) => SendEvent(name, []);

    public void SendEvent(string name, Parameter[] parameters) => EventLog.Write(name, parameters);
}
