namespace qo;

/// <summary>A scene comes or goes.</summary>
public class KActionScene : KActionArg1<KActionScene, KScene>;
