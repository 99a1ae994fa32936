public static class ScrollerExtension
{
    const float SecondsToJump = 0.5f;

    /// <param name="scrollerOffset">Where the row then begins, as a part of the view.</param>
    public static void JumpToDataIndex(this ListView scroller, int dataIndex, float scrollerOffset, Ease tweenType, Action jumpComplete = null) =>
        scroller.JumpTo(dataIndex, scrollerOffset, seconds: SecondsToJump, ease: tweenType, done: jumpComplete);
}
