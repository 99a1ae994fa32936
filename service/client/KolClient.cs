using qo.Service;
using qo.Service.GameProvisioning;
using qo.Service.GameRule;

namespace qo;

/// <summary>Where every part of the platform finds the others. A game registers its facade here before anything else is made.</summary>
public interface KolClient
{
    static KolClient Instance { get; set; }

    static void SetInstance(KolClient ins) => Instance = ins;

    KolAccount GetAccount();
    KolGameProvisioningService GetGameProvisioningService();
    KolGameRuleService GetGameRuleService();
    KGameServiceSetting GetSettings();
    KolClientServiceConfig GetClientServiceConfig();
    /// <summary>The queue looks after its requests at a fixed pace from now on.</summary>
    void SetUnitTestMode();
    bool IsUnitTestMode();
}
