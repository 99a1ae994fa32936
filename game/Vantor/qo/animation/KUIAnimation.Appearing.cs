namespace qo;

public partial class KUIAnimation
{
    int childAppearedCount2;
    bool selfAppeared;

    /// <summary>The running appearance began here.</summary>
    bool appearRoot;

    public void Appear()
    {
        appearRoot = true;
        AppearNextFrame().Forget();
    }

    /// <summary>Called by the clip.</summary>
    public void OnOpenAniEvent()
    {
        Log.L("[{0}] open animation played", SceneObject.Name);
        OnSelfAppearPlayed();
    }

    public void OnSelfAppearPlayed()
    {
        selfAppeared = true;
        CheckAppearedProcess();
    }

    /// <summary>One more child has appeared with all that is below it.</summary>
    public void IncreaseC2()
    {
        childAppearedCount2++;
        CheckAppearedProcess();
    }

    async Task AppearNextFrame()
    {
        await Tasks.NextFrame();
        if (this != null) await AppearInternal(0, 0);
    }

    async Task AppearInternal(float parentOffset, float parentLen)
    {
        childAppearedCount2 = 0;
        selfAppeared = false;
        var offset = parentOffset;
        if (!appearRoot) offset += appearAniDelay + (appearAfterParent ? parentLen : 0);
        foreach (var child in children) child.AppearInternal(offset, appearAniLength).Forget();
        if (offset > 0) await Wait(offset);
        if (this == null || animator is null) return;
        animator.Speed = 1;
        Log.L("Start appear [{0}]", SceneObject.Name);
    }

    void CheckAppearedProcess()
    {
        if (childAppearedCount2 != children.Count || !selfAppeared) return;
        if (appearRoot)
        {
            OnAppearAniPlayed?.Invoke();
            appearRoot = false;
            childAppearedCount2 = 0;
        }
        else if (parent is null)
        {
            Log.E("Root KUIAnimation component without parent, but Not a appearRoot. might be an error.");
        }
        else
        {
            parent.IncreaseC2();
        }
    }
}
