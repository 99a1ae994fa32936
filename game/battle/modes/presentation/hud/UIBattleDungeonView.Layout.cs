public partial class UIBattleDungeonView : IPooledWidget
{
    /// <summary>
    /// Layout fills the fields that the other methods use without a null check, so it has to run
    /// before Initialize.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBattleDungeonView), Place.Fill)
    {
        this,
        (uiBattleCommonView = new UIBattleCommonView()).Layout(),
        (uiBossStatus = new UIBattleBossStatus()).Layout(),
        UIBattleCommonView.Clock().As(out m_TextPlayTime),
        UIBattleCommonView.StageName().As(out m_TextStageName),
    };
}
