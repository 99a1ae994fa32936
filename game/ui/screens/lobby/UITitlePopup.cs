public class UITitlePopupParam;

/// <summary>Shows how far the start of the game is.</summary>
public partial class UITitlePopup : BaseUIPopup<UITitlePopupParam>
{
    public UIText textVersion;
    public UIText textLoading;
    public UIText textProgress;
    public Image imageProgress;

    public override void Initialize()
    {
        base.Initialize();
        textVersion.text = App.Version;
    }

    public override void Release()
    {
        base.Release();
        StopRoutines();
    }

    /// <summary>What is being done, in the player's language.</summary>
    public void SetLoading(string loadingName) => textLoading.text = loadingName;

    /// <param name="rate">1 is done.</param>
    public void SetProgress(float rate)
    {
        textProgress.text = $"{MathF.Ceiling(rate * 100)}%";
        imageProgress.FillAmount = rate;
    }
}
