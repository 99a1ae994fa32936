/// <summary>Who says a line.</summary>
public enum SpeakerType
{
    Player = 0,
    Opponent = 1,
}
