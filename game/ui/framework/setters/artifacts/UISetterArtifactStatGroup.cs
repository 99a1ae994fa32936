/// <summary>All options of an artifact: the main one, then the others as they came.</summary>
public partial class UISetterArtifactStatGroup : UISetter
{
    public UISetterArtifactStatElement[] uiStatElements;

    public void Set(ArtifactData data)
    {
        if (uiStatElements is null or []) return;
        uiStatElements[0].SetMainOption(data.MainOption, data.Rank, data.Level);
        UIUtility.ActivateElements(uiStatElements[1..], [.. data.SubOptions.Values], (_, element, option) => element.SetSubOption(option, data.Rank, data.Level));
    }
}
