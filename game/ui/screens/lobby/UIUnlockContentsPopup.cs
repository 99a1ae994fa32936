/// <summary>
/// Carries an unlock into a popup that presents it and then settles its tutorial. Initialize pairs
/// the names and descriptions of the table row into m_Infos, and Refresh binds these to the lines
/// and sets picture and title. Both buttons end the popup: skipping marks the tutorial as cleared,
/// going there begins it.
/// </summary>
public class UIUnlockContentsPopupParam(UnlockData unlockData)
{
    public UnlockData UnlockData { get; } = unlockData;
}

/// <summary>Something of what an unlocked part of the game offers. Both are keys of texts.</summary>
public readonly record struct UnlockPopupInfo(string name, string desc);

/// <summary>Shows what has just been unlocked, and leads there.</summary>
public partial class UIUnlockContentsPopup : BaseUIPopup<UIUnlockContentsPopupParam>
{
    public Image imageThumbnail;
    public UIText textTitle;
    public UIUnlockContentsElement[] uiElements;

    readonly List<UnlockPopupInfo> m_Infos = [];

    public UnlockData UnlockData => Param.UnlockData;

    public override void Initialize()
    {
        base.Initialize();
        var row = UnlockData.Data;
        // Zip stops at the shorter list: 3 names with 2 descriptions give 2 lines. The list is
        // filled here and not in Refresh, so that refreshing doesn't double the lines.
        m_Infos.AddRange(row.contentsNames.Zip(row.contentsDescs, static (name, desc) => new UnlockPopupInfo(name, desc)));
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        imageThumbnail.Sprite = ResourceManager.GetSprite(UnlockData.Data.illust);
        textTitle.text = Localize.Format(LocalizeKey.Localize_UnlockPopup_Title, Localize.Get(UnlockData.Data.nameLocalize));
        UIUtility.ActivateElements(uiElements, m_Infos, static (_, element, info) => element.Initialize(info));
    }

    public void OnSkipClick()
    {
        OnClosePopup();
        TutorialManager.Instance.SetClear(UnlockData.Data.unlockTutorial);
    }

    public void OnGoToContentClick()
    {
        // Closes the other popups too, and before the tutorial begins, since afterwards it would
        // also take away one that the tutorial had opened.
        UIPopupManager.Instance.ClearPopup();
        TutorialManager.Instance.Begin(UnlockData.Data.unlockTutorial);
    }
}
