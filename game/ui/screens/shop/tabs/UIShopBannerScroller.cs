/// <summary>Tabs that run past the middle: the nearest one grows and is chosen.</summary>
public partial class UIShopBannerScroller : Component
{
    const int Most = 8;
    const float ItemWidth = 230, Spacing = 16, Flick = 500;

    public ActiveToggler[] toggleIndicators;
    public ScrollView scrollRect;
    public UIShopProgressTabElement[] items;
    public float snapSpeed = 10;
    public float maxScale = 1.3f;
    public float scaleTransitionDistance = 300;
    public float clickSnapDuration = 0.2f;

    float targetPosition;
    bool isSnapping, isDragging, isClickSnapping;
    int currentItemIndex;
    /// <summary>
    /// Matches no tab, so the first check in UpdateCenterPassingItem reports one.
    /// </summary>
    int centerPassingIndex = -1;
    ShopType shopType;
    Action<int> OnCenterItemChanged;
    readonly float[] scales = [.. Enumerable.Repeat(1f, Most)];

    /// <summary>
    /// Selected again on each read, by the same type and sort order as TabDatas in the panel, so
    /// that an index means the same product in both.
    /// </summary>
    List<ShopData> ShopDatas => User.Shop.Select(shopType, ShopSubType.None, shopType == ShopType.Limited ? ShopSortType.NewestFirst : ShopSortType.None);

    /// <summary>
    /// Products beyond the eighth get no tab: 11 products give 8.
    /// </summary>
    int ItemCount => Math.Min(ShopDatas.Count, items.Length);

    RectTransform content => scrollRect.Content;

    float HalfView => scrollRect.SceneObject.RectTransform.Rect.Width / 2;

    float ContentX
    {
        get => content.AnchoredPosition.X;
        set => content.AnchoredPosition = new Vector2(value, content.AnchoredPosition.Y);
    }

    /// <summary>False after products came or went, until they are loaded again.</summary>
    public bool ShowsAllProducts => ShopDatas.Take(items.Length).SequenceEqual(items.Where(static item => item.SceneObject.Active).Select(static item => item.Data));

    public void OnInitialize(ShopType type, Action<int> onRefreshProduct)
    {
        // The type has to be stored first, because ItemCount selects the products by it.
        shopType = type;
        OnCenterItemChanged = onRefreshProduct;
        if (ItemCount > 0) Fill();
    }

    public void OnReloadData(int index)
    {
        // The items need the new products before the snap moves them. A click snap that is already
        // running goes on, so the dots are set here as well.
        Fill();
        SnapToItemByClick(index, isForce: false);
        SetIndicators(index);
    }

    public void OnRefresh()
    {
        foreach (var item in items)
            if (item.SceneObject.Active && item.Data is not null) item.Refresh();
    }

    /// <summary>
    /// Later moves no longer reach the panel, since the callback is invoked only when it is not
    /// null.
    /// </summary>
    public void OnExit() => OnCenterItemChanged = null;

    /// <param name="isForce">Even when another one is on its way.</param>
    public void SnapToItemByClick(int index, bool isForce)
    {
        if (isClickSnapping && !isForce) return;
        StopRoutines();
        StartRoutine(ClickSnapSequence(index));
    }

    public void SnapToItem(int index)
    {
        if (isClickSnapping) return;
        // Without products Math.Clamp would throw, as 0 is above -1. EachFrame returns before it
        // can come to that.
        currentItemIndex = Math.Clamp(index, 0, ItemCount - 1);
        isSnapping = true;
        scrollRect.Stop();
    }

    /// <summary>Where the content stands when the tab is in the middle.</summary>
    public float GetTargetPosition(int index) => index < 0 || index >= ItemCount ? 0 : HalfView - CenterOf(index);

    public int GetNearestItemIndex()
    {
        // On a tie the lower index wins, and without products the result is 0.
        var nearest = 0;
        for (var i = 1; i < ItemCount; i++)
            if (Distance(i) < Distance(nearest)) nearest = i;
        return nearest;
    }

    public void SetIndicators(int curIndex)
    {
        for (var i = 0; i < toggleIndicators.Length; i++)
        {
            // With three products the dots 0 to 2 stay and the others are hidden.
            toggleIndicators[i].SceneObject.Parent.Active = i < ItemCount;
            toggleIndicators[i].SetToggle(i == curIndex);
        }
    }

    protected override void EachFrame()
    {
        // The click sequence moves content and scales by itself; both at once would pull against
        // each other.
        if (isClickSnapping || ItemCount == 0) return;
        FollowDrag();
        if (isSnapping && !isDragging)
        {
            // Asked again each frame, because centers shift as tabs grow: the second tab needs
            // -280.5 while only the first is large, but -246 once only it is large itself.
            targetPosition = GetTargetPosition(currentItemIndex);
            // Covers a share of the remaining way: at 0.02 seconds a fifth, from 0.1 seconds on
            // all of it. The clamp keeps a long frame from overshooting.
            ContentX += (targetPosition - ContentX) * Math.Clamp(snapSpeed * Time.UnscaledStep, 0, 1);
            if (Math.Abs(targetPosition - ContentX) < 0.5f)
            {
                ContentX = targetPosition;
                isSnapping = false;
            }
        }
        UpdateAllItemScales();
        // While a snap runs, the tabs it passes are not reported. During a drag each new nearest
        // one is.
        if (!isSnapping || isDragging) UpdateCenterPassingItem();
    }

    /// <summary>A tab that was on its way arrives when the player is back.</summary>
    protected override void WhenDisabled()
    {
        // The flag has to go, or EachFrame would return early from then on. An ordinary snap takes
        // over, with currentItemIndex already set by the click sequence.
        isSnapping |= isClickSnapping;
        isDragging = isClickSnapping = false;
    }

    void Fill()
    {
        UIUtility.ActivateElements(items, ShopDatas, static (i, item, product) => item.Initialize(product, i));
        Arrange();
    }

    void FollowDrag()
    {
        // Only the moment of grabbing or letting go matters; in between nothing changes here.
        if (scrollRect.IsHeld == isDragging) return;
        isDragging = scrollRect.IsHeld;
        if (isDragging)
        {
            isSnapping = false;
            return;
        }
        var speed = scrollRect.Velocity.X;
        // A flick goes one tab on from the last one snapped to: from index 2, a speed of 600 leads
        // to 1 and -600 to 3. Slower ones, and flicks past either end, settle on the nearest.
        if (speed > Flick && currentItemIndex > 0) SnapToItem(currentItemIndex - 1);
        else if (speed < -Flick && currentItemIndex < ItemCount - 1) SnapToItem(currentItemIndex + 1);
        else SnapToItem(GetNearestItemIndex());
    }

    void UpdateAllItemScales()
    {
        for (var i = 0; i < ItemCount; i++)
        {
            // 1 in the middle, 0 from 300 away. At a distance of 150 it is 0.5, which gives a
            // scale of 1.15.
            var near = 1 - Math.Min(Distance(i) / scaleTransitionDistance, 1);
            scales[i] = 1 + (maxScale - 1) * near;
            items[i].OnUpdateState(near);
        }
        Arrange();
    }

    void UpdateCenterPassingItem()
    {
        var nearest = GetNearestItemIndex();
        // The callback refreshes the panel, so it runs only when the nearest tab changes, not each
        // frame.
        if (nearest == centerPassingIndex) return;
        centerPassingIndex = nearest;
        OnCenterItemChanged?.Invoke(nearest);
        SetIndicators(nearest);
    }

    IEnumerator<Wait> ClickSnapSequence(int index)
    {
        isClickSnapping = true;
        isSnapping = isDragging = false;
        // centerPassingIndex is set too, so that UpdateCenterPassingItem doesn't report the same
        // tab again after the sequence.
        currentItemIndex = centerPassingIndex = index;
        SetIndicators(index);
        OnCenterItemChanged?.Invoke(index);
        scrollRect.Stop();
        // The scales are copied, because the loop overwrites them while it still blends from the
        // old ones.
        var (before, start) = (scales.ToArray(), ContentX);
        for (float passed = 0; passed < clickSnapDuration;)
        {
            yield return Wait.Frame;
            passed += Time.UnscaledStep;
            var part = Math.Clamp(passed / clickSnapDuration, 0, 1);
            for (var i = 0; i < ItemCount; i++)
            {
                scales[i] = float.Lerp(before[i], i == index ? maxScale : 1, part);
                // Turns a scale back into the 0 to 1 that UpdateAllItemScales passes: 1.15 gives
                // 0.5. maxScale must not be 1.
                items[i].OnUpdateState((scales[i] - 1) / (maxScale - 1));
            }
            Arrange();
            // Comes after the new scales, since the target depends on them. In the last step part
            // is 1, so the tab ends exactly in the middle.
            ContentX = float.Lerp(start, GetTargetPosition(index), part);
        }
        isClickSnapping = false;
    }

    float Distance(int index) => Math.Abs(CenterOf(index) + ContentX - HalfView);

    /// <summary>In the content. There is room enough beside the first and the last to bring them to the middle.</summary>
    float CenterOf(int index)
    {
        // The first tab, fully grown, is 299 wide. It starts 149.5 before HalfView, so its center
        // is at HalfView and its target position is 0.
        var x = HalfView - ItemWidth * maxScale / 2;
        for (var i = 0; i < index; i++) x += ItemWidth * scales[i] + Spacing;
        return x + ItemWidth * scales[index] / 2;
    }

    void Arrange()
    {
        // CenterOf(-1) below would read outside scales.
        if (ItemCount == 0) return;
        for (var i = 0; i < ItemCount; i++)
        {
            items[i].Transform.LocalScale = new Vector3(scales[i], scales[i], 1);
            items[i].SceneObject.RectTransform.AnchoredPosition = new Vector2(CenterOf(i), 0);
        }
        // Half a view after the last center lets the last tab reach the middle.
        content.Width = CenterOf(ItemCount - 1) + HalfView;
    }
}
