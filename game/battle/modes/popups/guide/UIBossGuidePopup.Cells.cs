// The rows of the guide.
public partial class UIBossGuidePopup
{
    public interface ICellData;

    /// <param name="Header">The key of a text, like the description below.</param>
    public record HeaderData(string Header) : ICellData;

    public record DescData(string Description) : ICellData;

    public record SkillData(string SkillKey) : ICellData;

    /// <summary>Creatures that do well.</summary>
    public record AdvanceData(List<string> AdvCreatures) : ICellData;
}
