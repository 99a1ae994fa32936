/// <summary>How a purchase reaches the player.</summary>
public enum ShopRewardClaimType
{
    Mail = 0,
    Direct = 1,
    /// <summary>Step by step, over days or levels.</summary>
    ProgressPack = 2,
}
