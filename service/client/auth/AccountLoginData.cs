/*
 * Keeps the provider and its tokens as a LocalSave that asks for encryption; the properties that
 * only steer the saving stay out of the JSON.
 */
using Newtonsoft.Json;

namespace qo.Service.LocalSave;

/// <summary>What the next start signs in with.</summary>
public class AccountLoginData : LocalSave<AccountLoginData>
{
    public ServiceProviderEnum ServiceProvider { get; set; }
    public string ProviderAccessToken { get; set; }
    public string ProviderRefreshToken { get; set; }

    [JsonIgnore] public override string Version { get; set; }
    [JsonIgnore] public override bool UseDefaultSerializerSetting { get; set; } = true;
    [JsonIgnore] public override bool IsEncrypt => true;
}
