/// <summary>When a sold-out offer can be bought again.</summary>
public enum ProductRechargeType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
    /// <summary>A fixed time after the last purchase.</summary>
    InTime = 4,
}
