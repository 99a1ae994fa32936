namespace Vantor;

/// <summary>Fades a sprite in whenever its object is shown, or lets it pulse.</summary>
public class SpriteFader : Component
{
    public bool isLoop;
    /// <summary>Of a pulse.</summary>
    public float startDelay;
    /// <summary>Of one way.</summary>
    public float fadeTime = 1;
    public float startAlpha;
    public float endAlpha = 1;
    /// <summary>That of its own object unless set.</summary>
    public SpriteRenderer render;

    protected override void WhenCreated() => render ??= Get<SpriteRenderer>();

    protected override void WhenEnabled()
    {
        render.KillTweens(complete: true);
        render.SetAlpha(startAlpha);
        var fade = render.FadeTo(endAlpha, fadeTime);
        if (isLoop) fade.Ease(Engine.Ease.InOutSine).ThereAndBack().Forever().Delay(startDelay);
    }

    protected override void WhenDisabled() => render.KillTweens(complete: true);
}
