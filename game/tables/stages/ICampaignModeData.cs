/// <summary>A field, as the mode of the battles that are fought there.</summary>
public interface ICampaignModeData : IPvEGameModeData
{
    int region { get; }
    int area { get; }
    int level { get; }
    int number { get; }

    static ICampaignModeData GetData(int campaignLevel) => Table.Field.GetData(campaignLevel);
}
