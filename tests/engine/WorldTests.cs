namespace Tests;

/// <summary>Gives each test an empty world with its clocks at 0.</summary>
public abstract class WorldTests : IDisposable
{
    protected WorldTests() => Loop.Start();

    public virtual void Dispose()
    {
        Loop.Start();
        GC.SuppressFinalize(this);
    }
}
