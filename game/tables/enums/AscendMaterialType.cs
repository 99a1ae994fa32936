/// <summary>The grades of what an ascension costs.</summary>
public enum AscendMaterialType
{
    Low = 0,
    Medium = 1,
    High = 2,
}
