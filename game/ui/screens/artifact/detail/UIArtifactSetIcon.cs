/// <summary>The sign of a set that a creature has complete. It tells what all of them give.</summary>
public class UIArtifactSetIcon : Component, IWidget
{
    /// <summary>
    /// One name serves as the animator state, as the clip and as the argument of Play, so all three
    /// have to change together.
    /// </summary>
    const string Effect = "UIRuneSetEffect";

    public Image imageSetIcon;
    public Animator anim;

    /// <summary>The row of the set.</summary>
    public string Key { get; private set; } = "";

    /// <summary>
    /// Key is set before the row is looked up. If the table has no such row, the image keeps the
    /// sign and colour it had.
    /// </summary>
    public void OnRefresh(string categoryKey)
    {
        Key = categoryKey;
        if (Table.ArtifactCategory.GetData(categoryKey) is not { } category) return;
        imageSetIcon.Sprite = category.ShortIcon;
        imageSetIcon.Tint = category.LineColor;
    }

    public void OnPlaySetAnim() => anim.Play(Effect);

    /// <summary>
    /// The message carries no key, so a listener can't tell from it which sign was pressed.
    /// </summary>
    public void OnInfoClick() => EventManager.Send(EventName.Rune.OnClickRuneSets);

    public SceneObject Layout() => new(nameof(UIArtifactSetIcon), Place.Center(32, 32))
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { isAnimation = false, Clicked = OnInfoClick },
        new Animator { new AnimatorState("Idle"), new AnimatorState(Effect, Burst()) }.As(out anim),
        new SceneObject("Glow", Place.Center(96, 96)) { new Image { Sprite = Look.Art("Rays"), Tint = Color.Clear, TakesPointer = false } },
        new SceneObject("Sign", Place.Fill) { Look.Icon(Place.Fill).As(out imageSetIcon) },
    };

    /// <summary>It lights up when the set is complete.</summary>
    static Clip Burst()
    {
        // The clip finds its targets by name: "Sign" and "Glow" must match the children made in
        // Layout.
        var burst = new Clip(Effect);
        burst.Child("Sign").Ease(Ease.OutBack).Scale((0, 0.2f), (0.25f, 1.5f), (0.5f, 1));
        // The glow starts and ends with alpha 0, so it is seen only during the 0.8 the clip lasts.
        burst.Child("Glow").Rotation((0, 0), (0.8f, 90)).Scale((0, 0.3f), (0.3f, 1.2f), (0.8f, 1)).Alpha((0, 0), (0.15f, 1), (0.8f, 0));
        return burst;
    }
}
