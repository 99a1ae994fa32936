/// <summary>An icon that flies across the picture to what it belongs to.</summary>
public class SequenceObject : Vantor.SequenceObjectEx
{
    public void Init(string icon, int sortingOrder)
    {
        render.Sprite = ResourceManager.GetSprite(icon);
        render.SortingOrder = sortingOrder;
    }
}
