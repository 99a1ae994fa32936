/// <summary>
/// Asks RankingManager for the leading scores and shows each in a row of a scrolling list.
/// Initialize hides the rows and starts Refresh, which waits for the scores and lets
/// UIUtility.ActivateElements pair them with the rows. Each UIRankingElement then keeps its score
/// as Data and writes it into its texts.
/// </summary>
public class UIRankingPopupParam;

/// <summary>The strongest tamers.</summary>
public class UIRankingPopup : BaseUIPopup<UIRankingPopupParam>
{
    /// <summary>
    /// Used both for the request and for the number of rows built, which keeps the two equal.
    /// </summary>
    const int Most = 10;

    public UIRankingElement[] uiElements;

    public override void Initialize()
    {
        base.Initialize();
        foreach (var element in uiElements) element.SceneObject.Active = false;
        Refresh();
    }

    public override async void Refresh()
    {
        base.Refresh();
        try
        {
            var scores = await RankingManager.Instance.GetRankingsAsync(Most);
            // The answer may come after the popup was closed, and is dropped then.
            if (IsActive) UIUtility.ActivateElements(uiElements, scores, static (_, element, score) => element.Initialize(score));
        }
        catch (Exception error)
        {
            // The player isn't told. The rows stay as they were: none on the first read, the
            // former ones later.
            EngineLog.Warning($"The ranking can't be read: {error.Message}");
        }
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(660, LocalizeKey.Localize_Arena_Ranking, OnClosePopup, Look.Scroll(Place.Fill.Inset(24, 90, 24, 24), Look.Elements(Most, out uiElements))),
    ];
}

public class UIRankingElement : UIDataElement<PlayerScore>, IWidget
{
    public UIText textRank;
    public UIText textName;
    public UIText textScore;

    /// <summary>
    /// The base has to store the score first, because Refresh reads it from Data.
    /// </summary>
    public override void Initialize(PlayerScore score)
    {
        base.Initialize(score);
        Refresh();
    }

    public void Refresh()
    {
        textRank.text = Data.Rank.ToString();
        textName.text = Data.HasName ? Data.PlayerName.AsName() : Localize.Get(LocalizeKey.Localize_Character_1);
        textScore.text = Data.Score.ToString();
    }

    /// <summary>
    /// From the right edge the score covers 18 to 144 and the icon 146 to 182, so the name stops at
    /// 190. The hint repeats the height of 62 for the list that lays out the rows.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIRankingElement), Place.TopStrip(62))
    {
        this,
        new LayoutHint { Height = 62 },
        Look.Cell(),
        Look.Title(Place.LeftStrip(70).Inset(0, 0, 0, 6)).As(out textRank),
        Look.Number(Place.Fill.Inset(84, 0, 190, 6), align: Align.Left).As(out textName),
        Look.Icon(Place.Right(36, 36).Offset(-146, 2), "Img_Icon_Stat_Atk"),
        Look.Number(Place.RightStrip(126).Inset(0, 0, 0, 6).Offset(-18, 0), align: Align.Right).As(out textScore),
    };
}
