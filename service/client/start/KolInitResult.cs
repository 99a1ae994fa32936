/*
 * Tells how a start ended and how far it came; a new KolInitResult already means Success, as that
 * code is 0, so only failures set one.
 */
namespace qo;

public class KolInitResult
{
    public KolInitResultCode Code { get; set; }
    public string Message { get; set; }
}

public enum KolInitResultCode
{
    Success = 0,
    InvalidParameter = 1,
    GateWayNotAvailable = 2,
    ServerTemporaryNotResponding = 3,
    ServerMaintanenceTime = 4,
    AppUpdateNeeded = 5,
}

/// <summary>How far the start is.</summary>
public enum KolInitProgress
{
    /// <summary>
    /// The value before any step. A whole start then only rises: 1, 10, 11, 20, 40, 70, 80, 90,
    /// 100.
    /// </summary>
    StartInitialize = 0,
    CheckNetworkConnection = 1,
    ReceiveDataForGateway = 10,
    CheckGateway = 11,
    ReceiveAllDataFromGameProvisioning = 20,
    ReceiveAllDataFromStroage = 21,
    ReceiveDataFromGameProvisioningAccount = 22,
    ReceiveDataFromGameProvisioningConfig = 23,
    ReceiveDataTableFromServer = 40,
    ReceiveResourcesFromServer = 70,
    LocalDataLoad = 80,
    TimeInitialize = 90,
    EndInitialize = 100,
}
