/// <summary>What a search tests its candidates for.</summary>
public enum FilterType
{
    NONE = 0,
    BUFF = 1,
    STATUS = 2,
}
