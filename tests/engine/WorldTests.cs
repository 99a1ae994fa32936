namespace Tests;

/// <summary>Gives each test an empty world with its clocks at 0, where nobody listens who is gone.</summary>
public abstract class WorldTests : IDisposable
{
    protected WorldTests()
    {
        Loop.Start();
        EventManager.Clear();
    }

    public virtual void Dispose()
    {
        Loop.Start();
        GC.SuppressFinalize(this);
    }
}
