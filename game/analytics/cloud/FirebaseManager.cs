using Newtonsoft.Json.Linq;

namespace Vantor;

public enum DependencyStatus
{
    Available = 0,
    UnavailableOther = 1,
}

/// <summary>
/// The way to everything that a server would do: signing in, the shared database, the time, events and remote settings.
/// All of it is built in, so nobody needs an account or a network.
/// </summary>
public partial class FirebaseManager : MonoSingletonWithCreateDontDestory<FirebaseManager>
{
    public const long TIMESTAMP_LOAD_FAILURE = -1;

    DependencyStatus dependencyStatus = DependencyStatus.UnavailableOther;
    DatabaseReference database;
    Task opening;

    public FirebaseAuth Auth { get; } = new();

    /// <summary>Null until it has been opened.</summary>
    public FirebaseDatabase Default { get; private set; }

    public DatabaseReference Ref => database ?? throw new InvalidOperationException("The database is not open.");

    public bool IsInitialized => dependencyStatus == DependencyStatus.Available;

    /// <summary>Ends when the database is open, or when it is known that it can't be.</summary>
    public Task InitializeAsync()
    {
        Initialize();
        return opening;
    }

    public void Initialize()
    {
        if (opening is null || opening.IsCompleted && !IsInitialized) opening = Open();
    }

    async Task Open()
    {
        try
        {
            var store = await Task.Run(() => DatabaseStore.Open(DataFolder.File(VantorSDK.FirebaseDatabase.databaseUrl)));
            Default = new FirebaseDatabase(store, Auth);
            InitializeFirebase();
            dependencyStatus = DependencyStatus.Available;
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, "the database, without which the game goes on");
        }
    }

    public virtual void InitializeFirebase()
    {
        InitializeDatabase();
        InitializeRemoteConfig();
    }

    public void InitializeDatabase() => database = Default.RootReference;

    /// <summary>False without a database.</summary>
    public Task<bool> SignInAnonymouslyAsync()
    {
        if (IsInitialized) Auth.SignInAnonymously();
        return Task.FromResult(IsInitialized);
    }

    /// <summary>The player of the save, who has an id of their own. Nothing without a database.</summary>
    public void SignInAs(string userId)
    {
        if (!IsInitialized || Auth.UserId == userId) return;
        Auth.SignInAs(userId);
        SetUserId(userId);
    }

    /// <summary>That of the device when nobody is signed in.</summary>
    public string GetAuthUserId() => Auth.UserId ?? Device.Id;

    /// <summary>Whether it could be written.</summary>
    public async Task<bool> Write(string userId, string value)
    {
        try
        {
            await Users.Child(userId).SetValueAsync(value);
            return true;
        }
        catch (Exception error)
        {
            EngineLog.Warning($"The record of {userId} can't be written: {error.Message}");
            return false;
        }
    }

    /// <summary>Null where there is none. A record of another form is an error.</summary>
    public async Task<string> Read(string userId)
    {
        var found = (await Users.Child(userId).GetValueAsync()).Value;
        return found is null or { Type: JTokenType.String } ? (string)found : throw new FormatException($"The record of {userId} is no text.");
    }

    /// <summary>In milliseconds since 1970.</summary>
    public async Task<long> Timestamp()
    {
        try
        {
            return (long)(await Ref.Child("ts").RunTransaction(static _ => ServerValue.Timestamp)).Value;
        }
        catch (Exception error)
        {
            EngineLog.Warning($"The database doesn't tell the time: {error.Message}");
            return TIMESTAMP_LOAD_FAILURE;
        }
    }

    public async Task<List<string>> GetAdmins() => IsInitialized ? (await database.Child(FirebaseDatabase.Admins).GetValueAsync()).Value?.ToObject<List<string>>() ?? [] : [];

    /// <summary>False for somebody who is on the list already.</summary>
    public async Task<bool> AddAdmin(string userId)
    {
        var isNew = false;
        await database.Child(FirebaseDatabase.Admins).RunTransaction(known =>
        {
            JArray admins = [.. known as JArray ?? []];
            isNew = !admins.Values<string>().Contains(userId);
            if (isNew) admins.Add(userId);
            return admins;
        });
        return isNew;
    }

    protected override void WhenDestroyed()
    {
        Default?.Dispose();
        Default = null;
        database = null;
        dependencyStatus = DependencyStatus.UnavailableOther;
        base.WhenDestroyed();
    }

    DatabaseReference Users => Ref.Child("users");
}
