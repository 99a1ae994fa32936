/// <summary>For battles on the field.</summary>
public partial class UIBattleCampaignView : UIBattleHUD
{
    public Label m_TextPlayTime;
    public Label m_TextStageName;

    /// <summary>
    /// Gives the base class the label that Layout made; null before Layout has run.
    /// </summary>
    protected override Label TextPlayTime => m_TextPlayTime;
    protected override Label TextStageName => m_TextStageName;
}
