// Growing, fighting and quests.
public partial class LogEventListener
{
    /// <summary>
    /// Compared with User.Stage.FieldLevel in OnFieldClear; clearing this field while still
    /// undecided marks the player as a possible bot.
    /// </summary>
    const int FieldThatBotsReach = 2;

    static void OnAccountLevelUp()
    {
        USER_PROPERTY.TAMER_LEVEL();
        LOG.FTUES.Send(LOG.FIRST.TAMER_LEVELUP);
        LOG.TAMER_LEVEL_UP(User.Account.Level);
    }

    /// <summary>Fields that were cleared before don't count. Whoever comes this far without ever steering is perhaps no human.</summary>
    static void OnFieldClear()
    {
        // With a highest level of 5, clearing field 4 ends here, while 5 goes on.
        if (User.Stage.FieldLevel < User.Stage.StageLevelHighest) return;
        USER_PROPERTY.FIELD_CLEAR_MAX_LEVEL();
        LOG.FTUES.Send(LOG.FIRST.FIELD_CLEAR);
        // Undecided is the only state that can change here, so a verdict once stored is neither
        // sent nor written again.
        if (User.Stage.FieldLevel != FieldThatBotsReach || LogPrefs.isPossibleBotType != Undecided) return;
        USER_PROPERTY.IS_POSSIBLE_BOT("YES");
        LogPrefs.isPossibleBotType.Value = Bot;
    }

    static void OnStartBattle(LOG.BATTLE.DATA battle)
    {
        var (type, speed) = (battle.TYPE.ToString(), LOG.STRING(battle.SPEED_MULTIPLIER));
        LOG.BATTLE_START(battle.CAT, type, battle.DTL, battle.PARTY, battle.IS_MULTI_BATTLE, battle.IS_SUPER_BATTLE, battle.IS_AUTO, speed);
        // The mode decides only about the first steps and the field achievement. Battles of other
        // modes have BATTLE_START above and the checks on multi, super, auto and speed below.
        if (battle.modeData.ModeType == ModeType.Campaign)
        {
            LOG.FTUES.Send(LOG.FIRST.FIELD_BATTLE_START);
            LOG.ACHIEVEMENT_FIELD("FieldStage", type, battle.DTL);
        }
        else if (battle.modeData.ModeType == ModeType.Dungeon)
        {
            LOG.FTUES.Send(LOG.FIRST.DUNGEON_BATTLE_START);
        }
        if (battle.IS_MULTI_BATTLE) LOG.FTUES.Send(LOG.FIRST.MULTI_BATTLE_ON);
        if (battle.IS_SUPER_BATTLE) LOG.FTUES.Send(LOG.FIRST.SUPER_BATTLE_ON);
        if (battle.IS_AUTO) LOG.FTUES.Send(LOG.FIRST.AUTO_BATTLE_ON);
        // Whatever is above 1 counts, so a multiplier of 3 sends this step just as 2 does.
        if (battle.SPEED_MULTIPLIER > 1) LOG.FTUES.Send(LOG.FIRST.X2_SPD_BATTLE_ON);
    }

    static void OnBattleEnd(LOG.BATTLE.DATA battle)
    {
        var (type, speed) = (battle.TYPE.ToString(), LOG.STRING(battle.SPEED_MULTIPLIER));
        LOG.BATTLE_END(battle.CAT, type, battle.DTL, battle.PARTY, battle.IS_MULTI_BATTLE, battle.IS_SUPER_BATTLE, battle.IS_AUTO, speed);
        if (battle.modeData.ModeType == ModeType.Campaign)
        {
            // Unlike at the start of a battle, the type and detail go along with the first step
            // here. At the end TYPE can hold the outcome, as the check for LOSE below shows.
            LOG.FTUES.Send(LOG.FIRST.FIELD_BATTLE_END, type, battle.DTL);
            LOG.ACHIEVEMENT_FIELD("FieldStage", type, battle.DTL);
        }
        else if (battle.modeData.ModeType == ModeType.Dungeon)
        {
            LOG.FTUES.Send(LOG.FIRST.DUNGEON_BATTLE_END, type, battle.DTL);
        }
        // Only a lost battle raises the count, and only after BATTLE_END has been logged. It
        // applies to every mode.
        if (battle.TYPE == LOG.BATTLE_DATA_TYPE.LOSE) User.Account.Statistics.failBattles++;
        // Both are refreshed after every battle, whatever its mode and outcome.
        USER_PROPERTY.CRY_DUN_MAX_LV();
        USER_PROPERTY.RUNE_DUN_MAX_LV();
    }

    static void OnClaimQuest(QuestData quest)
    {
        var kind = quest.TableQuestData.kind;
        // A mission passes null for its kind. Everything else, challenges included, is sent as
        // QUEST_CLAIM with the kind as text.
        if (QuestUtil.IsMission(kind)) LOG.FTUES.Send(LOG.FIRST.MISSION_CLAIM, null, quest.Key);
        else LOG.FTUES.Send(LOG.FIRST.QUEST_CLAIM, kind.ToString(), quest.Key);

        // The first match wins. A kind that is none of the three logs no achievement, though its
        // first step has been sent and the mission step below is still refreshed.
        if (QuestUtil.IsQuest(kind)) LOG.ACHIEVEMENT_QUEST(kind.ToString(), quest.Key);
        else if (QuestUtil.IsChallenge(kind)) LOG.ACHIEVEMENT_CHALLENGE(kind.ToString(), quest.Key);
        else if (QuestUtil.IsMission(kind)) LOG.ACHIEVEMENT_MISSION(kind.ToString(), "END", quest.Key);
        USER_PROPERTY.MISSION_CLEAR_STEP();
    }

    static void OnCreatureGrowth(LOG_CREATURE_GROWTH_TYPE type, string key, int result)
    {
        // Logged before the switch, so a type without an arm there throws only after this event
        // has gone out. A new way of growing needs an arm of its own.
        LOG.CREATURE_GROWTH(type.ToString(), key, result, Table.Creature.GetData(key).rarity.ToString());
        LOG.FTUES.Send(type switch
        {
            LOG_CREATURE_GROWTH_TYPE.CreatureLevelUp => LOG.FIRST.CREATURE_LEVEL_UP,
            LOG_CREATURE_GROWTH_TYPE.CreatureRankUp => LOG.FIRST.CREATURE_RANK_UP,
            LOG_CREATURE_GROWTH_TYPE.CreatureAscend => LOG.FIRST.CREATURE_ASCEND,
            LOG_CREATURE_GROWTH_TYPE.CreatureEvolution => LOG.FIRST.CREATURE_EVOLUTION,
            LOG_CREATURE_GROWTH_TYPE.CreatureSkillUp => LOG.FIRST.CREATURE_SKILLUP,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "Creatures don't grow this way."),
        });
    }
}
