/// <summary>Which skill is explained, beside what, and who hears when it is over.</summary>
public class UICreatureGrowthSkillDescPopupParam(string skillKey, int lv, bool isImmediatelyClose, Transform rect, Action onClose)
{
    public string SkillKey = skillKey;
    public int Lv = lv;

    /// <summary>Null without a bubble.</summary>
    public Transform Rect = rect;
    public Action OnClose = onClose;

    /// <summary>A press anywhere else closes it.</summary>
    public bool isImmediatelyClose = isImmediatelyClose;
}
