public partial class UIBattleCampaignView : IPooledWidget
{
    /// <summary>
    /// The clock and the stage name are built by the common view's static methods but belong to
    /// this view, which keeps their labels.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBattleCampaignView), Place.Fill)
    {
        this,
        (uiBattleCommonView = new UIBattleCommonView()).Layout(),
        UIBattleCommonView.Clock().As(out m_TextPlayTime),
        UIBattleCommonView.StageName().As(out m_TextStageName),
    };
}
