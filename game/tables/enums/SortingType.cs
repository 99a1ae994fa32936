/// <summary>By what a search orders its candidates.</summary>
public enum SortingType
{
    NONE = 0,
    STAT = 1,
    RANDOM = 2,
    DISTANCE = 3,
    CUR_HEALTH_RATE = 4,
}
