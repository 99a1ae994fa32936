/// <summary>A part of the save with a topic of its own.</summary>
public interface IUserProcess
{
    /// <summary>Once, for a new player.</summary>
    void Initialize();

    /// <summary>Each time the game starts, also after loading: completes the part by today's tables and clock.</summary>
    void Start();

    void Reset();
    void Patch(VersionCode version);
}

public interface IDay
{
    void StartDay();
}

public interface IWeek
{
    void StartWeek();
}

public interface IMonth
{
    void StartMonth();
}
