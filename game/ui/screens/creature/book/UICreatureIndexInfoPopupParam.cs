/// <summary>
/// Wraps one creature's book entry to pass it as an argument.
/// </summary>
public class UICreatureIndexInfoPopupParam(CreatureIndexData data)
{
    public CreatureIndexData Data = data;
}
