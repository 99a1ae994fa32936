/*
 * How a purchase ended, as its callback is told.
 */
namespace BillingService;

public enum BillingResult
{
    Purchased = 0,
    Restored = 1,
    Failed = 2,
}
