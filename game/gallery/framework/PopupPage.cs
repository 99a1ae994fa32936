namespace Gallery;

/// <summary>Shows a popup as the game opens it. Every popup has such a page by itself; those that need a parameter or more of the player derive one.</summary>
public class PopupPage(Type popup) : GalleryPage
{
    UITopBar bar;

    /// <summary>"UIOptionPopup" is opened by "option".</summary>
    public override string Name => popup.Name.Replace("UI", "").Replace("Popup", "").ToLowerInvariant();

    public override string Hint => "Escape closes it, the button opens it again.";

    public override bool IsScreen => true;

    protected virtual object Param => null;

    /// <summary>Changes the <see cref="SamplePlayer"/> before the popup opens: <c>User.Mail.OnReceiveMail(...)</c>.</summary>
    protected virtual void Prepare() { }

    /// <summary>For popups without a page of their own.</summary>
    public static IEnumerable<GalleryPage> OfOthers(IReadOnlyCollection<GalleryPage> pages) => GameTypes.Of<BaseUIPopup>()
        .Where(type => type.Assembly == typeof(PopupPage).Assembly)
        .Select(type => new PopupPage(type))
        .Where(page => pages.All(other => other.Name != page.Name));

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        bar = new UITopBar();
        GameParts.Prepare(stage, canvas, Look.MainButton(Place.Center(240, 72), LocalizeKey.Localize_Common_Start, Show), bar.Layout());
        Prepare();
        bar.Initialize();
        Show();
    }

    public override void Close()
    {
        UIPopupManager.Instance.ClearPopup();
        bar?.Release();
    }

    public void Show() => UIPopupManager.Instance.OpenPopup(popup.Name, Param);
}

public abstract class PopupPage<T>() : PopupPage(typeof(T)) where T : BaseUIPopup;
