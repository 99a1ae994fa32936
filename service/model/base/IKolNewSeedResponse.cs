namespace KOL.Base;

/// <summary>Answers that tell from which seed commands draw their random numbers next.</summary>
public interface IKolNewSeedResponse
{
    long NewSeed { get; set; }
}
