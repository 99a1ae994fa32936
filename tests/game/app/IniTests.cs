/*
 * Checks the settings of a player without any preferences, and how rewards are marked as known.
 */
namespace Tests;

public class IniTests
{
    [Fact]
    public void AFreshPlayerHasSoundButNoPrologueBehindThem()
    {
        Preferences.DeleteAll();
        Assert.True(Ini.IsMusicOn && Ini.IsSoundOn && Ini.IsVibrationOn && Ini.IsSkillActivationFxOn);
        Assert.False(Ini.HasPrologueFinished || Ini.IsAutoBattleOn || Ini.IsControlGuideCleared || Ini.IsInstantUpgrade);
        // The version stays at this word until Initialize records the one now running.
        Assert.Equal("notset", Ini.InitialVersion);
        Ini.Initialize();
        Assert.Equal(Device.Version, Ini.InitialFullVersion);
    }

    [Fact]
    public void ARewardIsKnownByItsKeyWhateverItWasSetTo()
    {
        Preferences.DeleteAll();
        Ini.SetNewGacha("Egg", false);
        Ini.NewGachas["Other"] = true;
        // SetNewGacha makes a key known even with false, while an entry put straight into
        // NewGachas does not count.
        Assert.True(Ini.GetNewGacha("Egg"));
        Assert.False(Ini.GetNewGacha("Other"));
    }
}
