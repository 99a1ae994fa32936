/// <summary>
/// Draws one challenge: icon, tier, description, progress, reward and buttons. OnRefresh lets the
/// base class fill the shared parts and then adds what only challenges show.
/// </summary>
public class UIChallengePopupElement : UIQuestPopupElement
{
    public Image imageIcon;
    public UIText textTier;
    public UIItemElement itemElement;

    public override void OnRefresh()
    {
        base.OnRefresh();
        // Stops only when there is no quest, for "var row" matches anything; the cell then keeps
        // its former icon, tier and reward.
        if (m_QuestData is not { TableQuestData: var row }) return;
        // Tier 2 with index 3 reads "2-3".
        textTier.text = $"{row.tier}-{row.index}";
        imageIcon.Sprite = Look.Art(row.challengeIcon);
        // Only the first reward is shown, so the row needs at least one.
        itemElement.Initialize(row.RewardDatas[0]);
    }

    public override SceneObject Layout() => new(nameof(UIChallengePopupElement), Place.TopStrip(0))
    {
        this,
        new SceneObject("Quest", Place.Fill)
        {
            Look.Cell(),
            Look.Icon(Place.Left(76, 76).Offset(18, 6)).As(out imageIcon),
            Look.Outlined(Place.BottomLeft(76, 26).Offset(18, 6), size: 20).As(out textTier),
            Look.Body(Place.TopStrip(44).Inset(112, 0, 300, 0).Offset(0, -10), align: Align.Left).As(out textDesc),
            Progress(Place.BottomStrip(28).Inset(110, 0, 300, 0).Offset(0, 18)),
            Look.Element(Place.Right(84, 88).Offset(-190, 0), out itemElement),
            Buttons(Place.Right(152, 62).Offset(-18, 0)),
            Achieved(),
        }.As(out objGroup),
    };
}
