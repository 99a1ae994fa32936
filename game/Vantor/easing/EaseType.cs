/// <summary>The named shapes of a motion. Their numbers are part of stored content.</summary>
public enum EaseType
{
    Linear,
    InQuad, OutQuad, InOutQuad,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InCubic, OutCubic, InOutCubic,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InSine, OutSine, InOutSine,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
    InBack, OutBack, InOutBack,
}
