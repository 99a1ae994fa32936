/// <summary>Where on a creature an artifact is worn.</summary>
[Flags]
public enum ArtifactPartType
{
    None = 0,
    Triangle = 1,
    Heart = 2,
    Hexagon = 4,
    Diamond = 8,
    Waterdrop = 16,
    Oval = 32,
    Star = 64,
    Moon = 128,
    Sun = 256,
    RuneStone = Triangle | Heart | Hexagon | Diamond | Waterdrop | Oval,
    CrestStone = Star | Moon | Sun,
    All = RuneStone | CrestStone,
}
