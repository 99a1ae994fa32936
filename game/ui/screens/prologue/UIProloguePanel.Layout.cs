public partial class UIProloguePanel : IWidget
{
    /// <summary>Pictures are as large as the widest and the highest window together.</summary>
    const float PictureWidth = 1680, PictureHeight = 960;

    const float BarHeight = 64;

    // The eyelids meet where their edges are highest.
    const float LidWidth = 1800, LidHeight = 760, LidEdge = 0.24f, LidsOpen = 760;

    public SceneObject Layout() => new("Prologue", Place.Fill)
    {
        this,
        new SceneObject("Picture", Place.Center(PictureWidth, PictureHeight))
        {
            new Image { TakesPointer = false }.As(out imageBg),
            // It comes closer so slowly that it only seems to breathe.
            new ClipPlayer { new Clip("Breathe") { Wrap = Wrap.ThereAndBack }.Scale((0, 1), (24, 1.05f)) },
            air.Values,
        }.SwitchedOff(),
        new SceneObject("Portrait", Place.Fill) { UIDialogue.Figure(Place.Bottom(0, 0).Offset(0, 200), facesRight: true).As(out skeletonPortrait) }.ShownBy(out togglePortrait),
        new SceneObject("LetterBox", Place.Fill)
        {
            new ClipPlayer { new Clip("Close").Ease(Ease.OutQuad).Child("Top").Position((0, 0, BarHeight), (0.4f, 0, 0)).Child("Bottom").Position((0, 0, -BarHeight), (0.4f, 0, 0)) },
            new SceneObject("Top", Place.TopStrip(BarHeight)) { new Image { Tint = Look.Ink, TakesPointer = false } },
            new SceneObject("Bottom", Place.BottomStrip(BarHeight)) { new Image { Tint = Look.Ink, TakesPointer = false } },
        }.ShownBy(out toggleLetterBox),
        Look.Element(Place.Fill, out uiDialogue).SwitchedOff(),
        Fader().ShownBy(out toggleScreenFader),
    };

    /// <summary>Dark at first. It says by "FadeIn" and "FadeOut" what the picture does, and stays as it then is; "WakeUp" opens the player's eyes.</summary>
    SceneObject Fader() => new("ScreenFader", Place.Fill)
    {
        new Animator
        {
            new AnimatorState("Dark", Fade("Dark", (0, 1))),
            new AnimatorState("Light", Fade("FadeIn", (0, 1), (0.7f, 0))),
            new AnimatorState("Darker", Fade("FadeOut", (0, 0), (0.7f, 1))),
            new AnimatorState("Awake", Blink()),
            StateChange.To("Light").On("FadeIn"),
            StateChange.To("Darker").On("FadeOut"),
            StateChange.To("Awake").On("WakeUp"),
        }.As(out animatorScreenFader),
        new SceneObject("Night", Place.Fill) { new Image { Tint = Look.Ink, TakesPointer = false } },
        Eyelid("Upper", 1),
        Eyelid("Lower", -1),
    };

    static Clip Fade(string name, params ReadOnlySpan<ClipKey> keys) => Lids(new Clip(name).Child("Night").Alpha(keys), (0, LidsOpen));

    /// <summary>Once is not enough after such a dream.</summary>
    static Clip Blink() => Lids(new Clip("WakeUp").Child("Night").Alpha((0, 0)), (0, 0), (0.5f, 0.3f * LidsOpen), (0.8f, 0), (1.1f, 0), (1.7f, LidsOpen));

    /// <param name="keys">Times, and how far the eyelids are from each other.</param>
    static Clip Lids(Clip clip, params ReadOnlySpan<(float Time, float Open)> keys)
    {
        var (upper, lower) = (new ClipKey[keys.Length], new ClipKey[keys.Length]);
        for (var i = 0; i < keys.Length; i++) (upper[i], lower[i]) = ((keys[i].Time, 0, keys[i].Open), (keys[i].Time, 0, -keys[i].Open));
        return clip.Child("Upper").Position(upper).Child("Lower").Position(lower);
    }

    /// <param name="side">1 above, -1 below.</param>
    static SceneObject Eyelid(string name, int side)
    {
        var lid = new SceneObject(name, Place.Center(LidWidth, LidHeight).Around(0.5f, LidEdge)) { new Image { Sprite = Look.Art("Prologue_Eyelid"), TakesPointer = false } };
        lid.Transform.LocalScale = new Vector3(1, side, 1);
        return lid;
    }
}
