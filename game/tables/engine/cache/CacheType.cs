/*
 * Tells RemoveCache whether a result lies among the filtered or projected lists.
 */
namespace KOL.Vantor.Table;

public enum CacheType
{
    FindAll = 0,
    Select = 1,
}
