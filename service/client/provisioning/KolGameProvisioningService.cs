using KOL.GameProvisioning;

namespace qo.Service.GameProvisioning;

/// <summary>Asks how the title is configured.</summary>
public class KolGameProvisioningService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    public KolEnvironments Environments { get; } = new();

    public override string GetServiceName() => "GameProvisioning";

    /// <summary>What it brings stands in <see cref="KolGameProvisioning.Data"/>, which otherwise stays as it was.</summary>
    public async Task<bool> GetAllData()
    {
        Log.L("[API(GameProvisioning)]GetAllData");
        try
        {
            return await InvokeApiWithProgressAsync<GetAllDataResponse>(new GetAllDataRequest(), "GetAllData",
                response => KolGameProvisioning.Initialize(KolGameProvisioningData.CreateFromApiResponse(response))) is not null;
        }
        catch (ArgumentException error)
        {
            // What a title must have is missing, or there twice.
            Log.EX(error);
            return false;
        }
    }
}
