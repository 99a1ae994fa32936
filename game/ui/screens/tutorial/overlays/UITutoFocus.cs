/*
 * Frames the object that a tutorial row names and passes taps on to it. Play stores the row, and
 * Track then runs at once and after each frame: it finds the tag, switches the frame on or off,
 * and fits shape, size and place to the target. OnClick sends the pointer actions to the target
 * and reports the touch to the TutorialManager. Clear drops the row and the target.
 */
using KOL.Vantor.Table;

/// <summary>A frame around what the player shall touch. It lets a tap through and keeps the others.</summary>
public partial class UITutoFocus : UITutoBase
{
    public RectTransform tutorialTarget;
    public Image imageShape;

    /// <summary>Null for plain corners.</summary>
    public Sprite spriteShapeRect;
    public Sprite spriteShapeRound;

    string m_FocusName;

    /// <summary>What the frame is around, or null.</summary>
    public Tag TutoObject { get; private set; }
    public TableTutorialData TableTutorialData { get; private set; }

    public bool HasTarget => IsThere(TutoObject);

    internal static bool IsThere(Tag tag) => tag != null && tag.TargetObject.ActiveInHierarchy;

    public void Play(TableTutorialData row)
    {
        (TableTutorialData, m_FocusName) = (row, row.focusName);
        Play();
        Track();
    }

    /// <summary>
    /// The name goes along with the row: with m_FocusName null, a later Track stops before it would
    /// read the missing row.
    /// </summary>
    public override void Clear()
    {
        base.Clear();
        tutorialTarget.Size = Vector2.Zero;
        tutorialTarget.SceneObject.Active = false;
        (TutoObject, TableTutorialData, m_FocusName) = (null, null, null);
    }

    public void OnClick()
    {
        if (TableTutorialData is not { interactable: true } row || !HasTarget) return;
        // Kept in a local, since a handler may end the step and Clear would set TutoObject to null
        // between two actions.
        var touched = TutoObject.TargetObject;
        foreach (var action in (PointerAction[])[PointerAction.Click, PointerAction.Down, PointerAction.Up])
            if (touched != null) CanvasInput.Send(action, touched);
        // The touch may have ended the step already.
        if (ReferenceEquals(TutorialManager.Instance.TableTutorialData, row)) TutorialManager.Instance.SendEvent(TutoEndCondition.Touch_TutoObject, "");
        ButtonRepeater.ForceReleaseAll();
    }

    protected override void AfterFrame() => Track();

    /// <summary>Lists fill late, and popups may be closed under the lesson.</summary>
    void Track()
    {
        // Searched again only while the target is missing or inactive; one that was found is kept
        // as long as it stays active.
        if (!HasTarget) TutoObject = string.IsNullOrEmpty(m_FocusName) ? null : TagManager.Find(m_FocusName, DynamicKey.Replace(TableTutorialData.focusKey) ?? "");
        tutorialTarget.SceneObject.Active = HasTarget;
        if (!HasTarget) return;
        var target = TutoObject.TargetObject;
        ShowShape(target.Get<Image>());
        if (target.RectTransform is { } rect) Surround(rect);
        else tutorialTarget.Position = target.Transform.Position;
    }

    /// <summary>
    /// The order of the cases counts: a target without an Image gets the round sprite even if the
    /// row says Rect or Inherit. An unlisted shape leaves the sprite as it is.
    /// </summary>
    void ShowShape(Image image) => imageShape.Sprite = (image, TableTutorialData.focusShape) switch
    {
        (null, _) or (_, FocusShape.RoundRect) => spriteShapeRound,
        (_, FocusShape.Rect) => spriteShapeRect,
        (_, FocusShape.Inherit) => image.Sprite,
        _ => imageShape.Sprite,
    };

    void Surround(RectTransform target)
    {
        // Scrolls first, because that can move the target whose position is read below.
        target.SceneObject.InParents<ScrollView>()?.Show(target);
        var parent = tutorialTarget.Parent;
        // A target of 200 by 80 with a padding of (20, 10) gets a frame of 220 by 90.
        tutorialTarget.Place = Place.Center(target.Width + TableTutorialData.focusPadding.X, target.Height + TableTutorialData.focusPadding.Y);
        // Goes through world space, as target and frame may have different parents.
        tutorialTarget.LocalPosition = parent.WorldToLocal(target.LocalToWorld(target.Rect.Center.WithZ()));
        tutorialTarget.Rotation = target.Rotation;
        // Takes the parent's scale out again: a target at world scale 0.5 under a parent at 2
        // gives 0.25.
        tutorialTarget.LocalScale = target.WorldScale / parent.WorldScale.X;
    }
}
