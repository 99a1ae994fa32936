/// <summary>A short message over the game that goes away by itself.</summary>
public class UIToast : Component
{
    const float Room = 74, SecondsToRise = 0.15f;

    static string s_LastMessage;

    int risen;

    /// <summary>The same message twice in a row is shown once.</summary>
    public static void Show(string message)
    {
        if (message == s_LastMessage || Show<UIToastMessage>() is not { } toast) return;
        toast.Initialize(message);
        s_LastMessage = message;
    }

    public static T Show<T>() where T : UIToast
    {
        var holder = RootManager.Root.UIToast;
        foreach (var other in holder.SceneObject.Children) other.Get<UIToast>()?.Rise();
        var toast = ObjectManager.UI.Spawn<T>(holder);
        if (IsLessonBelow) toast.StandAboveLesson();
        return toast;
    }

    /// <summary>Called by the clip.</summary>
    public void OnAnimationFinished() => ObjectManager.UI.Despawn(this);

    /// <summary>However it ended: what it said may be said again.</summary>
    protected override void WhenDisabled()
    {
        s_LastMessage = "";
        risen = 0;
        Transform.KillTweens();
    }

    /// <summary>Somebody speaks where toasts usually stand.</summary>
    static bool IsLessonBelow =>
        TutorialManager.IsValid() && TutorialManager.Instance is { TableTutorialData.dialoguePosition: DialoguePosition.Bottom, dialogue.SceneObject.ActiveInHierarchy: true };

    void StandAboveLesson()
    {
        risen = 2;
        SceneObject.RectTransform.AnchoredPosition = new Vector2(0, risen * Room);
    }

    /// <summary>Makes room for the next one below.</summary>
    void Rise()
    {
        risen++;
        Transform.KillTweens();
        SceneObject.RectTransform.SlideTo(new Vector2(0, risen * Room), SecondsToRise).Unscaled();
    }
}
