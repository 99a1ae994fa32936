namespace KOL.Base.Test;

/// <summary>A command: its class says what is done, its members with what.</summary>
public abstract class KolCommandInputParam
{
    public abstract KolCommandResult Execute(KolUserGameData data, KolCommandInputParam inputParam, KolCommandHelper helper,
        Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic, bool forceSimulation);
}

public abstract class KolCommandInputParam<U> : KolCommandInputParam where U : KolUserGameData;

public interface IKolCommandHandler<U, T> where U : KolUserGameData where T : KolCommandOutputParam
{
    CheckParamResult CheckParameter();
    /// <summary>What speaks against it, by code; null or nothing when it may go on.</summary>
    Dictionary<ushort, string> CheckCondition(U data);
    /// <summary>May put another object in the place of the data. Null means that it can't be done.</summary>
    T Handle(ref U data, KolCommandHelper helper);
}

/// <summary>For commands that do something else when they are forced against their conditions.</summary>
public interface IKolCommandSimulator<U, T> where U : KolUserGameData where T : KolCommandOutputParam
{
    T Handle_Simulate_Override(ref U data, Dictionary<ushort, string> conditionCheckResult, KolCommandHelper helper);
}

public abstract class KolCommandInputParam<U, T> : KolCommandInputParam<U>, IKolCommandHandler<U, T> where U : KolUserGameData where T : KolCommandOutputParam
{
    string refusal;

    public override KolCommandResult Execute(KolUserGameData data, KolCommandInputParam inputParam, KolCommandHelper helper,
        Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic, bool forceSimulation)
    {
        refusal = null;
        var own = (U)data;
        own.KolDataAccessMonitor.Inven.Reset();
        own.KolDataAccessMonitor.PlayData.Reset();
        try
        {
            return Run(own, helper, cachedHashDic, forceSimulation);
        }
        catch (Exception error)
        {
            var failure = Failure(KolCommandResultType.RuntimeError, null);
            failure.Error = error;
            return failure;
        }
    }

    public abstract CheckParamResult CheckParameter();
    public abstract Dictionary<ushort, string> CheckCondition(U data);
    public abstract T Handle(ref U data, KolCommandHelper helper);

    /// <summary>What a handler answers that couldn't do it. The arguments follow the message in the log: a place too many in it must not change what the command comes to.</summary>
    protected T Failed(string message, params object[] arguments)
    {
        refusal = string.Join(" ", [message, .. arguments ?? []]);
        return null;
    }

    KolCommandResult Run(U data, KolCommandHelper helper, Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic, bool forceSimulation)
    {
        var parameters = CheckParameter();
        if (!parameters.IsSuccess) return new KolCommandResult { ResultType = KolCommandResultType.BadParameter, Refusal = parameters.Message };
        var conditions = CheckCondition(data);
        var refused = conditions is { Count: > 0 };
        if (refused && !forceSimulation) return new KolCommandResult { ResultType = KolCommandResultType.ConditionCheckFailure, ConditionCheckResult = conditions, Refusal = string.Join(" ", conditions.Values) };

        var given = data;
        var output = refused && this is IKolCommandSimulator<U, T> simulator ? simulator.Handle_Simulate_Override(ref data, conditions, helper) : Handle(ref data, helper);
        if (refused && (output is not null || this is IKolCommandSimulator<U, T>))
            return new KolCommandResult { ResultType = KolCommandResultType.ConditionCheckFailure, ConditionCheckResult = conditions, OutputParam = output };
        if (output is null) return Failure(KolCommandResultType.InvalidOperation, conditions);
        if (data != given) data.Replace(given);
        if (data.KolDataAccessMonitor.Inven.InvenAccess.ContainsValue(KolDataAccessType.Delete)) CheckReferences(data);
        return new KolCommandResult { OutputParam = output, UpdatedValues = Changes(data, helper, cachedHashDic) };
    }

    /// <summary>Progress that refers to an item which is gone can't be written.</summary>
    static void CheckReferences(U data)
    {
        var monitor = data.KolDataAccessMonitor;
        try
        {
            // This look is not the command's.
            data.KolDataAccessMonitor = null;
            KolPlayDataJsonConvert.Serialize(data, data.Inventory, null);
        }
        finally
        {
            data.KolDataAccessMonitor = monitor;
        }
    }

    static KolCommandUpdatedValues Changes(U data, KolCommandHelper helper, Dictionary<KolDataType, Dictionary<string, string>> cachedHashDic) => new()
    {
        UpdatedData = data,
        GenerateCount = helper.Randomizer.GenerateCount,
        DataAccessHistory = new()
        {
            [KolDataType.playdata] = data.KolDataAccessMonitor.PlayData.GeneratePlayDataAccessHistory(),
            [KolDataType.inventory] = data.KolDataAccessMonitor.Inven.GenerateInvenAccessHistory(cachedHashDic),
        },
        ServiceCalls = helper.Services.serviceCallData,
    };

    KolCommandResult Failure(KolCommandResultType type, Dictionary<ushort, string> conditions) =>
        new() { ResultType = type, ConditionCheckResult = conditions, OutputParam = new KolCommandDefaultOutputParam(), Refusal = refusal };
}
