/// <summary>The stars of a form: each fills up in four steps.</summary>
public partial class UICreatureEvoStar : Component
{
    const int StepsPerStar = 4;

    public Image[] imageEvos;

    /// <param name="containsBG">After the first full star, the next one shows empty.</param>
    public void Refresh(int evoStep, bool containsBG)
    {
        foreach (var image in imageEvos) image.SceneObject.Active = false;
        if (evoStep == 0) Show(0, 0);
        if (evoStep == StepsPerStar && containsBG) Show(1, 0);
        for (var i = 0; i < imageEvos.Length && i * StepsPerStar < evoStep; i++) Show(i, Math.Min(evoStep - i * StepsPerStar, StepsPerStar));
    }

    void Show(int star, int fill)
    {
        imageEvos[star].SceneObject.Active = true;
        imageEvos[star].Sprite = ResourceManager.GetEvoStarSprite(fill);
    }
}
