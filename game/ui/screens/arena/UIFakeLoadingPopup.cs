public delegate void LoadingFinishHandler();

public class UIFakeLoadingPopupParam
{
    public LoadingFinishHandler OnLoadingFinished;
}

/// <summary>A short wait, so that something done at once is seen to happen.</summary>
public class UIFakeLoadingPopup : BaseUIPopup<UIFakeLoadingPopupParam>
{
    /// <summary>The shortest and the longest wait, in seconds of scaled time.</summary>
    public float min = 0.8f, max = 1.6f;

    public UISetterDots dots;

    public event LoadingFinishHandler OnLoadingFinished;

    public override void Initialize()
    {
        base.Initialize();
        OnLoadingFinished = Param?.OnLoadingFinished;
        dots.baseText = Localize.Get(LocalizeKey.Localize_Common_Caution);
        dots.Play();
        StartRoutine(CloseLater(UtilRandom.Range(min, max)));
    }

    public override void Release()
    {
        base.Release();
        dots.Clear();
    }

    /// <summary>Whoever closes it in another way doesn't want what follows.</summary>
    public override void OnClosePopup()
    {
        base.OnClosePopup();
        OnLoadingFinished?.Invoke();
    }

    IEnumerator<Wait> CloseLater(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (!IsClosing) OnClosePopup();
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(420, 120)) { Look.Toast(), Look.Element(Place.Center(260, 40), out dots) },
    ];
}
