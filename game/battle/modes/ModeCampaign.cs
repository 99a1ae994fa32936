/// <summary>A fight on the way through the fields.</summary>
public class ModeCampaign(BattleState owner, GameCampaignBattleStateParameter parameter) : GameMode(owner)
{
    public GameCampaignBattleStateParameter Parameter { get; } = parameter;
}
