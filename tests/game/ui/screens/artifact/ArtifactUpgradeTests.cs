/*
 * Plays through the popup that upgrades an artifact, by single tries and by runs towards a target
 * level. The constructor gives the player one stone and plenty of gold; Open sets the stone's
 * level and shows the popup for it. Tests press the popup's buttons by calling their handlers, let
 * the animations pass with Loop.Run, and compare texts, gold and level. Ini.IsInstantUpgrade is
 * shared by the whole process, so it is remembered and put back.
 */
using KOL.Vantor.Table;

namespace Tests;

public class ArtifactUpgradeTests : LobbyWidgetTests
{
    const int Riches = 1_000_000;

    readonly ArtifactData stone;
    /// <summary>
    /// Read before the constructor body sets the flag to false; reading it later would lose the
    /// value that Dispose restores.
    /// </summary>
    readonly bool wasInstant = Ini.IsInstantUpgrade;

    public ArtifactUpgradeTests()
    {
        // Upgrades can fail, so the seed pins the luck of the tries.
        RandomSource.Global.Seed(3);
        stone = Logic.Artifact.CreateArtifact(ArtifactPartType.Heart, ArtifactSetType.HP, TribeType.None, Rarity.Rare, 0, 2).CreateMainOption().CreateSubOption();
        User.Artifact.Add(stone);
        User.Currency.SetValue(CurrencyKey.Currency_Gold, Riches);
        Ini.IsInstantUpgrade = false;
    }

    public override void Dispose()
    {
        Ini.IsInstantUpgrade = wasInstant;
        base.Dispose();
    }

    static int Gold => (int)User.Currency.GetValue(CurrencyKey.Currency_Gold);

    UIArtifactUpgradePopup Open(int level)
    {
        // The level has to be set first, because the popup is checked right after opening.
        stone.SetLevel(level);
        return Popups.OpenPopup<UIArtifactUpgradePopup>(new UIArtifactUpgradePopupParam(stone.Guid));
    }

    [Theory]
    [InlineData(0, "very good", "")]
    [InlineData(7, "very good", "One of its extras gets better.")]
    [InlineData(8, "fair", "")]
    [InlineData(11, "low", "It gains a new extra.")]
    [InlineData(15, "very low", "The last step: the main stat reaches its peak!\nIt gains a new extra.")]
    [InlineData(16, null, "")]
    public void ItSaysWhatToExpect(int level, string chance, string notice)
    {
        var popup = Open(level);
        // A notice tells of the step ahead: at level 7 it is what level 8 brings. At 16 there is
        // no further step, so the chance is hidden and the notice empty.
        Assert.Equal((chance is not null, notice), (popup.textUpgradeChance.SceneObject.Active, popup.textUpgradeNotice.text));
        if (chance is not null) Assert.Equal("Chance: " + chance, popup.textUpgradeChance.text);
    }

    /// <summary>A share is written as one there, too.</summary>
    [Fact]
    public void TheLastStepReachesTheHighestValue()
    {
        var rune = Logic.Artifact.CreateArtifact(ArtifactPartType.Diamond, ArtifactSetType.HP, TribeType.None, Rarity.Rare, 0, 2).CreateMainOption();
        while (rune.MainOption.TableOptionData.format != StatFormat.Percent) rune.CreateMainOption();
        // One step below the top level 16, so the next value shown must equal the maximum.
        User.Artifact.Add(rune.SetLevel(15));
        var popup = Popups.OpenPopup<UIArtifactUpgradePopup>(new UIArtifactUpgradePopupParam(rune.Guid));
        Assert.Equal("Max " + popup.textNextMainStat.text, popup.textMaxStat.text);
    }

    /// <summary>Nothing can be pressed meanwhile, and the stone then has what was shown.</summary>
    [Fact]
    public void OneTryCostsItsPriceAndGivesWhatWasShown()
    {
        var popup = Open(0);
        // Read before the press, since the popup moves on to the following step afterwards.
        var (price, next) = (int.Parse(popup.uiPriceUpgrade.textAmount.text), popup.textNextMainStat.text);
        popup.OnBtnUpgradeOnce();
        // Gold and level change within the press itself; the animation follows, with input and the
        // back key locked.
        Assert.Equal((Riches - price, 1, false, false), (Gold, stone.Level, popup.canvasGroup.TakesInput, popup.SupportsBackKey));

        Loop.Run(popup.GetDuration(true) + 0.1f);
        Assert.Equal((next, true, true), (popup.textCurMainStatValue.text, popup.canvasGroup.TakesInput, popup.SupportsBackKey));
    }

    /// <summary>Failures are paid, too.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARunEndsAtItsTargetAndSaysWhatItCost(bool isInstant)
    {
        Ini.IsInstantUpgrade = isInstant;
        var popup = Open(5);
        popup.OnBtnSequenceUpgrade();
        // From level 5 this option sets the target to 8.
        popup.artifactUpgradeOption.slots[2].OnClickOption();
        popup.OnBtnUpgrade();
        // An instant run is over when the handler returns, while an animated one must still be on
        // its way.
        Assert.Equal(isInstant, stone.Level == 8);
        // At most 60 * 0.5 = 30 seconds, so a run that hangs fails the test instead of blocking
        // it.
        for (var i = 0; i < 60 && !popup.canvasGroup.TakesInput; i++) Loop.Run(0.5f);
        Assert.Equal((8, false), (stone.Level, popup.artifactUpgradeOption.toggleGrading._Toggle));
        Assert.Contains($"{Riches - Gold} gold", Toasts);

        // The next run has a goal again, and it can't be the same.
        popup.artifactUpgradeOption.slots[2].OnClickOption();
        Assert.Equal(9, popup.GetUpgradeTargetLevel());
    }

    [Fact]
    public void ARunCanBeStoppedAndEndsWithTheGold()
    {
        var popup = Open(4);
        popup.OnBtnSequenceUpgrade();
        popup.artifactUpgradeOption.slots[^1].OnClickOption();
        popup.OnBtnUpgrade();
        popup.OnBtnCancelUpGrade();
        Loop.Run(2);
        Assert.True(popup.canvasGroup.TakesInput && popup.toggleCanRun._Toggle);
        // A try that was already under way may still count, hence 4 or 5.
        Assert.InRange(stone.Level, 4, 5);

        Ini.IsInstantUpgrade = true;
        // Enough for two tries at the present level. The run has to stop once the rest doesn't
        // cover another one.
        User.Currency.SetValue(CurrencyKey.Currency_Gold, stone.GetUpgradePrice().price * 2);
        popup.OnBtnUpgrade();
        Loop.Run(2);
        Assert.False(popup.toggleCanRun._Toggle);
        // The price is asked for again, as the level may have risen during the run.
        Assert.InRange(Gold, 0, stone.GetUpgradePrice().price - 1);
    }

    [Fact]
    public void AStoneThatIsGoneCanNotBeUpgraded()
    {
        User.Artifact.Remove(stone);
        // The guid no longer leads to a stone, so no popup may stay open.
        Open(0);
        Assert.False(Popups.IsAnyPopupOpening);
    }
}
