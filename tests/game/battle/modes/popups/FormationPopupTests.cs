/*
 * Drives the popup in which a team is put together, and compares the stored formation with what
 * the player did. Open gives the player some creatures and opens the popup for a campaign stage;
 * Card and Placed then find the elements to tap or drag, in the collection and on the five places.
 * Places writes the stored campaign team as one string, such as "32 33 . . .", where a dot is an
 * empty place. The popup and the helpers meet in User.Formation, so a change made by hand can be
 * read back there at once.
 */
using KOL.Vantor.Table;
using UI;

namespace Tests;

public class FormationPopupTests : LobbyWidgetTests
{
    /// <summary>
    /// The drags need a camera: Camera.Main turns the place of a figure into a place of the
    /// pointer.
    /// </summary>
    public FormationPopupTests() => SceneObject.Create("Camera", new Camera { Size = 3.6f });

    /// <summary>
    /// Looked up anew at each use, so that no test compares with a formation it fetched before the
    /// change.
    /// </summary>
    static FormationData Team => User.Formation.Get(ModeType.Campaign, null);

    /// <summary>The numbers of the creatures at the five places.</summary>
    static string Places => string.Join(" ", Enumerable.Range(0, 5).Select(static i => Team.SlotInfos.TryGetValue(i, out var slot) ? slot.unitInfo.key[^2..] : "."));

    /// <summary>
    /// The order of the keys decides who is owned: 3 gives 32, 33 and 34, and 7 adds 35, 23, 24 and
    /// 25. The tests name creatures by these last two digits. The callback may be left out.
    /// </summary>
    static UIBattleFormationPopup Open(int creatures, Action applied = null)
    {
        string[] keys = ["Creature_10032", "Creature_10033", "Creature_10034", "Creature_10035", "Creature_10023", "Creature_10024", "Creature_10025"];
        foreach (var key in keys.Take(creatures)) User.Creature.Add(key);
        var param = new UIBattleFormationPopupParam(Table.Npc.GetData("Npc_10009"), Table.Field.GetData(1), Table.FieldStage.GetData(1, 2));
        param.OnFormationApplied += () => applied?.Invoke();
        var popup = Popups.OpenPopup<UIBattleFormationPopup>(param);
        Loop.Run(0.5f);
        return popup;
    }

    /// <summary>
    /// The last two digits are enough, as no two of the keys in Open end alike.
    /// </summary>
    static UIFormationCreatureElement Card(UIBattleFormationPopup popup, string number) =>
        popup.collection.SceneObject.AllInChildren<UIFormationCreatureElement>().Find(card => card.Data.CreatureData.Key.EndsWith(number));

    static UIFormationDeployElement Placed(UIBattleFormationPopup popup, int place) => popup.uiFormation.uiP1SlotElements[place].uiDeployElement;

    [Fact]
    public void TapsAndDragsFillTheTeam()
    {
        var popup = Open(creatures: 7);
        foreach (var number in new[] { "32", "33", "34" }) Hand.Tap(Card(popup, number));
        Assert.Equal("32 33 34 . .", Places);
        Loop.Run(0.5f);

        // Place 4 is empty, so 32 simply moves there and leaves a gap at 0; the others don't close
        // up.
        Hand.Drag(Placed(popup, 0), popup.uiFormation.uiP1SlotElements[4]);
        // Its place is as it was, for whoever comes next.
        Assert.Same(popup.uiFormation.uiP1SlotElements[0].SceneObject, Placed(popup, 0).SceneObject.Parent);
        Assert.Equal(". 33 34 . 32", Places);
        // Place 1 is taken by 33, so the two change places: 32 goes from 4 to 1, and 33 from 1 to
        // 4.
        Hand.Drag(Placed(popup, 4), popup.uiFormation.uiP1SlotElements[1]);
        Assert.Equal(". 32 34 . 33", Places);
        // A slot knows its own index besides the key it is stored under. After the moves both have
        // to name the same places, here 1, 2 and 4.
        Assert.Equal(Team.SlotInfos.Keys.Order(), Team.SlotInfos.Values.Select(static slot => slot.slotIndex).Order());

        // Neither to the opponents nor into the void.
        Hand.Drag(Placed(popup, 1), popup.uiFormation.uiP2SlotElements[0]);
        Hand.Drag(Placed(popup, 1), popup.textStage);
        Assert.Equal(". 32 34 . 33", Places);

        Loop.Run(0.5f);
        // There are two ways to send a creature home: a tap on its figure takes 32 away, and a tap
        // on its card takes 34. 33 stays at place 4.
        Hand.Tap(Placed(popup, 1));
        Hand.Tap(Card(popup, "34"));
        Assert.Equal(". . . . 33", Places);
    }

    /// <summary>High above the ground it stands on, and with a neighbour in front of it.</summary>
    [Fact]
    public void ACreatureIsHeldByItsHead()
    {
        var popup = Open(creatures: 3);
        foreach (var number in new[] { "32", "33", "34" }) Hand.Tap(Card(popup, number));
        Loop.Run(0.5f);
        var skeleton = Placed(popup, 0).skeleton;
        // Aims 20 units below the top of the figure, in the skeleton's own coordinates, and goes
        // through the world to the screen. The drag after it starts from there, not from the
        // middle of the element.
        Input.MovePointer(Camera.Main.WorldToScreen(skeleton.Transform.LocalToWorld(new Vector3(skeleton.Figure.Center.X, skeleton.Figure.Top - 20, 0))));
        Hand.DragOnto(popup.uiFormation.uiP1SlotElements[4]);
        Assert.Equal(". 33 34 . 32", Places);
    }

    /// <summary>From then on it has a team of its own.</summary>
    [Fact]
    public void ADungeonBeginsWithTheTeamOfTheFields()
    {
        var field = Open(creatures: 2);
        foreach (var number in new[] { "32", "33" }) Hand.Tap(Card(field, number));
        var place = Table.Dungeon.Values[0];
        // The first popup has to go before the dungeon opens its own, and the team it leaves
        // behind is the one to be taken over.
        UIPopupManager.Instance.ClearPopup();
        var dungeon = Popups.OpenPopup<UIBattleFormationPopup>(new UIBattleFormationPopupParam(null, place, Table.DungeonStage.GetData(place.Key, 1)));
        Assert.Equal(2, dungeon.Param.FormationData.GetUsingCount());
        // Places reads the campaign team. If both modes shared one formation, this removal would
        // show up there as ". 33 . . .".
        dungeon.Param.FormationData.Remove(0);
        Assert.Equal("32 33 . . .", Places);
    }

    [Fact]
    public void ASixthCreatureStaysAtHome()
    {
        var popup = Open(creatures: 7);
        // Six taps for five places: 24 comes last and is turned away with a message, and its card
        // must not be marked as placed.
        foreach (var number in new[] { "32", "33", "34", "35", "23", "24" }) Hand.Tap(Card(popup, number));
        Assert.Equal("32 33 34 35 23", Places);
        Assert.Equal(Localize.Get(LocalizeKey.Localize_Toast_6), Toasts);
        Assert.False(Card(popup, "24").setterEquipped.toggler._Toggle);
        Assert.True(Card(popup, "23").setterEquipped.toggler._Toggle);
    }

    /// <summary>Who has more creatures than places taken is asked first; nobody goes alone.</summary>
    [Theory]
    [InlineData(3, 0, false, false)]
    [InlineData(3, 2, true, false)]
    [InlineData(2, 2, false, true)]
    [InlineData(7, 5, false, true)]
    public void TheBattleBeginsWithAWholeTeam(int owned, int placed, bool asks, bool begins)
    {
        // A team is whole when it has no free place or nobody is left to fill one. So 2 of 2
        // begins at once, as does 5 of 7, while 2 of 3 asks first. With 0 of 3 nothing happens: no
        // question and no start.
        var applied = 0;
        var popup = Open(owned, () => applied++);
        // Goes through the handler of the collection instead of a tap, as only the number of
        // placed creatures matters here.
        foreach (var creature in User.Creature.CachedCreatureDatas.Take(placed)) popup.collection.OnClickElement(creature);
        popup.OnStartClick();
        Assert.Equal((asks, begins), (Popups.IsOpen<UICommonPopup>(), applied == 1));
        if (!asks) return;
        Popups.GetPopup<UICommonPopup>().OnConfirmClick();
        // Confirming the question applies the team exactly once and closes the popup, just as a
        // whole team would have begun without it.
        Assert.Equal((1, false), (applied, Popups.IsOpen<UIBattleFormationPopup>()));
    }

    /// <summary>Creatures can grow, and change their stones, while the team stands there.</summary>
    [Fact]
    public void ThePowerOfATeamIsThatOfTheMoment()
    {
        var popup = Open(creatures: 2);
        var creature = User.Creature.CachedCreatureDatas[0];
        popup.collection.OnClickElement(creature);
        var power = popup.uiPlayerStatuses[0].textCp;
        var before = power.text;
        creature.RankUp.SetLevel(5);
        // The level was set directly on the data, so the test itself sends the event that tells
        // the popup of the growth.
        EventManager.UI.Send(EventName.Creature.OnGrowth);
        var grown = power.text;
        Assert.NotEqual(before, grown);

        // The second way to change: a stone is put on while the details lie over the formation.
        // The power is read only after they have closed, and compared with the grown value, so
        // that the rank can't pass for the stone.
        var details = Popups.OpenPopup<UICreatureInfoPopup>(new UICreatureInfoPopupParam(creature));
        var stone = Logic.Artifact.CreateArtifact(ArtifactPartType.Heart, ArtifactSetType.HP, TribeType.None, Rarity.Rare, 3, 2).CreateMainOption().CreateSubOption();
        User.Artifact.Add(stone);
        Logic.Artifact.Equip(creature, stone);
        details.OnClosePopup();
        Assert.NotEqual(grown, power.text);
    }
}
