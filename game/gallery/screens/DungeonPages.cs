/*
 * Shows the popups around dungeons: stages, opening, guide, automatic battles and the panel over a
 * running battle. Most pages only hand a fixed or named dungeon to their popup. DungeonInfoPage
 * opens no popup but lays out a panel itself and has to release it. The series pages share a
 * Prepare that puts a running series into Logic.MultiBattle, where their popups can find it
 * without a param.
 */
using KOL.Vantor.Table;

namespace Gallery;

/// <summary>Of the dungeon that is named.</summary>
public class DungeonStagePage : PopupPage<UIDungeonStagePopup>
{
    public override bool Knows(string thing) => Table.Dungeon.Get(thing) is not null;

    protected override object Param => new UIDungeonStagePopupParam(Thing ?? DungeonKey.Dungeon_001);

    protected override void Prepare()
    {
        // Clears the first three levels with 49, 58 and 67 as the last number. This is done for
        // Dungeon_001 only, even when Thing names another dungeon.
        for (var level = 1; level <= 3; level++) User.Dungeon.OnClearDungeon(DungeonKey.Dungeon_001, level, 40 + level * 9);
    }
}

public class DungeonForceOpenPage : PopupPage<UIDungeonForceOpenPopup>
{
    protected override object Param => new UIDungeonForceOpenPopupParam(Table.Dungeon.GetData(DungeonKey.Dungeon_006));
}

public class DungeonGuidePage : PopupPage<UIDungeonGuidePopup>
{
    protected override object Param => new UIDungeonGuidePopupParam(DungeonType.RunestoneA);
}

public class DungeonAutoSettingPage : PopupPage<UIDungeonAutoSettingPopup>
{
    protected override object Param => new UIDungeonAutoSettingPopupParam(new Price(CurrencyKey.Currency_Energy, 10), null);
}

public class DungeonInfoPage : GalleryPage
{
    UIDungeonInfo info;

    public override string Hint => "What stands over a battle in a dungeon that has a panel of its own.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // The panel is assigned inside the argument, so info is set before its layout is made. Its
        // start calls follow only when the layout stands on the canvas.
        GameParts.Prepare(stage, canvas, (info = new Pond()).Layout());
        info.InitializeBase();
        info.OnBattleStart();
    }

    /// <summary>
    /// Does nothing when no panel has been made yet.
    /// </summary>
    public override void Close() => info?.Release();

    class Pond : UIDungeonInfo
    {
        public override string GetDungeonNameText() => Localize.Get(Table.Dungeon.GetData(DungeonKey.Dungeon_001).name);
    }
}

public class BattleMultiBattleSettingPage : PopupPage<UIBattleMultiBattleSettingPopup>
{
    protected override object Param => new UIBattleMultiBattleSettingPopupParam(Table.DungeonStage.GetData(DungeonKey.Dungeon_001, 1), null);
}

/// <summary>A series that is nearly over.</summary>
public abstract class SeriesPage<T> : PopupPage<T> where T : BaseUIPopup
{
    protected override void Prepare()
    {
        var team = User.Creature.CreatureDatas.Values.Take(5).ToList();
        // BeginMultiBattle keeps a series that already runs, so without this a second visit would
        // add its attempts and rewards to the old one.
        Logic.MultiBattle.EndMultiBattle();
        Logic.MultiBattle.BeginMultiBattle(Table.DungeonStage.GetData(DungeonKey.Dungeon_001, 1), team, false, true, true, false, 10);
        var series = Logic.MultiBattle.GetMultiBattle();
        // Nine attempts of the ten asked for above leave one to go.
        for (var i = 0; i < 9; i++) series.AddAttempt();
        series.AddRewards([RewardData.Create(ItemKey.Item_Gold, 2400), RewardData.Create("Item_Crystal_Lo_000", 12), RewardData.Create(ItemKey.Item_DrinkChest, 3)]);
        foreach (var creature in team) series.AddXp(creature.Guid, 540);
        // Only the series is told of the higher level, for example 20 becomes 37; the creature's
        // own level is not set here. Two of a full team of five stay as they are, so both cases
        // can be seen.
        foreach (var creature in team.Take(3)) series.UpdateCreatureLevel(creature.Guid, creature.Level.Level + 17);
    }
}

public class BattleMultiBattleProgressPage : SeriesPage<UIBattleMultiBattleProgressPopup>;

public class BattleMultiBattleCompletePage : SeriesPage<UIBattleMultiBattleCompletePopup>;
