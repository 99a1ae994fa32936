/// <summary>
/// Narrows PvE stages to those of the campaign and finds one by its key in the field stage table.
/// </summary>
public interface ICampaignStageData : IPvEStageData
{
    static ICampaignStageData GetData(string fieldStageKey) => Table.FieldStage.GetData(fieldStageKey);
}
