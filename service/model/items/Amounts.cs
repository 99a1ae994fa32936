/*
 * Gives KolConsumableItem and KolCash their arithmetic, chosen by the type of number. Known hands
 * out one shared instance for each T, which is possible because the classes keep no state of their
 * own.
 */
using System.Numerics;

namespace KOL.Base;

/// <summary>How items of one kind of number are counted. Sums never wrap: they stop at the end of the range.</summary>
abstract class Amounts<T> where T : struct
{
    /// <summary>
    /// An unsupported T leaves null here instead of throwing, so the plain error comes from Known
    /// and not wrapped in a failed type initializer.
    /// </summary>
    static readonly Amounts<T> known = (Amounts<T>)(typeof(T) == typeof(long) ? new WholeAmounts<long>()
        : typeof(T) == typeof(int) ? new WholeAmounts<int>()
        : typeof(T) == typeof(BigNum) ? new BigAmounts()
        : (object)null);

    public static Amounts<T> Known => known ?? throw new InvalidCastException($"Items can't be counted in {typeof(T).Name}.");

    public abstract T MaxLimit { get; }
    public abstract T Add(T a, T b);
    public abstract T Subtract(T a, T b);
    public abstract bool FitsSum(T a, T b);
}

class WholeAmounts<T> : Amounts<T> where T : struct, IBinaryInteger<T>, IMinMaxValue<T>
{
    public override T MaxLimit => T.MaxValue;
    /// <summary>
    /// Adds in 128 bits and only then cuts to the range: for int, 2147483647 + 1 stays 2147483647.
    /// </summary>
    public override T Add(T a, T b) => T.CreateSaturating(Wide(a) + Wide(b));
    public override T Subtract(T a, T b) => T.CreateSaturating(Wide(a) - Wide(b));
    /// <summary>
    /// Tells KolConsumableItem.Receive when to fold Spent into Received. With Received at the
    /// maximum, Spent 10 and 5 coming in, it folds to the maximum less 10 and then adds 5; without
    /// that the 5 would be lost.
    /// </summary>
    public override bool FitsSum(T a, T b) => Wide(a) + Wide(b) <= Wide(T.MaxValue);

    static Int128 Wide(T value) => Int128.CreateChecked(value);
}

class BigAmounts : Amounts<BigNum>
{
    public override BigNum MaxLimit => BigNum.Int64Max;
    public override BigNum Add(BigNum a, BigNum b) => BigNum.Add(a, b);
    public override BigNum Subtract(BigNum a, BigNum b) => BigNum.Subtract(a, b);
    /// <summary>
    /// Being true for every sum, it keeps Receive from ever folding a BigNum item.
    /// </summary>
    public override bool FitsSum(BigNum a, BigNum b) => true;
}
