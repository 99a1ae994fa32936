using Newtonsoft.Json.Linq;

/// <summary>All that is mended in a stored save before the game starts with it.</summary>
/// <remarks>
/// Saves come from other versions of the game, and some were damaged. What would make the game fail is taken out, and what lies
/// outside of the tables is brought inside. Whatever is lost by it is noticed and looked for in the copy: see <see cref="StoredSave"/>.
/// What the game has gained since, each part adds in its Start. Stones lie in many places and mend themselves: see ArtifactData.
/// </remarks>
static class SaveRepairs
{
    static readonly (Type Part, Action<BaseUser> Mend)[] parts =
    [
        Of<UserAccount>(static account => account.FitTables()),
        Of<UserCurrency>(static part => part.m_CurrencyDatas.RemoveLost(static currency => currency.Key, static currency => currency.Data)),
        Of<UserStage>(static stage => stage.FitTables()),
        Of<UserShop>(static part => part.m_Products.RemoveLost(static product => product.Key, static product => product.TableShopData is null ? null : product.TableShopOfferData)),
        Of<UserCreature>(static part => part.m_CreatureDatas.RemoveLost(static creature => creature.TableCreatureData)),
        Of<UserCreature>(static creatures => creatures.FitTables()),
        Of<UserCreatureIndex>(static part => part.m_Datas.RemoveLost(static page => page.Key, static page => page.TableCreatureData)),
        Of<UserCreatureIndex>(static part => part.m_Datas.ForEach(static page => page.FitTables())),
        Of<UserUnlock>(static part => part.m_UnlockDatas.RemoveLost(static content => content.Key, static content => content.Data)),
        Of<UserQuest>(static quests => quests.FitTables()),
        Of<UserGlobalStat>(static part => part.m_GlobalStatDatas.RemoveLost(static bonus => bonus.Data)),
        Of<UserMail>(static part => part._mails.RemoveLost(static mail => mail.Key, static mail => RewardData.IsNullOrEmpty(mail.rewardData) ? null : mail.TableMailData, mayRepeat: true)),
        Of<UserDungeon>(static part => part.m_DungeonDatas.RemoveLost(static dungeon => dungeon.Key, static dungeon => dungeon.Data)),
        Of<UserArtifact>(static part => part.artifacts.RemoveLost(static artifact => artifact.IsKnown ? artifact : null)),
        Of<UserArtifact>(static part => part.TakeGuids()),
        Of<UserField>(static field => field.FitTables()),
        Of<UserIdleReward>(static part => part.m_Productions.RemoveLost(static production => production.key, static production => Table.Item.GetData(production.key ?? ""))),
        Of<UserProgressReward>(static part => part.m_ProgressRewardDatas.RemoveLost(static reward => reward.Key, static reward => reward.Data)),
        Of<UserGacha>(static part => part.m_GachaDatas.RemoveLost(static gacha => gacha.Key, static gacha => gacha.TableGachaData)),
        Of<UserMarket>(static part => part.m_Slots.RemoveLost(static slot => slot.Key, static slot => Table.MarketSlot.GetData(slot.Key))),
        Of<UserBoost>(static part => part.m_BoostDatas.RemoveLost(static boost => boost.Key, static boost => boost.TableBoostData)),
    ];

    /// <summary>In the text, before it is read: where nothing stands the part keeps what a new one has, and no number is too large for the game.</summary>
    public static void Mend(JObject save)
    {
        foreach (var value in save.Descendants().OfType<JValue>().ToList())
            if (value.Type == JTokenType.Null) (value.Parent is JProperty member ? (JToken)member : value).Remove();
            else if (value.Type == JTokenType.Integer && (double)value is < int.MinValue or > int.MaxValue)
                value.Value = (double)value < 0 ? int.MinValue : int.MaxValue;
    }

    /// <summary>One part by itself.</summary>
    public static void Mend(BaseUser part)
    {
        foreach (var (type, mend) in parts)
            if (type == part.GetType()) mend(part);
    }

    /// <summary>Parts that name each other, which may come from the file and from the copy.</summary>
    public static void MendTies(User save) => save.UserArtifact.MatchWearers(save.UserCreature);

    static (Type, Action<BaseUser>) Of<T>(Action<T> mend) where T : BaseUser => (typeof(T), part => mend((T)part));
}
