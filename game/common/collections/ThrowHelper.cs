/// <summary>The texts of a table's errors are the names of these members.</summary>
public enum ExceptionResource
{
    InvalidOperation_EnumFailedVersion,
    ArgumentOutOfRange_NeedNonNegNum,
    InvalidOperation_EnumOpCantHappen,
    Arg_ArrayPlusOffTooSmall,
    Argument_AddingDuplicate,
    Serialization_MissingKeys,
    Serialization_NullKey,
    Arg_RankMultiDimNotSupported,
    Arg_NonZeroLowerBound,
    Argument_InvalidArrayType,
    NotSupported_KeyCollectionSet,
    NotSupported_ValueCollectionSet,
}

public enum ExceptionArgument
{
    /// <summary>
    /// Lower case on purpose of use: these names are passed on as the parameter name of the
    /// exception.
    /// </summary>
    capacity,
    dictionary,
    array,
    index,
    info,
    key,
    value,
}

/// <summary>Raises a table's errors, so that its own methods stay small enough to be inlined.</summary>
static class ThrowHelper
{
    public static void ThrowArgumentNullException(ExceptionArgument argument) => throw new ArgumentNullException(argument.ToString());

    public static void ThrowArgumentOutOfRangeException(ExceptionArgument argument) => throw new ArgumentOutOfRangeException(argument.ToString());

    /// <summary>
    /// Both names go into the one string that the constructor takes as the parameter name, so
    /// ParamName reads, for instance, "index ArgumentOutOfRange_NeedNonNegNum".
    /// </summary>
    public static void ThrowArgumentOutOfRangeException(ExceptionArgument argument, ExceptionResource resource) =>
        throw new ArgumentOutOfRangeException($"{argument} {resource}");

    public static void ThrowArgumentException(ExceptionResource resource) => throw new ArgumentException(resource.ToString());

    public static void ThrowInvalidOperationException(ExceptionResource resource) => throw new InvalidOperationException(resource.ToString());

    public static void ThrowNotSupportedException(ExceptionResource resource) => throw new NotSupportedException(resource.ToString());

    public static void ThrowKeyNotFoundException() => throw new KeyNotFoundException();

    /// <summary>
    /// The text is the key and the short type name: 5 with typeof(string) gives "5 String".
    /// </summary>
    public static void ThrowWrongKeyTypeArgumentException(object key, Type type) => throw new ArgumentException($"{key} {type.Name}");

    public static void ThrowWrongValueTypeArgumentException(object value, Type type) => throw new ArgumentException($"{value} {type.Name}");

    /// <summary>
    /// Lets null pass where T can hold it. default(T) is null for string and int?, so nothing
    /// happens; for int it is 0, so a null value throws ArgumentNullException with the argument's
    /// name.
    /// </summary>
    public static void IfNullAndNullsAreIllegalThenThrow<T>(object value, ExceptionArgument argument)
    {
        if (value == null && default(T) != null) ThrowArgumentNullException(argument);
    }
}
