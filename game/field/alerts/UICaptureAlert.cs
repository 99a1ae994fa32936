/// <summary>Announces new creatures one after the other, each until the player has taken a look.</summary>
public partial class UICaptureAlert : UIEntity
{
    public readonly record struct AlertData(string key, bool isNew);

    /// <summary>
    /// Outside is the x offset at which the slide begins, 20 more than the panel's width of 250.
    /// </summary>
    const float Outside = 270, SecondsToSlide = 0.5f;

    public Image imageIcon;

    /// <summary>The panel, which slides in from the right.</summary>
    public RectTransform rectOffset;

    /// <summary>
    /// The head is the creature on display. It stays in the queue until the click, so the count
    /// includes it.
    /// </summary>
    readonly Queue<AlertData> m_NewCreatures = [];

    public void AddItem(string creatureKey, bool isNew)
    {
        m_NewCreatures.Enqueue(new AlertData(creatureKey, isNew));
        // With a count of 1 nothing was on display. With 2 or more the newcomer waits until
        // OnClaimClick reaches it.
        if (m_NewCreatures.Count == 1) DisplayCreature();
    }

    public void DisplayCreature()
    {
        if (!m_NewCreatures.TryPeek(out var next)) return;
        imageIcon.Sprite = ResourceManager.GetSprite(KOL.Vantor.Table.Table.CreatureEvo.GetDataByAscend(next.key, 0).icon);
        rectOffset.SceneObject.Active = true;
        rectOffset.AnchoredPosition = new Vector2(Outside, 0);
        rectOffset.SlideTo(Vector2.Zero, SecondsToSlide).Ease(Ease.OutBack).Unscaled();
    }

    public void OnClaimClick()
    {
        // Takes out the very entry on display, so the popup shows the same creature;
        // DisplayCreature then brings the next one, or leaves the panel off when the queue is
        // empty.
        if (!m_NewCreatures.TryDequeue(out var shown)) return;
        rectOffset.SceneObject.Active = false;
        UIPopupManager.Instance.OpenPopup<UINewCreatureGetPopup>(new UINewCreatureGetPopupParam(shown.key, shown.isNew));
        DisplayCreature();
    }

    protected override void WhenStarted() => GameEvent.OnCreatureCaptureSucceeded += AddItem;

    protected override void WhenDestroyed() => GameEvent.OnCreatureCaptureSucceeded -= AddItem;
}
