using Newtonsoft.Json;
using qo.Service.LocalSave;

namespace qo.Service;

/// <summary>Requests that the server hasn't confirmed, in the order in which they go out.</summary>
public class KolLocalApi : LocalSave<KolLocalApi>
{
    /// <summary>Whose they are.</summary>
    public string AccountId { get; set; }
    public List<KolApiRequestContext> RequestContexts { get; set; } = [];
    [JsonIgnore] public override bool UseDefaultSerializerSetting { get; set; } = true;
}

/// <summary>The player's blocks, with and without what the server hasn't confirmed.</summary>
public class KolLocalDataBlock : LocalSave<KolLocalDataBlock>
{
    public GameRuleData GameRuleData_org { get; set; }
    public GameRuleData GameRuleData_cached { get; set; }
    [JsonIgnore] public override bool UseDefaultSerializerSetting { get; set; } = true;
    [JsonIgnore] public override bool IsEncrypt => true;
}
