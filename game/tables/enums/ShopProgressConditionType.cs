/// <summary>What opens the steps of a progress pack.</summary>
public enum ShopProgressConditionType
{
    /// <summary>One step a day.</summary>
    LoginDays = 0,
    AccountLevel = 1,
}
