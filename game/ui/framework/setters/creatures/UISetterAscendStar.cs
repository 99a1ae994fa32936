/// <summary>The stars of a rank. The first of them look different, one for each ascension.</summary>
public partial class UISetterAscendStar : UISetter
{
    /// <summary>One for each star that there can be.</summary>
    public Image[] imageStars;

    public void Set(int rank, int ascend)
    {
        for (var i = 0; i < imageStars.Length; i++)
        {
            SetActive(imageStars[i].SceneObject, i < rank);
            SetSprite(imageStars[i], i < ascend ? ResourceManager.GetAscendStarSprite() : ResourceManager.GetRankStarSprite());
        }
    }
}
