/// <summary>Who is signed in. A device is all that anybody has to show.</summary>
public sealed class FirebaseAuth
{
    /// <summary>Null for nobody.</summary>
    public string UserId { get; private set; }

    public void SignInAnonymously() => UserId = Device.Id;

    /// <summary>An account keeps its id when its save moves to another device.</summary>
    public void SignInAs(string userId) => UserId = userId;
}
