namespace Tests;

/// <summary>A player in the first field to whom nothing is locked and no lesson is given.</summary>
public abstract class FreePlayerTests : WorldTests
{
    protected FreePlayerTests(string creature)
    {
        App.LockDisabled = true;
        NewGame.Start(creature, seed: 1);
        User.Tutorial.Complete();
    }

    public override void Dispose()
    {
        App.LockDisabled = false;
        GameManager.Instance?.Release();
        base.Dispose();
    }
}
