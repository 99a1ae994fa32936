/*
 * Carries the outcome of a service operation as a status with either an answer or an error. The
 * static Success and Fail methods build it, and GetValue picks the side that the status points to.
 * The implicit conversions pick a side without looking at the status, so check IsSuccessful first.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KOL.Base;

public enum ResultStatus
{
    NotSet = 0,
    Ok = 1,
    BadRequest = 2,
    NotFound = 3,
    Unauthorized = 4,
    Forbidden = 5,
}

public interface IResult
{
    bool IsSuccessful { get; }
    ResultStatus Status { get; }
    object GetValue();
}

/// <summary>What an operation of a service ends with: its answer or the reason why there is none. Only one of the two travels.</summary>
[DataContract]
public class Result<TSuccess> : IResult
{
    [DataMember(Order = 1)] public ResultStatus Status { get; set; }
    [DataMember(Order = 2)] public TSuccess OkVal { get; set; }
    public ServerErrorResponse FailVal { get; set; }

    public bool IsSuccessful => Status == ResultStatus.Ok;

    public Result() { }

    /// <summary>
    /// Leaves the status at NotSet, so IsSuccessful is false even when a value is given.
    /// </summary>
    public Result(TSuccess value, ServerErrorResponse fail) : this(ResultStatus.NotSet, value, fail) { }

    public Result(ResultStatus status, TSuccess value, ServerErrorResponse fail) => (Status, OkVal, FailVal) = (status, value, fail);

    public Result(ResultStatus status, ServerErrorResponse fail) : this(status, default, fail) { }

    public Result(ResultStatus status) => Status = status;

    public object GetValue() => IsSuccessful ? OkVal : FailVal;

    public string GetJsonString() => JsonConvert.SerializeObject(GetValue(), Formatting.Indented);

    public void PrintConsole()
    {
        Console.WriteLine(typeof(TSuccess).Name + new string('-', 31));
        Console.WriteLine(GetJsonString());
        Console.WriteLine(new string('-', 36));
    }

    public static Result<TSuccess> Fail(ErrorCode error, SubErrorCode subError, string detail) =>
        new(StatusOf(error), new ServerErrorResponse { ErrorCode = error, SubErrorCode = subError, Detail = detail });

    /// <summary>
    /// Hands a failure on under another answer type. The status is copied as it is, so pass only
    /// failed results: an Ok one would stay Ok but lose its answer.
    /// </summary>
    public static Result<TSuccess> Fail<TOld>(Result<TOld> oldResult) => new(oldResult.Status, oldResult.FailVal);

    public static Result<TSuccess> Success(TSuccess value) => new(ResultStatus.Ok, value, null);

    /// <summary>
    /// OkVal keeps its default here, which is null for response records.
    /// </summary>
    public static Result<TSuccess> Success() => new(ResultStatus.Ok);

    /// <summary>
    /// Gives the default value, not an exception, when the result is a failure.
    /// </summary>
    public static implicit operator TSuccess(Result<TSuccess> result) => result.OkVal;
    public static implicit operator ServerErrorResponse(Result<TSuccess> result) => result.FailVal;

    /// <summary>
    /// Codes without a status of their own become BadRequest, so a failure built from an error code
    /// never ends up as Ok or NotSet.
    /// </summary>
    static ResultStatus StatusOf(ErrorCode error) => error switch
    {
        ErrorCode.INVALID_AUTH => ResultStatus.Unauthorized,
        ErrorCode.FORBIDDEN => ResultStatus.Forbidden,
        ErrorCode.NOT_FOUND => ResultStatus.NotFound,
        _ => ResultStatus.BadRequest,
    };
}

/// <summary>
/// Lets the compiler infer the answer type from the value given to Success. Fail has no such value,
/// so its type must be written out.
/// </summary>
public static class Result
{
    public static Result<TSuccess> Success<TSuccess>(TSuccess value) => Result<TSuccess>.Success(value);

    public static Result<TSuccess> Fail<TSuccess>(ErrorCode error, SubErrorCode subError, string detail) => Result<TSuccess>.Fail(error, subError, detail);
}
