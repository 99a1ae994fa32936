/// <summary>What is in a package: the main things large, the others small.</summary>
public partial class UIShopPackageRewardGroup : Component
{
    public UIShopMainRewardElement[] mainElements;
    public UIShopSubRewardElement[] subElements;

    /// <summary>
    /// The client view of the table row splits the rewards into main and sub, and each list goes to
    /// its own pool. Can be called again for another product.
    /// </summary>
    public void Initialize(string shopKey)
    {
        var product = TableClient.Client(Table.Shop.GetData(shopKey));
        UIUtility.ActivateElements(mainElements, product.MainRewards, (_, element, reward) => element.Initialize(reward));
        UIUtility.ActivateElements(subElements, product.SubRewards, (_, element, reward) => element.Initialize(reward));
    }

    /// <summary>
    /// Only hides the elements; they still have to be released.
    /// </summary>
    public void RewindElements()
    {
        foreach (var element in mainElements) element.SceneObject.Active = false;
        foreach (var element in subElements) element.SceneObject.Active = false;
    }

    /// <summary>
    /// Releases the whole of both pools, including elements that got no reward.
    /// </summary>
    public void Release()
    {
        foreach (var element in mainElements) element.Release();
        foreach (var element in subElements) element.Release();
    }
}
