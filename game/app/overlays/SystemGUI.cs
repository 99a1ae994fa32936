/// <summary>Two covers above everything else, for the whole run: one while the field changes, one while a purchase runs.</summary>
/// <remarks>They are made when the first is needed.</remarks>
public partial class SystemGUI : Component
{
    static UISystemCommonTransition m_UISystemCommonTransition;
    static UISystemInAppPurchases m_SystemInAppPurchases;

    /// <summary>Covers the screen, then calls the handler, which ends with EndTransition.</summary>
    public static void BeginTransition(UISystemCommonTransition.TransitionFinishHandler onTransitionFinished)
    {
        Prepare();
        m_UISystemCommonTransition.Begin(onTransitionFinished);
    }

    public static void EndTransition()
    {
        Prepare();
        m_UISystemCommonTransition.End();
    }

    /// <summary>Keeps all input away until the store has answered.</summary>
    public static void BeginTransaction()
    {
        Prepare();
        m_SystemInAppPurchases.Begin();
    }

    public static void EndTranscation()
    {
        Prepare();
        m_SystemInAppPurchases.End();
    }

    protected override void WhenCreated()
    {
        SceneObject.KeepAcrossScenes();
        m_UISystemCommonTransition = InChildren<UISystemCommonTransition>(inactive: true);
        m_SystemInAppPurchases = InChildren<UISystemInAppPurchases>(inactive: true);
    }

    static void Prepare()
    {
        if (m_UISystemCommonTransition == null) template.Copy();
    }
}
