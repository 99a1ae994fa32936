/*
 * Waits for the pointer to go down unless an earlier run has noted it, saves that before logging
 * it, and removes its own scene object in either case.
 */
using Vantor;

/// <summary>Waits for the first click that this player ever makes.</summary>
public class FirstInputAnalytics : MonoSingletonWithCreateDontDestory<FirstInputAnalytics>
{
    public async void Process()
    {
        if (!LogPrefs.didFirstTouchDone)
        {
            await Tasks.Until(static () => Input.PointerWentDown);
            LogPrefs.didFirstTouchDone.Value = true;
            if (LogPrefs.IS_FIRST_SESSION) LOG.FIRST_USER_INTERACTION(Analytics.RealtimeSinceAppStartup);
            else LOG.FIRST_USER_INTERACTION();
        }
        World.Destroy(SceneObject);
    }
}
