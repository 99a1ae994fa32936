/// <summary>Where on the world map a stage lies.</summary>
public static class StageUtility
{
    public static int ToFieldNumber(int stageLevel) => Table.Field.GetData(stageLevel).number;
    public static int ToAreaNumber(int stageLevel) => Table.Field.GetData(stageLevel).area;
    public static int ToRegionNumber(int stageLevel) => Table.Field.GetData(stageLevel).region;
}
