/*
 * Drives the arena through the same popups and states as a player, from a new game with two
 * creatures in the campaign team. Tests either write user records to the store and pick an
 * opponent from the popup, or go straight into battle with Fight. Loading and transitions take
 * frames, so PlayUntil has to run the loop before anything is checked. Dispose releases the game
 * manager before the base class clears up.
 */
using KOL.Vantor.Table;
using Newtonsoft.Json.Linq;
using Vantor;

namespace Tests;

/// <summary>Two strong creatures that have a place on the fields and none in the arena, from the lobby on.</summary>
public class ArenaTests : WorldTests
{
    public ArenaTests() => NewGame.StartWithTeam(ModeType.Campaign, null, "Creature_10006", "Creature_10019");

    public override void Dispose()
    {
        // The battle still listens.
        GameManager.Instance?.Release();
        base.Dispose();
    }

    static void Write(string id, JToken record) => FirebaseManager.Instance.Default.Store.Write("users/" + id, record);

    /// <summary>
    /// Skips the list of opponents. Given the player's own data, it sets the team against itself.
    /// </summary>
    static void Fight(User opponent)
    {
        GameManager.Instance.Transition(new BattleState(new GameArenaBattleStateParameter(new Dictionary<Team, User> { [Team.Player1] = DataManager.UserData, [Team.Player2] = opponent })));
        NewGame.PlayUntil(static () => GameMode.InProgress);
    }

    static UIPvPUserElement[] Shown(UIPvPUserPopup arena) => [.. arena.uiElements.Where(static element => element.SceneObject.Active)];

    [Fact]
    public void WhoeverCanBeReadIsFoughtWithTheTeamOfTheFieldsAndNothingIsWon()
    {
        // The records differ in how they hold a save: compressed under userData, as plain JSON
        // under userData, compressed in place of the whole record, and then three whose userData
        // holds no user. Only the first two may be offered, and the others must not stop the list
        // from loading.
        var save = CompressUtility.Compress(DataManager.UserData.ToJson());
        Write("0 backup", new JObject { ["userData"] = save });
        Write("1 plain", new JObject { ["userData"] = DataManager.UserData.ToJson() });
        Write("2 upload", save);
        Write("3 junk", new JObject { ["userData"] = "junk" });
        Write("4 nobody", new JObject { ["userData"] = "{}" });
        Write("5 number", new JObject { ["userData"] = 5 });
        UIPopupManager.Instance.OpenPopup<UIPvPUserPopup>();
        var arena = UIPopupManager.Instance.GetPopup<UIPvPUserPopup>();
        NewGame.PlayUntil(() => !arena.goLoading.Active);
        // The ids written above contain a space, which sets them apart from any other users in the
        // list.
        Assert.Equal(["0 backup", "1 plain"], Shown(arena).Select(static element => element.Data.userId).Where(static id => id.Contains(' ')));

        var before = DataManager.UserData.UserCurrency.GetValue(CurrencyKey.Currency_Gold);
        // Somebody with the very same creatures.
        Shown(arena)[0].OnSelectClick();
        NewGame.PlayUntil(static () => GameMode.InProgress);
        var mode = Assert.IsType<ModeArena>(GameMode.Current);
        // The opponent is a copy of the player's own save, so its guids lead to the player's
        // creature data too. Both teams must therefore have the same final health, to within 1.
        foreach (var team in new[] { Team.Player1, Team.Player2 })
            Assert.All(UnitManager.Instance.FindUnits(team), static creature =>
                Assert.Equal(CreatureUtility.GetFinalStat(User.Creature.GetCreatureData(creature.Guid), StatType.HealthPoint), creature.StatSystem.HealthPoint, 1f));
        Assert.Equal((2, 2), (UnitManager.Instance.FindUnits(Team.Player1).Count, UnitManager.Instance.FindUnits(Team.Player2).Count));

        mode.Defeat(Team.Player2);
        NewGame.PlayUntil(static () => GameManager.Instance.GetState<FieldState>() is not null);
        // The gold is as before, and the popup that the fight began from doesn't open again.
        Assert.Equal((before, false), (User.Currency.GetValue(CurrencyKey.Currency_Gold), UIPopupManager.Instance.IsOpen<UIPvPUserPopup>()));
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void WhoFallsTogetherWithTheLastOpponentHasWon()
    {
        Fight(DataManager.UserData);
        // The player's team dies first and no frame runs in between, so the mode finds both sides
        // dead at once and has to count that as a win.
        foreach (var team in new[] { Team.Player1, Team.Player2 })
            foreach (var creature in UnitManager.Instance.FindUnits(team)) creature.Die(creature, default);
        // The arena tells its result in a toast, so the test waits for one and reads the text
        // there.
        NewGame.PlayUntil(static () => World.FindAll<UIToastMessage>().Count > 0);
        Assert.Equal(Localize.Get(LocalizeKey.Localize_Common_BattleResult_Win), World.FindAll<UIToastMessage>()[0].textMessage.text);
    }

    /// <summary>It would wait in the widgets of the last match for the next one.</summary>
    [Fact]
    public void TheArenaShowsNoCutIn()
    {
        // A field battle comes first because its HUD holds the panel that the arena must leave
        // alone.
        NewGame.Fight("FieldObject_010102");
        var panel = World.Find<UIBattleHUD>().uiBattleCommonView.uiBattleSkillActivationSequence;
        Fight(DataManager.UserData);
        var caster = UnitManager.Instance.FindUnits(Team.Player1)[0];
        // Sends the event by hand, so the test doesn't depend on when a creature uses a skill.
        EventManager.Game.Send(EventName.Battle.ShowSkillActivation, caster, caster.SkillSystem.Skills.Values.First()[0]);
        Assert.Null(panel.Creature);
    }

    [Fact]
    public void WhoHasNoTeamIsToldSoInsteadOfLosing()
    {
        Write("0 backup", new JObject { ["userData"] = DataManager.UserData.ToJson() });
        // The arena fights with the campaign team, so emptying that leaves nobody to send. The
        // opponent's record was written before and still has its team.
        var team = User.Formation.Get(ModeType.Campaign, null);
        foreach (var slot in team.GetSlots()) team.Remove(slot.slotIndex);
        UIPopupManager.Instance.OpenPopup<UIPvPUserPopup>();
        var arena = UIPopupManager.Instance.GetPopup<UIPvPUserPopup>();
        NewGame.PlayUntil(() => !arena.goLoading.Active);
        Shown(arena)[0].OnSelectClick();
        // Long enough for a battle to show up if one had been started after all.
        Loop.Run(0.2f);
        Assert.Null(GameMode.Current);
        Assert.True(UIPopupManager.Instance.IsOpen<UIPvPUserPopup>());
        Assert.Single(World.FindAll<UIToastMessage>());
    }

    [Fact]
    public void ANewNameIsSeenAtOnce()
    {
        UIPopupManager.Instance.OpenPopup<UINicknamePopup>();
        Loop.RunFrame();
        Input.Type("Wanda");
        Input.PressKey(Key.Enter);
        Loop.RunFrame();
        Assert.All(World.FindAll<UITamerInfo>(), static info => Assert.Equal("Wanda", info.textNickname.text));
        // Assert.All passes on an empty list, so there has to be at least one such element for the
        // check above to mean anything.
        Assert.NotEmpty(World.FindAll<UITamerInfo>());
    }
}
